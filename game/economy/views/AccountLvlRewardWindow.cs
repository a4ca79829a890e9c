namespace UI.GameResources;

/// <summary>The gifts of a new account level, below its number.</summary>
public sealed class AccountLvlRewardWindow : RewardsWindow
{
    readonly Text lvlText;

    public AccountLvlRewardWindow()
    {
        Frame.SetHeading("star", "rewards_level_up");
        Frame.Crest.With(lvlText = new Text(Skin.Hero with { Size = 110, Line = 0x8A3E08 }).Wide(160).At(Center, 0, -6));
    }

    /// <summary>"Claim" instead of "Thanks", because the player hears of these rewards only in this window.</summary>
    protected override string LastButtonKey => "claim";

    public void SetParameters(IEnumerable<IRewardCellData> rewards, string lvl)
    {
        lvlText.Value = lvl;
        SetParameters(rewards);
    }
}
