namespace Battle;

/// <summary>A second pool of hit points that is hit first, and fills up again after a while without hits.</summary>
public sealed class ShieldsBoosterData : BoosterEffectData
{
    public float time { get; init; } = -1;
    /// <summary>0.3 is thirty percent of the most hit points.</summary>
    public float shieldsValueInPercentOfHp { get; init; }
    public float timeUntilRegenStart { get; init; }
    /// <summary>A part of the shield's capacity.</summary>
    public double regenPercentPerSecond { get; init; }
    /// <summary>Handed out at the first break only. Each new stage, and each further add of the booster, allows it once more.</summary>
    public BoostersForTargets[] boostersOnBreak { get; init; } = [];
    public BoosterVfx? vfxOnFullBreak { get; init; }
    public float vfxOnFullBreakDuration { get; init; }
    public BoosterVfx? vfxOnRegenStart { get; init; }
    public float vfxOnRegenStartDuration { get; init; }
    /// <summary>A shield without this can cover it for a time. Afterwards this one comes back, with the points that it had.</summary>
    public bool unDeletable { get; init; }
    /// <summary>On enemies with one of these a timed shield ends at once.</summary>
    [FoeTag] public string[] excludeEnemiesAdditionalTagsFromEffect { get; init; } = [];
    public BoosterVfx? activateEffectTemplate { get; init; }
    public Lock? @lock { get; init; }

    internal override BoosterEffect Create(BoosterGrant grant) => new ShieldsBooster(this, grant);

    /// <summary>
    /// Replaces a shield that has fewer points left, or as many but less time. If the present shield is better, it stays and this one is
    /// not added.
    /// </summary>
    internal override bool TryJoin(BoosterEffectsHolder holder, int stackCount, out BoosterEffect? held)
    {
        held = null;
        if (!holder.LocksResolver.IsUnlocked(@lock)) return true;
        var health = holder.Unit!.Health!;
        double offered = health.MaxValue * shieldsValueInPercentOfHp, present = health.ShieldsValue;
        bool equal = MathExt.Approximately(offered, present);
        foreach (var shield in holder.OwnEffects.OfType<ShieldsBooster>()
            .Where(s => unDeletable || !s.EffectData.unDeletable).Reverse().ToArray())
        {
            if (shield.Data == this) shield.Reactivate();
            else if (equal ? shield.HasTime && time > shield.TimeLeft : offered > present)
            {
                holder.Remove(shield);
                continue;
            }
            held = shield;
            return true;
        }
        return false;
    }
}
