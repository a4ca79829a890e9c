namespace UI.Guide;

partial class GuideWindow
{
    const float HandSize = 150, FollowRate = 10;

    /// <summary>Words that find no place this near to the hand are hidden, because nobody would see that they belong to it.</summary>
    const float WordsReach = 700;

    /// <summary>The widths that are tried for the words, from one line to a narrow column.</summary>
    static readonly float[] widths = [620, 420, 280];

    readonly Element pointer, bubble;
    readonly Text words;

    /// <summary>1 where the hand lies below its target, -1 above.</summary>
    int side;

    /// <summary>From the fingertip to the middle of the words: where they belong, and where they are on their way there.</summary>
    Vector2 wordsGoal, wordsOffset;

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
        list = Target.FindUp<Scroll>();
        listOffset = list?.Offset ?? 0;
        side = 1;
        if (TipOn(Target).Y < HandSize) side = -1;      // else the hand would leave the screen
        pointer.Active = true;
        pointer.Alpha = 0;
        pointer.Scale = new(1, side);
        bubble.Active = step.TextKey != null;
        pointer.FadeTo(1, 0.15f);
        if (step.TextKey == null) return;
        words.Say(step.TextKey);
        PlaceWords();
        wordsOffset = wordsGoal;
        bubble.Pop();
    }

    /// <summary>Places the words as near to the hand as possible, where they hide nothing that can be read or tapped.</summary>
    void PlaceWords()
    {
        var tip = TipOn(Target!);
        var hand = HandOn(tip);
        var space = SpaceAround(hand);

        float leastCost = float.MaxValue, bestWidth = 0;
        foreach (float width in widths)
        {
            Wrap(width);
            var place = space.Find(bubble.Size, near: hand, out float cost);
            cost += bubble.Size.Y;          // the flatter, the quicker it is read
            if (cost >= leastCost) continue;
            leastCost = cost;
            bestWidth = width;
            wordsGoal = place - tip;
        }
        Wrap(bestWidth);
    }

    /// <summary>Moves the words if the hero has walked on, and something has come into sight below them.</summary>
    void KeepWordsClear()
    {
        var tip = TipOn(Target!);
        if (!SpaceAround(HandOn(tip)).IsFree(tip + wordsGoal, bubble.Size)) PlaceWords();
    }

    ClearSpace SpaceAround(Vector2 hand)
    {
        var space = new ClearSpace();
        foreach (var window in WindowsInFront()) space.KeepClear(window, new(0, 0, Canvas.Whole.X, Canvas.Whole.Y));
        if (windows.IsHudOnTop)
            foreach (var landmark in Scope.Get<Node>().Find<DockStations>()!.Landmarks()) space.KeepClear(landmark);
        space.KeepClear(new(hand.X - HandSize / 2, hand.Y - HandSize * 0.6f, hand.X + HandSize / 2, hand.Y + HandSize * 0.6f));
        return space;
    }

    void Wrap(float width)
    {
        words.Width = Fit;
        words.Width = MathF.Min(width, words.Size.X + 8);        // a little slack, or its last word may wrap
    }

    void Follow(Element target, float dt)
    {
        pointer.Position = TipOn(target) - Canvas.Whole / 2;
        wordsOffset = Vector2.Lerp(wordsOffset, wordsGoal, 1 - MathF.Exp(-FollowRate * dt));
        bubble.Alpha = wordsGoal.Length() < WordsReach ? 1 : 0;
        var room = (Canvas.Whole - bubble.Size) / 2 - new Vector2(ClearSpace.ScreenMargin);
        bubble.Position = Vector2.Clamp(pointer.Position + wordsOffset, -room, room);
    }

    /// <summary>Where the fingertip points. On a wide button it keeps to the side, clear of a price above.</summary>
    Vector2 TipOn(Element target) =>
        target.CanvasPosition + new Vector2(target.Size.X > 400 ? 0.38f : 0, -side * 0.3f) * target.Size;

    /// <summary>The middle of the hand when its fingertip is at `tip`.</summary>
    Vector2 HandOn(Vector2 tip) => tip + new Vector2(24, -side * HandSize * 0.6f);

    /// <summary>The window with the target and all above it; at the dock, whatever is open.</summary>
    IEnumerable<Window> WindowsInFront()
    {
        var open = Canvas!.FindAll<Window>().Where(window => window != this && window is { Open: true, ActiveInTree: true });
        return windows.IsHudOnTop ? open : open.SkipWhile(window => window != windows.Top);
    }
}
