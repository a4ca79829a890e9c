using Art;

namespace Moments;

/// <summary>
/// Looks at one window as it stands, and says what a designer would send back. Of a text that still moves, only the size is judged.
/// </summary>
public sealed class Proofreader
{
    const float Slack = 3, Faint = 0.3f, WidestButton = 800;

    /// <summary>The share of a line's height that its letters leave free, above and below them together.</summary>
    const float Leading = 0.4f;

    /// <summary>Below the letters: their tails, and some room to breathe.</summary>
    const float Tails = 12;

    /// <summary>`Seen`: where a text's letters can be seen on the canvas. `Tails`: the same area, with what hangs below its line.</summary>
    readonly List<(Text Text, Area Seen, Area Tails)> texts = [];
    readonly List<(Text Caption, Area Seen)> goldButtons = [];
    readonly List<(Button Button, Area Seen)> buttons = [];
    readonly List<string> faults = [];

    public static IEnumerable<string> Read(Window window)
    {
        if (window is PromptsContainer) return [];          // they hang on things of the world, and leave the screen with them
        var reader = new Proofreader();
        reader.Visit(window, new(0, 0, Canvas.Whole.X, Canvas.Whole.Y), isMoving: false);
        reader.Compare();
        return reader.faults.Select(fault => $"{window.GetType().Name}: {fault}");
    }

    /// <summary>Finds texts and buttons that are hidden by the words of the guiding hand.</summary>
    public static IEnumerable<string> ReadHand(IReadOnlyList<Window> front)
    {
        if (front.OfType<GuideWindow>().FirstOrDefault() is not { Alpha: > Faint, Words: { Active: true } words }) return [];
        var reader = new Proofreader();
        foreach (var window in front)
            if (window is not GuideWindow) reader.Visit(window, new(0, 0, Canvas.Whole.X, Canvas.Whole.Y), isMoving: false);
        var bubble = AreaOf(words);
        var hidden = reader.texts.Where(text => Meet(text.Seen, bubble)).Select(text => $"\"{Words(text.Text)}\"")
            .Concat(reader.buttons.Where(button => Meet(button.Seen, bubble)).Select(button => $"{button.Button}"));
        return hidden.Select(what => $"the hand's \"{Words(words.Find<Text>()!)}\" lies on {what}");
    }

    /// <summary>Reads an element, and then its children, in the order of painting.</summary>
    void Visit(Element element, Area clip, bool isMoving)
    {
        if (!element.Active || element.Alpha < Faint) return;
        isMoving |= element.Loop.Tweens.AreMoving(element);
        var seen = AreaOf(element).Cut(clip);
        if (element is Button { Interactable: true } touched && !seen.Empty) buttons.Add((touched, seen));
        if (!seen.Empty && IsEmpty(element)) faults.Add($"a {element.GetType().Name} is in view, but was never given anything to show");
        if (element is Button above && !isMoving && !IsCover(above) && (above is Cell || above.Style != default)) ReadUnder(above, seen);
        switch (element)
        {
            case Text { Value.Length: > 0 } text:
                Read(text, clip, isMoving);
                break;
            case Button button when IsGold(button) && !seen.Empty
                && button.FindAll<Text>().FirstOrDefault(text => text.ActiveInTree) is { } caption:
                goldButtons.Add((caption, seen));
                break;
            case Box box when IsCover(box):
                texts.RemoveAll(text => Meet(text.Seen, seen));
                goldButtons.RemoveAll(button => Holds(seen, button.Seen));
                buttons.RemoveAll(button => button.Button != box && Holds(seen, button.Seen));
                break;
        }
        foreach (var child in element.Children.OfType<Element>()) Visit(child, element.Clips ? seen : clip, isMoving);
    }

    /// <summary>True for a cell of the shop or of the quests that was never given anything to show.</summary>
    static bool IsEmpty(Element element) => element is BaseMetaShopElement { Item: null }
        or UI.Quests.TaskElementView { Data: null };

