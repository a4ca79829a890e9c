namespace UI;

/// <summary>Shows the tooltip at the finger, at once or after a long touch, and leaves it there.</summary>
public class TextOnClickTooltip(TextOnClickTooltip.TouchType touchType = TextOnClickTooltip.TouchType.Touch) : TooltipTouchHandler
{
    public enum TouchType { None = 0, Touch = 1, LongTouch = 2 }

    const float LongClickTime = 0.3f;

    Tween? holding;

    protected override void OnPressed()
    {
        var at = Input.Pointer;
        if (touchType == TouchType.Touch) ShowTooltipView(at);
        else holding = this.Sequence().Wait(LongClickTime).Call(() => ShowTooltipView(at));
    }

    protected override void OnReleased() => holding?.Stop();
}

/// <summary>Shows the tooltip after a long touch, until the finger is lifted.</summary>
public sealed class TextTooltipTouchHandler() : TextOnClickTooltip(TouchType.LongTouch)
{
    protected override void OnReleased()
    {
        base.OnReleased();
        CancelTooltip();
    }
}
