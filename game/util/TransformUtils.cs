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

    /// <summary>Depth first: all below one child is searched before the next.</summary>
    public static Node? RecursiveFindChild(this Node parent, string childName) =>
        parent.Children.Select(child => child.Name == childName ? child : child.RecursiveFindChild(childName)).FirstOrDefault(found => found != null);

    public static bool HasActiveChildren(this Node parent) => parent.GetActiveChildrenCount() > 0;
    public static int GetActiveChildrenCount(this Node parent) => parent.Children.FastCount(static child => child.Active);
}