    /// <summary>Reports the texts under a button. Only a slot's own sign may lie there, wholly under the cell that fills it.</summary>
    void ReadUnder(Button above, Area seen)
    {
        foreach (var (text, ink, tails) in texts)
            if (Meet(tails, seen) && !(above is Cell && Holds(seen, ink)))
                Report(text, $"lies under a {above.GetType().Name}");
    }

    void Read(Text text, Area clip, bool isMoving)
    {
        var size = text.Size;
        var style = text.Style;
        var (room, letters) = TypesettingPainter.Set(text.Value, style, size.X);
        if (room.X > size.X + Slack) Report(text, $"is {room.X:0} wide in {size.X:0}");
        if (style.Wrap && room.Y > size.Y + letters / 2) Report(text, $"is {room.Y:0} high in {size.Y:0}");
        float shown = isMoving ? letters : letters * ScaleOf(text);
        if (MathF.Round(shown) < Skin.Small.Size) Report(text, $"has letters of {shown:0}");
        if (isMoving) return;

        room.Y -= letters * Leading;
        var corner = (size - room) * new Vector2(style.Align switch { Align.Left => 0, Align.Right => 1, _ => 0.5f }, 0.5f);
        var ink = AreaOf(text, corner, room);
        if (text.FindUp<Scroll>() is { } scroll ? IsOutOfReach(scroll, ink) : !Holds(clip, ink)) Report(text, "is cut off");
        if (text.FindUp<Box>() is { } box && box.Style != default && Meet(AreaOf(box), ink) && !Holds(AreaOf(box), ink))
            Report(text, "leaves its box");
        texts.Add((text, ink.Cut(clip), (ink with { Bottom = ink.Bottom - Tails }).Cut(clip)));
    }

    /// <summary>It sticks out of a list's upper end, or of its sides, where nobody can scroll to.</summary>
    static bool IsOutOfReach(Scroll scroll, Area ink)
    {
        if (scroll.Flow.Kind != FlowKind.Column) return false;
        var list = AreaOf(scroll);
        return ink.Top - scroll.Offset * ScaleOf(scroll) > list.Top + Slack
            || ink.Left < list.Left - Slack || ink.Right > list.Right + Slack;
    }

    void Compare()
    {
        foreach (var (i, one) in texts.Index())
            foreach (var other in texts.Skip(i + 1).Where(other => Meet(one.Seen, other.Seen)))
                Report(one.Text, $"runs into \"{Words(other.Text)}\"");
        foreach (var (caption, _) in goldButtons.Skip(1)) Report(
            caption, $"is a second gold button beside \"{goldButtons[0].Caption.Value}\"");
    }

    void Report(Text text, string fault) => faults.Add($"\"{Words(text)}\" {fault}{(text.Key == null ? "" : $" ({text.Key})")}");

    /// <summary>It may lie over other things on purpose: a panel, a veil, a bubble, a row in flight.</summary>
    static bool IsCover(Box box) => box.Style == Skin.Bubble
        || box.Solid && box.Style != default && (box is not Button || box.Size.X > WidestButton);

    static bool IsGold(Button button) => button.Interactable && button.Style.Top == Skin.Button(Tone.Gold).Top;
    static string Words(Text text) => text.Value.ReplaceLineEndings(" ");
    static float ScaleOf(Element element) => Vector2.TransformNormal(Vector2.UnitY, element.ToCanvas).Length();
    static Area AreaOf(Element element) => AreaOf(element, default, element.Size);

    /// <summary>Where a part of an element lies on the canvas, as if nothing were turned.</summary>
    static Area AreaOf(Element element, Vector2 corner, Vector2 size)
    {
        var middle = Vector2.Transform(corner + size / 2, element.ToCanvas);
        var half = size / 2 * ScaleOf(element);
        return new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
    }

    static bool Holds(Area outer, Area inner) =>
        inner.Left > outer.Left - Slack && inner.Right < outer.Right + Slack
            && inner.Bottom > outer.Bottom - Slack && inner.Top < outer.Top + Slack;

    static bool Meet(Area one, Area other) =>
        one.Cut(other) is var both && both.Right - both.Left > Slack && both.Top - both.Bottom > Slack;
}
