/*
 * Builds the window's elements and its animations. Celebrate opens a new choice, while a re-roll
 * goes without it. FanOut follows each successful deal and AnimateTaken each take; both return
 * their sequence so that the caller can chain the next step: after the first the cards can be
 * taken, after the second Next runs. The cards are reused, so FanOut sets their position, scale,
 * turn and opacity anew.
 */
namespace UI.Battles;

partial class ProgressionWindow
{
    /// <summary>
    /// A card is 332 wide, so this spacing leaves a gap of 16.
    /// </summary>
    const float CardSpacing = 348, CardsY = -30;

    readonly ProgressionElement[] cards = [new(1), new(2), new(3)];
    readonly Element backdrop, banner, cardRow, extras, hint;
    readonly Picture rays;
    readonly Text header, extrasLeft;
    readonly ExpProgressBar expBar;
    readonly Confetti confetti;
    readonly Button reRollBtn, takeAllBtn;
    readonly AdvertisementContainer adContainer, takeAllAdContainer;

    public ProgressionWindow() => this.With(
        backdrop = Stack().Fill().Faded(0).With(
            Backdrop(),
            rays = Icon("rays", 1700).At(Center, 0, 560).Tinted(0xFFC93A).Faded(0.42f),
            Icon("glow", 1000).At(Center, 0, 560).Tinted(0xFFB520).Faded(0.45f),
            expBar = new ExpProgressBar().At(Top, 0, 150)),
        confetti = new Confetti().At(Center, 0, 560),
        banner = Stack().At(Center, 0, 540).With(
            Icon("ribbon", 880),
            header = new Text(Skin.Hero with { Line = 0x6E0C2C }).Wide(600).At(Top, 0, 32)),
        hint = Heading("cards_choose").Colored(Skin.Highlight).At(Center, 0, 392),
        cardRow = Stack().Fill().With(cards.Select(card => card.At(Center)).ToArray()),
        extras = Column(14, Center).At(Center, 0, -640).With(
            reRollBtn = Button(Tone.Blue, "cards_reroll", "reroll", Skin.Heading).Size(460, 132),
            takeAllBtn = Button(Tone.Gold, "cards_take_all", "star", Skin.Heading).Size(460, 132),
            adContainer = new AdvertisementContainer("cards_reroll") { ShouldUseCounterView = false }.Size(520, 132),
            takeAllAdContainer = new AdvertisementContainer("cards_take_all", Tone.Gold) { ShouldUseCounterView = false }.Size(520, 132),
            extrasLeft = Number().Colored(Skin.Gain)));

    protected override void Start()
    {
        rays.Spin(12);
        expBar.ProgressBarColorLoop();
    }

    void Celebrate()
    {
        backdrop.FadeTo(1, 0.2f);
        banner.Pop(0.45f);
        confetti.Throw();
    }

    /// <summary>The cards come up as one pack, and spread.</summary>
    Sequence FanOut()
    {
        var fan = this.Sequence();
        for (int i = 0; i < cards.Length; i++)
        {
            var card = cards[i];
            // AnimateTaken may have raised another card; this restores the order, so that the
            // right one lies on top of the pack.
            card.ToFront();
            card.Position = new(0, -520);
            card.Scale = new(0.4f);
            card.Turn = (1 - i) * 24;
            card.Alpha = 0;
            // The cards start at 0, 0.06 and 0.12 s, so the last one arrives at 0.52 s, and only
            // after that can any be taken.
            fan.Insert(0.06f * i, card.MoveTo(new((i - 1) * CardSpacing, CardsY), 0.4f, Ease.OutBack))
                .Join(card.ScaleTo(1, 0.4f, Ease.OutBack)).Join(card.TurnTo(0, 0.4f, Ease.OutCubic)).Join(card.FadeTo(1, 0.12f));
        }
        return fan.Insert(0.25f, hint.Faded(0).FadeTo(1, 0.2f)).Join(extras.Faded(0).FadeTo(1, 0.2f));
    }

    /// <summary>The other cards shrink away. Those that were taken swell, and then fly to the hero.</summary>
    Sequence AnimateTaken(ProgressionElement[] taken)
    {
        var animation = this.Sequence().Append(hint.FadeTo(0, 0.15f)).Join(extras.FadeTo(0, 0.15f));
        foreach (var card in cards.Except(taken)) animation.Insert(0, card.ScaleTo(0, 0.2f, Ease.InBack));
        foreach (var card in taken)
        {
            card.ToFront();
            card.ShowTaken();
            // A lone card moves to the middle; when all three are taken they keep their places.
            if (taken.Length == 1) animation.Insert(0.05f, card.MoveTo(new(0, CardsY), 0.3f));
            // At 1.05 a card is about 349 wide, almost exactly the spacing, so three swollen ones
            // hardly overlap; a lone one has room for 1.18.
            animation.Insert(0, card.ScaleTo(taken.Length == 1 ? 1.18f : 1.05f, 0.4f, Ease.OutBack))
                .Insert(0.5f, card.FlyTo(view.ToCanvas(player.WorldPosition + Vector3.UnitY), 0.2f))
                .Join(card.ScaleTo(0, 0.2f, Ease.InCubic));
        }
        // Finish removes the choice before it calls this, so an empty list means that nothing
        // further is owed. Otherwise banner and backdrop stay up for the next cards.
        if (pendingChoices.Count == 0) animation.Insert(0.45f, banner.ScaleTo(0, 0.2f, Ease.InBack)).Join(backdrop.FadeTo(0, 0.25f));
        return animation;
    }
}
