namespace Moments;

/// <summary>How an offer changed the figures of a fight, as shares of the figures without it.</summary>
public sealed record Change(string Offer, Dictionary<string, double> Shares)
{
    /// <summary>Smaller changes can be chance, which sways the damage of one round more than that of the whole fight.</summary>
    const double Gain = 0.01, Harm = 0.15, HarmInOnePlace = 0.25;

    /// <summary>It makes some figure grow, and costs no damage to speak of.</summary>
    public bool Helps => Best.Value > Gain && Shares.GetValueOrDefault("damage") > -Harm && Damage > -HarmInOnePlace;

    KeyValuePair<string, double> Best => Shares.MaxBy(share => share.Value);
    double Damage => Shares.Where(share => share.Key.StartsWith("damage", StringComparison.Ordinal))
        .Select(share => share.Value).DefaultIfEmpty().Min();

    public static Change Between(string offer, Dictionary<string, double> without, Dictionary<string, double> with) =>
        new(offer, with.ToDictionary(figure => figure.Key, figure => without.GetValueOrDefault(figure.Key) switch
        {
            var before when before == figure.Value => 0,
            0 => 1,
            var before => (figure.Value - before) / before,
        }));

    public static Change Mean(IGrouping<string, Change> changes) =>
        new(changes.Key, changes.First().Shares.Keys
            .ToDictionary(figure => figure, figure => changes.Average(each => each.Shares[figure])));

    public override string ToString() =>
        $"{Offer,-24} {Best.Value * 100,5:+0;-0;0} % {Best.Key}{(Helps ? "" : $", {Damage * 100:0} % damage: it does not help")}";
}

/// <summary>Whether all that the wearer of a main weapon is offered makes him better.</summary>
public static class Usefulness
{
    /// <summary>Fights with each thing and without it.</summary>
    public sealed class Trial(string weapon, Func<string, bool>? wanted = null) : YardMoment, ITrial<List<Change>>
    {
        readonly Dictionary<string, Dictionary<string, double>> known = [];

        public List<Change> Report { get; } = [];
        /// <summary>
        /// Cards that are offered only with, or only without, the ultimate weapon in hand. There should be none, because a level can come
        /// at any time.
        /// </summary>
        public List<string> CardsDependingOnWeapon { get; } = [];

        public override void Prepare(Scope account)
        {
            account.Reach(12);
            account.Wear(weapon);
            account.Wear("PartyPopper_Spc");
            account.Wear("Foghorn_Ult");
        }

        public override void Play(Tester tester)
        {
            tester.Wait();
            var sparring = new Sparring(tester);
            var all = tester.Get<DefinitionsProvider>();
            Offer[] offers = [.. OfferedCards(tester).SelectMany(Offer.Of), .. Offer.Lasting(all), .. Offer.PickUps(all, weapon)];
            foreach (var offer in offers.DistinctBy(offer => offer.Name))
                if (wanted?.Invoke(offer.Name) != false)
                    Report.Add(Change.Between(offer.Name, FiguresOf(offer.Without), FiguresOf(offer.With)));

            Dictionary<string, double> FiguresOf(Fighter fighter) =>
                known.TryGetValue(fighter.Name, out var figures) ? figures : known[fighter.Name] = sparring.Fight(fighter);
        }

        /// <summary>The cards that are offered with the main weapon in hand, or with the ultimate one.</summary>
        QuickBuff[] OfferedCards(Tester tester)
        {
            var locks = tester.Get<LocksResolver>();
            var cards = tester.Get<DefinitionsProvider>().Get<QuickBuffsSet>("RunCards_Set").quickBuffs;
            tester.Do(() => tester.Hero().Health!.SetHealth(tester.Hero().Health!.MaxValue / 2));       // some are for the wounded
            var usual = cards.Where(IsOffered).ToHashSet();
            tester.Do(() => new FiringRange(tester.Get<Scope>()).Take("Foghorn_Ult"));
            tester.WaitUntil(() => tester.Hero().IsWithSpecialWeapon);
            var withUltimate = cards.Where(IsOffered).ToHashSet();
            CardsDependingOnWeapon.AddRange(usual.Except(withUltimate).Concat(withUltimate.Except(usual)).Select(card => card.Id));
            return [.. usual.Union(withUltimate)];

            bool IsOffered(QuickBuff card) => card.locks.All(part =>
                part is ByQuickBuffTakenLock { quickBuff: { } other } ? IsOffered(other) : locks.IsUnlocked(part));
        }
    }
}
