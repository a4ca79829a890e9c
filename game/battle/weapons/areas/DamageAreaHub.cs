/*
 * Applies damage, healing and boosters at intervals to units standing in its damage areas. Start
 * collects the areas and fills a holder with the stage's enemy boosters. Each Update ticks that
 * holder, refreshes and paints the areas, then runs every action whose timer is due. ActOnSides
 * picks the unit lists for an action, and ActInAreas calls it for each area that contains the
 * unit. The three actions share this path and differ only in their sides, their interval and the
 * method that is passed along.
 */
namespace Battle;

/// <summary>
/// Hurts, heals and boosts whoever stands in the areas on and below its object: puddles, vents, first-aid corners. Each of the three has
/// its own interval and sides, and acts once for each area that a unit is in.
/// </summary>
public sealed class DamageAreaHub : SceneBehaviour
{
    public const string DamageAreaHubSourceName = "DamageHub";

    /// <summary>Which lists of units an action goes through.</summary>
    readonly record struct Sides(Fraction[] Fractions, bool Player, bool Enemy, bool Others)
    {
        public bool Enemies => Enemy || Fractions.Contains(Fraction.Enemy);
        public bool Allies => Fractions.Contains(Fraction.Allies);
        /// <summary>
        /// "Others" means the list of chests, which either neutral fraction also selects.
        /// </summary>
        public bool Chests => Others || Fractions.Contains(Fraction.Neutral1) || Fractions.Contains(Fraction.Neutral2);
        public bool Hero => Player || Fractions.Contains(Fraction.Player);
    }

    public Fraction[] canDamageFractions = [];
    public bool canDamagePlayer, canDamageEnemy, canDamageOthers;
    public float damageInterval;
    /// <summary>
    /// Zero switches damage off and its timer stands still. The sign is dropped, so -5 hurts as
    /// much as 5.
    /// </summary>
    public int damage;
    public string? damageTagForResist;
    /// <summary>The damage grows with the hero's boosters, and with those of the stage's enemies.</summary>
    public bool scaleDamageByAWB, scaleDamageByLevelData;

    public Fraction[] canHealFractions = [];
    public bool canHealPlayer, canHealEnemy, canHealOthers;
    public float healInterval, heal;
    /// <summary>`heal` is a share of the most hit points.</summary>
    public bool isPct;
    /// <summary>
    /// It is the hero's boosters that scale the healing, whoever is healed.
    /// </summary>
    public bool scaleHealByAWB;

    public Fraction[] canAddBoosterFractions = [];
    public bool canAddBoosterPlayer, canAddBoosterEnemy, canAddBoosterOthers;
    public float addBoosterInterval;
    public BoosterEffectData[] boosters = [];
    /// <summary>The boosters are harmful, so the areas are painted in the colour of danger when the hero can get them.</summary>
    public bool boostersHarm;

    [Inject] readonly Player player = null!;
    [Inject] readonly EnemiesContainer enemies = null!;
    [Inject] readonly BoosterEffectsApplier applier = null!;
    [Inject] readonly Level level = null!;
    DamageArea[] areas = [];
    BoosterEffectsHolder? stageBoosters;
    /// <summary>
    /// Shared by the calls of ActOnList, which expects it empty, so an action must not start
    /// another ActOnList on this hub.
    /// </summary>
    List<Enemy>? copyBuffer;
    float timerDamage, timerHeal, timerBoosters;

    Sides DamagedSides => new(canDamageFractions, canDamagePlayer, canDamageEnemy, canDamageOthers);
    Sides HealedSides => new(canHealFractions, canHealPlayer, canHealEnemy, canHealOthers);
    Sides BoostedSides => new(canAddBoosterFractions, canAddBoosterPlayer, canAddBoosterEnemy, canAddBoosterOthers);

    /// <summary>
    /// The first match wins: harm to the hero hides healing, and damage that spares him shows as
    /// friendly only when nothing is healed.
    /// </summary>
    uint Color => damage != 0 && DamagedSides.Hero || boostersHarm && BoostedSides.Hero ? MarkColors.Danger
        : heal != 0 ? MarkColors.Healing : damage != 0 ? MarkColors.Friendly : MarkColors.Neutral;

