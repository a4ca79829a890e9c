namespace UI.Profile;

/// <summary>The tooltip of a frame. It says that the thing is a frame, and what that is for.</summary>
public sealed class FrameRewardTooltipView : TooltipView
{
    [Inject] readonly ILocalizationManager texts = null!;

    protected override void SetupData(IReadOnlyList<TooltipData> dataList)
    {
        base.SetupData(dataList);
        if (dataList.OfType<TooltipTextData>().LastOrDefault() is not var (titleKey, descKey)) return;
        title.Say("frame_tooltip_title", texts.Localize(titleKey));
        description.Active = !texts.IsTextEmptyInEnglish(descKey);
        if (description.Active) description.Say("frame_tooltip_desc", texts.Localize(descKey));
    }
}

/// <summary>Shows a frame's tooltip in a window of its own, or in `frameRewardTooltipView`.</summary>
public sealed class FrameRewardTextTooltipTouchHandler(FrameRewardTooltipView? frameRewardTooltipView = null) : ImageTooltipTouchHandler
{
    protected override TooltipView ShowView(UiWindowsManager windows, Action<TooltipView> set) =>
        frameRewardTooltipView is { } embedded ? UiWindowsManager.ShowEmbedded(embedded, set) : windows.Show<FrameRewardTooltipView>(set);
}
