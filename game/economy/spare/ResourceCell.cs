namespace UI;

/// <summary>One row of the player's belongings in a grid, marked while it is new.</summary>
public sealed class ResourceCell : ResourceItemView, IShows<ResourceData>
{
    readonly Badge notifyIcon;

    public ResourceCell() => this.With(notifyIcon = new Badge());

    public void Show(ResourceData item)
    {
        Setup(item, overrideCount: $"x{item.count}");
        notifyIcon.Mark = item.isNew ? "!" : null;
    }
}
