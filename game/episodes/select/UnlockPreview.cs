namespace UI.Episodes;

/// <summary>Holds up what a new episode will unlock, large and over all else, and then lays it into its panel.</summary>
public sealed class UnlockPreview : Element
{
    const float ShowTime = 1.7f, FlightTime = 0.35f, Widest = 960, LargestScale = 2, WideGap = 44;

    readonly Element veil, header;
    readonly Rows<Unlock, UnlockView> cards = new();

    public UnlockPreview() => this.Fill().Hidden().With(
        veil = Stack().Fill().With(Backdrop(), Icon("rays", 1500).Tinted(0xFFC93A).Faded(0.4f)),
        header = Stack().At(Center, 0, 370).With(
            Icon("ribbon", 800),
            new Text(Skin.Title with { Line = 0x6E0C2C }, "episode_unlocks_locked").Wide(570).At(Top, 0, 42)),
        cards);

    /// <summary>Done when the prizes have arrived. A tap or a key sends them off early.</summary>
    public async Task Show(UnlockGroupView panel)
    {
        (Active, Alpha, veil.Alpha, header.Alpha, cards.Position) = (true, 0, 1, 1, Vector2.Zero);
        cards.Row(WideGap).Show([.. panel.Prizes.Select(prize => prize with { Open = true })]);
        cards.Scale = new(MathF.Min(LargestScale, Widest / cards.Size.X));
        _ = this.FadeTo(1, 0.2f);
        _ = this.PopInTurn(cards.Cells, apart: 0.1f);
        double until = Loop.RealTime + ShowTime;
        await Until(() => Loop.RealTime >= until || Canvas!.Input.Pressed);
        await AnimateScaleDecrease(panel.Cards);
        Active = false;
    }

    Sequence AnimateScaleDecrease(Element target) => this.Sequence()
        .Append(cards.FlyTo(target.CanvasPosition, FlightTime))
        .Join(cards.ScaleTo(1, FlightTime))
        .Join(this.Animate(FlightTime, t => cards.Row(float.Lerp(WideGap, UnlockGroupView.Gap, t))))
        .Join(veil.FadeTo(0, FlightTime))
        .Join(header.FadeTo(0, FlightTime / 2));
}
