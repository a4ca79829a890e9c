namespace UI.Patrol;

/// <summary>The tram on its round, and what it has picked up so far.</summary>
public sealed partial class PatrolWindow : PanelWindow
{
    [Inject] readonly PatrolModule patrol = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    long shownTotal = -1;

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        claim.Clicked = Claim;
        quick.Clicked = () => windows.Show<QuickPatrolWindow>();
    }

    protected override void HandleEnterKey() => claim.Click();

    protected override void Refresh()
    {
        bool isFull = patrol.IsMaxPatrolTimeReached(out int seconds);
        fillBar.Value = (float)seconds / patrol.PatrolTime;
        if (isFull) time.Say("patrol_full");
        else time.Say("patrol_time", Canvas!.Texts.Write(TimeSpan.FromSeconds(seconds)));
        claim.Interactable = patrol.CanClaimRewards(out int wait);
        if (claim.Interactable) claimText.Say("claim");
        else claimText.Value = Canvas!.Texts.Write(TimeSpan.FromSeconds(wait));
        claimBadge.Mark = patrol.CanClaimAfterMinimalTime ? "!" : null;
        quickBadge.Mark = patrol.CanClaimAnyQuickPatrol ? "!" : null;
        ShowRewards();
    }

    /// <summary>
    /// Shows the rewards again only when they have changed, because new cells would lose the touch that rests on an old one.
    /// </summary>
    void ShowRewards()
    {
        var preview = patrol.GetPreviewRewards();
        long total = preview.Sum(reward => (long)reward.Count);
        if (total != shownTotal) rewards.UpdateContents(preview, animate: shownTotal < 0);
        shownTotal = total;
    }

    void Claim()
    {
        if (patrol.CanClaimRewards(out _)) patrol.ClaimRewards();
        RefreshSoon();
    }
}
