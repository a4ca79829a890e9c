namespace Moments;

/// <summary>What an element shows, in words that can be compared.</summary>
static class Look
{
    /// <summary>By itself, with its colour; null when that is nothing. `read` leaves out of a text what may differ.</summary>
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
