namespace UI.MonthlyCards;

/// <summary>The tooltip of a reward that only members get, with the way to the club.</summary>
public sealed class MonthlyCardMissionRewardTooltipView : TooltipView
{
    public MonthlyCardMissionRewardTooltipView() => bubble.With(new MonthlyCardOpenButton().Do(getVipBtn => getVipBtn.Clicked += Close));
}

public sealed class MonthlyCardMissionRewardImageTooltipTouchHandler : ImageTooltipTouchHandler
{
    protected override TooltipView ShowView(UiWindowsManager windows, Action<TooltipView> set) =>
        windows.Show<MonthlyCardMissionRewardTooltipView>(set);
}
