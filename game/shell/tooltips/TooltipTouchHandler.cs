namespace UI;

/// <summary>Sits on a button and shows the tooltip of the nearest holder: the button itself, or something that it is part of.</summary>
public abstract class TooltipTouchHandler : Component
{
    [Inject] readonly UiWindowsManager windows = null!;

    ITooltipDataHolder? holder;
    TooltipView? shown;

    /// <summary>How far inside the screen the tooltip of a touch beyond its edge points.</summary>
    public Vector2 clampOffset { get; init; }

    protected Button Target => (Button)Node;
    protected Input Input => Target.Canvas!.Input;

    protected abstract void OnPressed();
    protected virtual void OnReleased() { }

    protected override void Awake()
    {
        holder = Node.FindUp<ITooltipDataHolder>();
        Target.Pressed += () => { if (Enabled && holder is { ShouldShow: true }) OnPressed(); };
        Target.Released += () => { if (Enabled) OnReleased(); };
    }

    protected void ShowTooltipView(Vector2 position, float clearance = 0)
    {
        if (holder?.TooltipDataList?.DataList is { Count: > 0 } entries)
            shown = ShowView(
                windows, view => view.SetParameters(TooltipExtensions.GetClampedScreenPosition(position, clampOffset), entries, clearance));
    }

    protected virtual TooltipView ShowView(UiWindowsManager windows, Action<TooltipView> set) => windows.Show(set);

    protected void CancelTooltip() => shown?.Close();
}

/// <summary>Shows it at once, by the button, unless the finger goes on to drag a list.</summary>
public class ImageTooltipTouchHandler : TooltipTouchHandler
{
    protected override void OnPressed() => ShowTooltipView(Target.CanvasPosition - new Vector2(0, Target.Size.Y / 2), Target.Size.Y);

    protected override void OnReleased()
    {
        if (Input.Down) CancelTooltip();
    }
}

/// <summary>Shows it at the finger, at once or after it was held, and leaves it there.</summary>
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

/// <summary>Shows it for as long as the button is held.</summary>
public sealed class TextTooltipTouchHandler() : TextOnClickTooltip(TouchType.LongTouch)
{
    protected override void OnReleased()
    {
        base.OnReleased();
        CancelTooltip();
    }
}
