namespace UI.Modes;

/// <summary>Something that says what it is when it is touched. An InfoButton explains a whole window instead.</summary>
public sealed class TooltipButton : Button, ITooltipDataHolder
{
    public TooltipButton() : base(default) => Add(new ImageTooltipTouchHandler());

    public ITooltipDataList? TooltipDataList { get; set; }
}
