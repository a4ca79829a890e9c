namespace UI.AccountProgression;

/// <summary>Back in the hub, shows the gifts of each level that was reached, one window after the other.</summary>
sealed class AccountLevelRewardsStarter(
    AccountPerLvlRewardsModule gifts, GameResourcesModule resources, UiWindowsManager windows, IAnalyticsProvider analytics) : IStartWindow
{
    public WindowType Type => WindowType.AccountLevelRewardsWindow;
    public PopUpRank Rank => PopUpRank.Owed;
    public bool HasFollowUps => false;
    public bool CanShow => gifts.CanClaimAnyRewards;

    public async Task Show()
    {
        while (gifts.CanClaimAnyRewards)
        {
            if (gifts.GetRewards() is not (var level, { } rewards)) continue;
            windows.Show<AccountLvlRewardWindow>(w => w.SetParameters(rewards, level.ToString()));
            analytics.TrackRewardsReceived(resources, rewards, "levelUp");
            await windows.WaitWhileIsActive<AccountLvlRewardWindow>();
        }
    }
}
