namespace Moments;

/// <summary>Books all that a player is given under its source, in crystals' worth, to hold each feature against its budget.</summary>
public sealed class Income
{
    sealed record Entry(int Day, double Time, GameResourceBase Resource, int Count, double Worth)
    {
        public required string Place { get; init; }
        public string? Giver { get; set; }
    }

    const double CouponWorth = 3;

    /// <summary>In crystals. An event's own currency is not listed: it counts when it has been turned into one of these.</summary>
    static readonly Dictionary<string, double> worths = new()
    {
        ["Crystals_Res"] = 1, ["Coins_Res"] = 0.05, ["Energy_Res"] = 1.5, ["Sandwich_Res"] = 2, ["Token_Res"] = 30, ["SkipTicket_Res"] = 15,
        ["SpareKey_Res"] = 3, ["OttoCard_Res"] = 5, ["MiraCard_Res"] = 5,
        ["FernCard_Res"] = 5, ["PurlCard_Res"] = 5, ["WaddleCard_Res"] = 5,
    };

    static readonly string[] couponIds =
        ["MainCard_Res", "SpecialCard_Res", "UltimateCard_Res", "AttackCard_Res", "ArmorCard_Res", "SupportCard_Res"];

    /// <summary>From Common to Legendary.</summary>
    static readonly int[] itemWorths = [10, 20, 40, 120, 480];

    readonly List<Entry> entries = [];
    readonly HashSet<Guid> items = [];

    /// <summary>Listens to that game until disposed.</summary>
    public IDisposable ListenTo(Tester tester, int day) => new Listeners(
        tester.Game.Loop.Events.Listen<GameResourceCountChanged>(change => Book(change, tester.Game, day)),
        tester.Game.Loop.Events.Listen<RewardsClaimedEvent>(claim => NoteGiver(claim, tester.Game.Loop.RealTime)));

    /// <summary>Prints the daily means from `firstDay` to `lastDay`.</summary>
    public void Print(int firstDay, int lastDay)
    {
        var booked = entries.FindAll(entry => entry.Day >= firstDay && entry.Day <= lastDay);
        var features = booked.GroupBy(entry => Budget.For(entry.Giver ?? entry.Place));
        Console.WriteLine($"\n{$"a day, from {firstDay} to {lastDay}",-28} budget worth   coins sandwiches crystals coupons items");
        foreach (var feature in features.OrderBy(feature => feature.Key.IsTrade)
            .ThenByDescending(feature => feature.Sum(entry => entry.Worth)))
            Row(feature.Key, [.. feature]);
        Row(Budget.Whole, [.. features.Where(feature => !feature.Key.IsTrade).SelectMany(feature => feature)]);

        void Row(Budget budget, List<Entry> of)
        {
            double Mean(Func<Entry, double> part) => of.Sum(part) / (lastDay - firstDay + 1);
            double Count(string id) => Mean(entry => entry.Resource.Id == id ? entry.Count : 0);
            double coupons = couponIds.Sum(Count), gear = Mean(entry => entry.Resource is IUnStackableItem ? entry.Worth : 0);
            Console.WriteLine($"{budget.Feature,-28} {budget.PerDay,6} {Mean(entry => entry.Worth),5:0} {Count("Coins_Res"),7:0} "
                + $"{Count("Sandwich_Res"),10:0} {Count("Crystals_Res"),8:0} {coupons,7:0} {gear,5:0}");
        }
    }

    static double WorthOf(GameResourceCountChanged change) => change.Resource is InventoryItemConfigBase or ItemBlueprint
        ? itemWorths[Math.Min(GradeUtils.MainGrades.ToList().IndexOf(change.Grade.MainGrade()), itemWorths.Length - 1)]
        : worths.GetValueOrDefault(change.Resource.Id, couponIds.Contains(change.Resource.Id) ? CouponWorth : 0);

    /// <summary>
    /// Where a gain came from: the mode of the battle, or at the dock the window on top, with the id of the resource. Energy and the like
    /// are "Restorable" everywhere.
    /// </summary>
    static string PlaceOf(GameHost game, GameResourceCountChanged change)
    {
        var scene = game.Scenes.Scope;
        if (change.Resource is RestorableGameResource) return "Restorable";
        return game.Scenes.Scene is BattleScene
            ? scene.Get<BattleRunData>().Mode.Type.ToString()
            : $"{scene.TryGet<UiWindowsManager>()?.Top?.GetType().Name} {change.Resource.Id}";
    }

    void Book(GameResourceCountChanged change, GameHost game, int day)
    {
        bool isOwnedAlready = change.Guid != default && !items.Add(change.Guid);       // an item that is taken off comes back as a gain
        if (change.Diff <= 0 || isOwnedAlready || WorthOf(change) is not (> 0 and var worth)) return;
        entries.Add(new(day, game.Loop.RealTime, change.Resource, change.Diff, worth * change.Diff) { Place = PlaceOf(game, change) });
    }

    /// <summary>The event that names the source comes only after the resources have been given.</summary>
    void NoteGiver(RewardsClaimedEvent claim, double now)
    {
        var justGiven = Enumerable.Reverse(entries).TakeWhile(entry => entry.Time == now);
        foreach (var entry in justGiven.Where(entry => claim.rewards.Any(reward => reward.Resource == entry.Resource)))
            entry.Giver ??= claim.source;
    }
}
