/*
 * Compares two games that run side by side, one plain and one with the offers scheduled. Measure
 * starts the second inside the callback of the first, so both stay alive while Frame samples them
 * in turn. ScheduleAll prepares only the busy one, and the difference of the lowest samples is
 * printed.
 */
namespace Moments;

/// <summary>What a frame at the dock costs more with every offer scheduled, two of them running and all triggers listened for.</summary>
sealed class OffersFigure : Figure
{
    const int Rounds = 15;

    public override void Measure(string content) => new IdleCustomer().Start(content, plain => new IdleCustomer().Start(content, busy =>
    {
        new Tester(plain).CloseAllPopUps();
        var tester = new Tester(busy);
        tester.CloseAllPopUps();
        ScheduleAll(tester);

        // The cheapest rounds count, because the others have shared their core with other programs.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Without: Frame(plain), With: Frame(busy))).ToArray();
        // Each minimum is taken by itself, so the two may come from different rounds: 1000 µs
        // without and 1200 µs with prints 200 more.
        double without = rounds.Min(round => round.Without.Seconds), with = rounds.Min(round => round.With.Seconds);
        double bytes = rounds.Min(round => round.With.Bytes) - rounds.Min(round => round.Without.Bytes);
        Print("a frame at the dock with all offers scheduled",
            $"{(with - without) * 1e6:0.0} µs more than {without * 1e6:0.0}, and {bytes:0.0} bytes more");
    }));

    /// <summary>
    /// At 1/60 second a frame, 600 frames make ten seconds of game time for each sample.
    /// </summary>
    static (double Seconds, double Bytes) Frame(GameHost game) => FrameCost(game, () => game.Frame(1 / 60f), times: 600);

    static void ScheduleAll(Tester tester)
    {
        var locks = tester.Get<LocksResolver>();
        var offers = tester.Get<GlobalBundleOffersConfig>().bundleOffers;
        // The first two offers are reported as shown, which sets them running, before any lock
        // opens.
        foreach (var offer in offers.Take(2)) tester.Get<BundleOffersModule>().OnShowedBundle(offer);
        // OfType passes over offers whose lock is null or of another type.
        foreach (var condition in offers.Select(offer => offer.@lock).OfType<Data.Locks.Lock>()) locks.ForceOpen(condition);
        foreach (var condition in tester.Get<GlobalSpecialOffersConfig>().Offers.SelectMany(offer => offer.ShowConditions))
            locks.ForceOpen(condition);
        tester.CloseAllPopUps();
    }

    /// <summary>
    /// Play is empty because only the prepared customer at the dock is wanted; Measure does the
    /// rest.
    /// </summary>
    sealed class IdleCustomer : CustomerMoment
    {
        public override void Play(Tester tester) { }
    }
}
