/*
 * Adds up battle events and turns the sums into analytics when the scenario finishes or the hero
 * is defeated. The constructor makes the subscriptions; the handlers add to the two damage tables
 * and the counters, from which GeneralReport and EnemiesReport build the parameters. Nothing is
 * reset in between, so a second report from the same collector includes the numbers of the first.
 */
namespace Levels;

/// <summary>Notes the run's loot, counts the battle, and reports who hurt whom when the stage is won or lost.</summary>
public sealed class BattleDataCollector
{
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly EnemiesContainer enemies = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly Dictionary<string, long> damageDealt = [], damageTaken = [];
    /// <summary>
    /// Both start at zero, so that a kind that is not used still appears among the counters.
    /// </summary>
    readonly Dictionary<string, int> specialWeaponUses = new() { [UsesKey(WeaponType.Special)] = 0, [UsesKey(WeaponType.Ultimate)] = 0 };
    readonly Level level;
    int boostersTaken, autoKilledEnemies;

    public BattleDataCollector(Scope scope, Level level, GlobalMessageBus bus)
    {
        this.level = level;
        // Fills the [Inject] fields, which are null until then, so it comes before the
        // subscriptions whose handlers read them.
        scope.Inject(this);
        level.BattleNumber++;
        level.LevelScenario.OnFinished += OnWin;
        // A set also reports at each OnLocalFinished, except while its index is negative.
        if (level.LevelScenario is SetScenario set) set.OnLocalFinished += () => { if (set.CurrentIndex >= 0) OnWin(); };
        scope.Listen<DamageReceiveEvent>(Handle);
        scope.Listen<EffectTakenEvent>(_ => boostersTaken++);
        scope.Listen<DefeatEvent>(Handle);
        scope.Listen<GameResourceCountChanged>(e =>
        {
            if (e is { Diff: > 0, IsLoot: true }) run.AddResource(e.Resource, e.Diff, e.Grade, e.Guid);
        });
        scope.Hold(bus.Subscribe((in OnSpecialWeaponFinishUseMessage used) =>
            specialWeaponUses[UsesKey(used.type)] = specialWeaponUses.GetValueOrDefault(UsesKey(used.type)) + 1));
    }

    public IReadOnlyDictionary<string, int> SpecialWeaponUseCounters => specialWeaponUses;

    public void OnEnemyAutoKilled() => autoKilledEnemies++;

    public void TrackRewardsAnalytics(string source)
    {
        foreach (var (id, count) in run.collectedResources) Track(id, id, count);
        foreach (var (id, grade, _) in run.collectedItems) Track($"{id}_{grade}", id, 1);

        void Track(string item, string id, int quantity)
        {
            // An id without a definition is still reported, with balance 0 and an empty type.
            var resource = definitions.TryGet<GameResourceBase>(id);
            analytics.TrackEvent("rewardReceived", ("item", item), ("quantity", quantity), ("source", source),
                ("currentBalance", resource == null ? 0 : resources.Count(resource)), ("resourceType", resource?.ResourceType ?? ""));
        }
    }

    static string UsesKey(WeaponType type) => $"numberOf{type}Uses";

    void Handle(DamageReceiveEvent hit)
    {
        if (hit.DamageValue == 0) return;
        // Hits on the hero are summed by the attacker's tag, the others by the name of their
        // source. A missing tag becomes "", because a dictionary key cannot be null.
        var (sums, key) = hit.Owner is Player ? (damageTaken, hit.UnitDamageTag ?? "") : (damageDealt, hit.SourceName);
        // Any fraction is cut off hit by hit, before adding: 2.7 twice counts as 4.
        sums[key] = sums.GetValueOrDefault(key) + (long)hit.DamageValue;
    }

    void OnWin()
    {
        analytics.TrackEvent("LevelCompleted", [.. GeneralReport(executionTime: (int)playerFinder.P.LifeTime)]);
        analytics.TrackEvent("LevelCompletedEnemies2", [.. EnemiesReport()]);
    }

    void Handle(DefeatEvent defeat)
    {
        analytics.TrackEvent("LevelFailed",
        [
            .. GeneralReport(executionTime: $"{(int)playerFinder.P.LifeTime}"), ("currentWeapon", playerFinder.P.WeaponDataConfig.Id),
            ("levelProgress", $"{level.LevelScenario.ProgressData.Progress}"),
        ]);
        analytics.TrackEvent("LevelFailedEnemies2",
            [.. EnemiesReport(), ("currentEnemiesPower", $"{enemies.CurrentEnemiesStrength}"), ("defeatReason", defeat.defeatReason)]);
        TrackRewardsAnalytics("LevelFailed");
    }

    /// <summary>
    /// The time is an object because a win sends it as a number and a defeat as text. Here
    /// totalDamage sums what the hero took, while the entries by name are what was dealt.
    /// </summary>
    IEnumerable<(string, object?)> GeneralReport(object executionTime) =>
        [.. DamageReport(damageDealt), ("NumberOfBoosters", boostersTaken), ("executionTime", executionTime),
         ("totalDamage", damageTaken.Values.Sum())];

    IEnumerable<(string, object?)> EnemiesReport() => [.. DamageReport(damageTaken), ("autoKillCount", autoKilledEnemies)];

    /// <summary>
    /// A sum of 120 under "Laser" becomes ("LaserDamage", 120); one under the empty tag is called
    /// just "Damage".
    /// </summary>
    IEnumerable<(string, object?)> DamageReport(Dictionary<string, long> sums) =>
        [("BattleNumber", level.BattleNumber), .. sums.Select(sum => (sum.Key + "Damage", (object?)sum.Value)),
            ("Level", level.GetCurrentLevel())];
}
