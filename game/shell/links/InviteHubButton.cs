namespace UI.Hub;

/// <summary>The invitation to the players' group, in the menu. It shows the gift for following it until that is claimed.</summary>
public sealed class InviteHubButton : HubButton
{
    [Inject] readonly DiscordModule invitation = null!;

    readonly Element discordRewardContainer;
    readonly Picture rewardIcon;
    readonly Text rewardText;

    public InviteHubButton() : base(Tone.Green, "heart", "invite_button") => this.With(
        discordRewardContainer = new Box(Skin.Chip).Size(104, 44).At(TopRight, -22, -18).With(
            rewardIcon = Icon("gem", 54).At(Left, -16),
            rewardText = Small().Wide(60).At(Right, 8)));

    protected override void Open() => invitation.OpenDiscord();

    // Also claimed whenever the menu opens, because the game may have been closed while the player was away.
    protected override void OnEnable() => invitation.TryClaimReward();

    protected override void Refresh()
    {
        base.Refresh();
        discordRewardContainer.Active = !invitation.WasRewardClaimed;
        rewardIcon.Art = invitation.GetReward().Icon;
        rewardText.Value = $"+{invitation.GetReward().Count}";
    }
}
