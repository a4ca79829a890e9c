using System.Buffers;

namespace Battle;

/// <summary>Hands out the boosters of cards, pick-ups, hits and other boosters, and chooses the units that get them.</summary>
public sealed class BoosterEffectsApplier(
    EnemiesContainer enemies, Lazy<Player> player, BattleRunData run,
    LocksResolver locks, ObjectPool pool, Colliders colliders, Random random)
{
    const int MostInRadius = 64;

    public ObjectPool ObjectPool => pool;

    /// <summary>True while reflected damage is dealt, because that must not be reflected again.</summary>
    internal bool IsReflecting { get; set; }

    public void Process(Unit target, BoosterEffectData effectData, int stackCount = 1, string? unitDamageTag = null)
    {
        if (effectData is AllEnemiesBoosterData forEnemies) BoostAllEnemies(forEnemies, unitDamageTag);
        else target.AddEffect(effectData, stackCount, unitDamageTag);
    }

    /// <summary>Hands out a group of boosters around `targetUnit`.</summary>
    public void Process(BoostersForTargets booster, Unit targetUnit, int stackCount = 1, string? unitDamageTag = null) =>
        Process(booster.target, targetUnit.WorldPosition, targetUnit, booster.targetVariable, booster.boosters, stackCount, unitDamageTag);

    public void Process(BoostersForTargets[] groups, Unit targetUnit) => Process(groups, targetUnit.WorldPosition, targetUnit);

    public void Process(BoostersForTargets[] groups, Vector3 position, Unit? targetUnit, int stackCount = 1, string? unitDamageTag = null)
    {
        foreach (var group in groups)
            Process(group.target, position, targetUnit, group.targetVariable, group.boosters, stackCount, unitDamageTag);
    }

    /// <summary>Chooses the receivers around a place first, then gives each of them all the boosters.</summary>
    public void Process(
        BoosterTarget target, Vector3 position, Unit? targetUnit, float targetVariable, IReadOnlyList<BoosterEffectData> boosterEffects,
        int stackCount = 1, string? unitDamageTag = null)
    {
        // Each call has a list of its own, because a booster can kill its receiver, and that death can lead back to here.
        var receivers = ArrayPool<Unit>.Shared.Rent(
            Math.Max(MostInRadius, enemies.GetAvailableEnemies.Count + enemies.GetAvailableAllies.Count + 1));
        try
        {
            int count = Choose(target, position, targetUnit, targetVariable, receivers);
            foreach (var receiver in receivers.AsSpan(0, count))
                for (int i = 0; i < boosterEffects.Count; i++) Process(receiver, boosterEffects[i], stackCount, unitDamageTag);
        }
        finally { ArrayPool<Unit>.Shared.Return(receivers, clearArray: true); }
    }

    int Choose(BoosterTarget target, Vector3 position, Unit? targetUnit, float variable, Span<Unit> receivers)
    {
        int count = 0;
        switch (target)
        {
            case BoosterTarget.EnemiesInRadius:
                return colliders.UnitsWithin(
                    position, variable, AttackLayers.GetMaskForFraction(Fraction.Player), receivers[..MostInRadius]);
            case BoosterTarget.RandomEnemies or BoosterTarget.ClosestEnemies:
                return PickEnemies((int)variable, target == BoosterTarget.ClosestEnemies ? position : null, receivers);
            case BoosterTarget.AttackTarget:
                if (targetUnit != null) receivers[count++] = targetUnit;
                return count;
            case BoosterTarget.PlayerAndAllies:
                for (; count < enemies.GetAvailableAllies.Count; count++) receivers[count] = enemies.GetAvailableAllies[count];
                goto case BoosterTarget.Player;
            case BoosterTarget.Player:
                receivers[count++] = targetUnit as Player ?? player.Value;
                return count;
            default:
                throw new ArgumentOutOfRangeException(nameof(target), target, null);
        }
    }

    /// <summary>
    /// The enemies nearest to a place, or random ones without a place. Of two equally near, the older comes first. Enemies that are hidden
    /// just now are left out.
    /// </summary>
    int PickEnemies(int wanted, Vector3? nearestTo, Span<Unit> receivers)
    {
        var all = enemies.GetAvailableEnemies;
        Span<(float Key, int Index)> order = stackalloc (float, int)[all.Count];
        for (int i = 0; i < all.Count; i++)
            order[i] = (nearestTo is { } place ? ((all[i].WorldPosition - place) with { Y = 0 }).LengthSquared() : random.NextSingle(), i);
        order.Sort();
        int count = 0;
        foreach (var (_, index) in order)
            if (count < wanted && all[index].IsActive) receivers[count++] = all[index];
        return count;
    }

    void BoostAllEnemies(AllEnemiesBoosterData data, string? unitDamageTag)
    {
        if (!locks.IsUnlocked(data.Lock)) return;
        foreach (var booster in data.forAllBoosters)
        {
            foreach (var enemy in enemies.GetAvailableEnemies.ToArray()) Process(enemy, booster, 1, unitDamageTag);
            run.AddForAllBooster(booster);
        }
        foreach (var entry in data.byTagBoosters)
        {
            foreach (var enemy in enemies.GetAvailableEnemies.Where(e => e.Tag == entry.Tag).ToArray())
                foreach (var booster in entry.Boosters) Process(enemy, booster, 1, unitDamageTag);
            run.AddEnemyBoosters(entry);
        }
    }
}