    protected override void Start()
    {
        // Collected once: an area that is inactive now does not join later, while a collected one
        // that is switched off is passed over until it is active again.
        areas = [.. Node.FindAll<DamageArea>().Where(area => area.Node.ActiveInTree)];
        stageBoosters = new(null, Node.Scope);
        foreach (var booster in level.Data.EnemyStageBoosters) stageBoosters.AddEffect(booster, player.EffectsHolder);
    }

    protected override void OnEnable()
    {
        // Enabling starts the intervals afresh, so nothing acts until a full one has passed.
        timerDamage = 0;
        timerHeal = 0;
        timerBoosters = 0;
    }

    /// <summary>
    /// The holder is null if Start has not run.
    /// </summary>
    protected override void OnDestroy() => stageBoosters?.Dispose();

    protected override void Update(float dt)
    {
        stageBoosters!.Tick(dt);
        foreach (var area in areas)
        {
            // Areas may move, and both the painting and the test for who is inside use these
            // bounds, so they are refreshed first.
            area.UpdateBounds();
            area.Show(Color, 0.8f + 0.15f * MathF.Sin((float)Loop.GameTime * 4));
        }
        if (damage != 0 && IsDue(ref timerDamage, damageInterval)) ActOnSides(DamagedSides, static (hub, unit) => hub.Damage(unit));
        if (heal != 0 && IsDue(ref timerHeal, healInterval)) ActOnSides(HealedSides, static (hub, unit) => hub.Heal(unit));
        if (boosters.Length > 0 && IsDue(ref timerBoosters, addBoosterInterval))
            ActOnSides(BoostedSides, static (hub, unit) => hub.Boost(unit));

        bool IsDue(ref float timer, float interval)
        {
            // The excess is dropped and one update acts at most once: with interval 0.5 and steps
            // of 0.2, it acts at 0.6 and then at 1.2.
            bool due = (timer += dt) > interval;
            if (due) timer = 0;
            return due;
        }
    }

    void ActOnSides(Sides sides, Action<DamageAreaHub, Unit> act)
    {
        if (sides.Enemies) ActOnList(enemies.GetAvailableEnemies, act);
        if (sides.Allies) ActOnList(enemies.GetAvailableAllies, act);
        if (sides.Chests) ActOnList(enemies.GetAvailableChests, act);
        // The hero is passed directly, not through a list of enemies.
        if (sides.Hero) ActInAreas(player, act);
    }

    /// <summary>Over a copy, as one death can take others off the list.</summary>
    void ActOnList(IReadOnlyList<Enemy> units, Action<DamageAreaHub, Unit> act)
    {
        var copy = copyBuffer ??= [];
        copy.AddRange(units);
        for (int i = copy.Count; i-- > 0;) ActInAreas(copy[i], act);
        copy.Clear();
    }

    void ActInAreas(Unit unit, Action<DamageAreaHub, Unit> act)
    {
        var at = unit.WorldPosition;
        // Life is checked again for each area, as the area before may have killed the unit. Where
        // two areas overlap, a survivor is hit twice.
        foreach (var area in areas)
            if (unit.IsAlive && area.Node.ActiveInTree && area.IsInArea(at)) act(this, unit);
    }

    void Damage(Unit unit)
    {
        double amount = Math.Abs(damage);
        // The victim's resistance comes first, and the boosters then scale what is left of the
        // damage.
        unit.EffectsHolder.ProcessResist(damageTagForResist, ref amount, ResistModifier.Value);
        if (scaleDamageByAWB) player.EffectsHolder.ProcessParam(ParamType.Damage, ref amount);
        if (scaleDamageByLevelData) stageBoosters!.ProcessParam(ParamType.Damage, ref amount);
        unit.GetDamage(new(amount, DamageAreaHubSourceName, DamageAreaHubSourceName) { DamageType = DamageType.Acide });
    }

    void Heal(Unit unit)
    {
        double amount = Math.Abs(heal);
        // A share and a fixed amount are boosted by different parameters, and the share is boosted
        // before it is turned into points.
        if (scaleHealByAWB) player.EffectsHolder.ProcessParam(
            isPct ? ParamType.HealthChangePctInstantCount : ParamType.HealthChangeInstantCount, ref amount);
        // With isPct, a heal of 0.1 on a unit with at most 200 hit points gives 20; without it,
        // the amount is in points already.
        unit.Health!.SetHeal(isPct ? unit.Health.MaxValue * amount : amount);
    }

    void Boost(Unit unit)
    {
        foreach (var booster in boosters) applier.Process(unit, booster);
    }
}
