namespace UI.Guide;

partial class GuideWindow
{
    const float HandSize = 150;

    /// <summary>Of the words, from one line to a narrow column.</summary>
    static readonly float[] widths = [620, 420, 280];

    readonly Element pointer, bubble;
    readonly Text words;

    /// <summary>1 where the hand lies below its target, -1 above.</summary>
    int side;

    /// <summary>From the hand to its words.</summary>
    Vector2 aside;

    public GuideWindow()
    {
        Touchable = false;
        var hand = Icon("pointing_hand", HandSize).At(Top, 24, 0);       // its fingertip on the pointer's middle
        hand.Add(new MoveNearAnimation(8, -28, 0.8f));
        this.With(
            bubble = new Box(Skin.Knob with { Radius = 34, LineWidth = 6, Shadow = 0.5f, ShadowBlur = 20 })
                .Pad(new(32, 20, 32, 30)).Hidden().With(
                words = new Text(Skin.Body with { Size = 38, Top = Skin.Ink, Bottom = Skin.Ink })),
            pointer = Stack().Size(0).Hidden().With(hand));
    }

    void Point(Step step)
    {
        Target = step.Target;
        side = Target.CanvasPosition.Y < 420 ? -1 : 1;
        pointer.Active = true;
        pointer.Alpha = 0;
        pointer.Scale = new(1, side);
        bubble.Active = step.TextKey != null;
        pointer.FadeTo(1, 0.15f);
        if (step.TextKey == null) return;
        words.Say(step.TextKey);
        PlaceWords();
        bubble.Pop();
    }

    /// <summary>As near to the hand as they hide nothing that can be read or tapped.</summary>
    void PlaceWords()
    {
        var tip = TipOn(Target!);
        var space = new ClearSpace();
        foreach (var window in InFront()) space.Take(window, new(0, 0, Canvas.Whole.X, Canvas.Whole.Y));
        if (windows.IsHudOnTop)
            foreach (var landmark in Scope.Get<Node>().Find<DockStations>()!.Landmarks()) space.Take(landmark);
        var hand = tip + new Vector2(24, -side * HandSize * 0.6f);
        space.Take(new(hand.X - HandSize / 2, hand.Y - HandSize * 0.6f, hand.X + HandSize / 2, hand.Y + HandSize * 0.6f));

        float least = float.MaxValue, best = 0;
        foreach (float width in widths)
        {
            Wrap(width);
            var place = space.Find(bubble.Size, near: hand, out float cost);
            cost += bubble.Size.Y;          // the flatter, the quicker it is read
            if (cost >= least) continue;
            least = cost;
            best = width;
            aside = place - tip;
        }
        Wrap(best);
    }

    void Wrap(float width)
    {
        words.Width = Fit;
        words.Width = MathF.Min(width, words.Size.X + 8);        // a little slack, or its last word may wrap
    }

    void Follow(Element target)
    {
        pointer.Position = TipOn(target) - Canvas.Whole / 2;
        bubble.Position = pointer.Position + aside;
    }

    /// <summary>Clear of a price above a wide button.</summary>
    Vector2 TipOn(Element target) =>
        target.CanvasPosition + new Vector2(target.Size.X > 400 ? 0.38f : 0, -side * 0.3f) * target.Size;

    /// <summary>The window with the target and all above it; at the dock, whatever is open.</summary>
    IEnumerable<Window> InFront()
    {
        var open = Canvas!.FindAll<Window>().Where(window => window != this && window is { Open: true, ActiveInTree: true });
        return windows.IsHudOnTop ? open : open.SkipWhile(window => window != windows.Top);
    }
}
