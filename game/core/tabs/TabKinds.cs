namespace UI;

/// <summary>
/// A tab whose page is a window of its own. That window replaces the one that carries the tab, without an animation, so a group of
/// windows of one size with the same row of tabs looks like one.
/// </summary>
public abstract class WindowTab<TWindow>(string? icon, string? nameKey) : Tab(icon, nameKey) where TWindow : Window, new()
{
    [Inject] readonly UiWindowsManager windows = null!;

    protected override bool IsCurrent => FindUp<Window>()?.GetType() == typeof(TWindow);

    protected virtual void SetParameters(TWindow window) { }
    protected override void Open() => windows.Switch<TWindow>(FindUp<Window>()!, SetParameters);
}

/// <summary>A tab for a page within one window. The window sets what the tab shows and does.</summary>
public sealed class PageTab(string? icon, string? nameKey) : Tab(icon, nameKey)
{
    public required Func<bool> Current { get; init; }
    public required Action Chosen { get; init; }
    public Func<bool>? Marked { get; init; }
    public Func<bool>? Locked { get; init; }
    public Func<bool>? Visible { get; init; }

    protected override bool IsCurrent => Current();
    protected override bool ShouldShowPoi => Marked?.Invoke() == true;
    protected override bool IsLocked => Locked?.Invoke() == true;
    protected internal override bool Available => Visible?.Invoke() != false;
    protected override void Open() => Chosen();
}
