namespace Util;

/// <summary>A node's children as a whole. To show a list in cells that are used again, there is Rows.</summary>
public static class TransformUtils
{
    public static T DestroyAllChild<T>(this T parent, bool includeInActive = true) where T : Node
    {
        foreach (var child in parent.Children.Reverse())
            if (includeInActive || child.Active) child.Destroy();
        return parent;
    }

    public static T EnableOrDisableAllChildren<T>(this T parent, bool enable) where T : Node
    {
        foreach (var child in parent.Children.Reverse()) child.Active = enable;
        return parent;
    }

    /// <summary>
    /// The view for the next place of a list that is filled anew; `index` begins at 0 for each filling. Nothing is destroyed.
    /// </summary>
    public static T GetOrCreateViewInChildren<T>(this Node parent, Func<T> make, List<T> views, ref int index) where T : Node
    {
        if (index++ < views.Count) return views[index - 1];
        views.Add(parent.Add(make()));
        return views[^1];
    }

    /// <summary>Depth first: all below one child is searched before the next.</summary>
    public static Node? RecursiveFindChild(this Node parent, string childName) =>
        parent.FindAll<Node>().FirstOrDefault(node => node != parent && node.Name == childName);

    public static bool HasActiveChildren(this Node parent) => parent.GetActiveChildrenCount() > 0;
    public static int GetActiveChildrenCount(this Node parent) => parent.Children.FastCount(static child => child.Active);
}
