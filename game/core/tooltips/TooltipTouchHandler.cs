namespace UI;

/// <summary>Sits on a button and shows the tooltip of the nearest holder: the button itself, or something that it is part of.</summary>
public abstract class TooltipTouchHandler : Component
{
    [Inject] readonly UiWindowsManager windows = null!;

    ITooltipDataHolder? holder;
    TooltipView? shown;

    /// <summary>A touch beyond the edge of the screen counts as one this far inside it.</summary>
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

/// <summary>Shows the tooltip at once, by the button, and closes it if the finger goes on to drag a list.</summary>
public class ImageTooltipTouchHandler : TooltipTouchHandler
{
    protected override void OnPressed() => ShowTooltipView(Target.CanvasPosition - new Vector2(0, Target.Size.Y / 2), Target.Size.Y);

    protected override void OnReleased()
    {
        if (Input.Down) CancelTooltip();
    }
}
