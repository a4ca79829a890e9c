namespace UI.Modes;

/// <summary>A small question mark that explains the one thing beside it.</summary>
public sealed class TooltipButton : Element, ITooltipDataHolder
{
    public TooltipButton() => this.With(new Button(Skin.Chip).Size(64).With(Number().Do(mark => mark.Value = "?"))
        .Do(button => button.Add(new ImageTooltipTouchHandler())));

    public ITooltipDataList? TooltipDataList { get; set; }
}
