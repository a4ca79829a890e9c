namespace UI.Guide;

partial class GuideWindow
{
    const float HandSize = 150, WidestText = 620, ScreenMargin = 24;

    readonly Element pointer, bubble;
    readonly Text words;

    /// <summary>1 where the hand lies below its target, -1 above.</summary>
    int side;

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
        words.Width = Fit;
        words.Width = MathF.Min(WidestText, words.Size.X + 8);        // a little slack, or its last word may wrap
        bubble.Pop();
    }

    void Follow(Element target)
    {
        // clear of a price above a wide button
        var tip = target.CanvasPosition + new Vector2(target.Size.X > 400 ? 0.38f : 0, -side * 0.3f) * target.Size;
        pointer.Position = tip - Canvas.Whole / 2;
        float room = (Canvas.Whole.X - bubble.Size.X) / 2 - ScreenMargin;
        // Above a tab it would hide the stations: there it lies beside the hand.
        var beside = new Vector2(-MathF.Sign(pointer.Position.X) * (bubble.Size.X / 2 + HandSize * 0.7f), 64);
        var place = pointer.Position + (target is HubTab ? beside : new(0, -side * (HandSize + 24 + bubble.Size.Y / 2)));
        // below it stands the hero
        if (target.FindUp<StationSign>() != null) place.Y = pointer.Position.Y + target.Size.Y + bubble.Size.Y / 2;
        bubble.Position = place with { X = Math.Clamp(place.X, -room, room) };
    }
}
