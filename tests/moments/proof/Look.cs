namespace Moments;

/// <summary>What an element shows, in words that can be compared.</summary>
static class Look
{
    /// <summary>
    /// What the element itself shows, without its children, and in which colour; null for nothing. `read` removes from a text what may
    /// differ.
    /// </summary>
    public static string? Of(Element element, Func<string, string> read)
    {
        string? own = element switch
        {
            Text { Value.Length: > 0 } text => $"\"{read(text.Value)}\" in {text.Style.Top:X6}",
            Picture picture => $"{picture.Art} in {picture.Tint:X6}",
            Box box when box.Style != default => $"a {box.GetType().Name} in {box.Style.Top:X6}",
            _ => null,
        };
        return element.Grey ? $"grey {own}" : own;
    }
}
