/*
 * Listens to hits on the carrier, returns a share of each to a living attacker, then hands out
 * boosters with that attacker as the target.
 */
namespace Battle;

/// <summary>A unit that hurts the carrier takes a part of the damage itself, and boosters are handed out around it.</summary>
public sealed class ReverseDamageBoosterData : BoosterEffectData
{
    public Lock? ActivationLock { get; init; }
    /// <summary>0.3 is thirty percent.</summary>
    public double DamagePct { get; init; }
    public BoostersForTargets[] Boosters { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new ReverseDamageBooster(this, grant);
}

public sealed class ReverseDamageBooster(ReverseDamageBoosterData data, BoosterGrant grant)
    : BoosterEffect<ReverseDamageBoosterData>(data, grant), IWithOwnLock
{
    public Lock? Lock => EffectData.ActivationLock;

    protected override IDisposable Subscribe() => Unit.UnitEventBus.Subscribe<OnDamageReceiveMessage>(OnHit);

    void OnHit(in OnDamageReceiveMessage hit)
    {
        // Hits without a living source, self-inflicted hits and hits that are themselves
        // reflections are left out.
        if (hit.FromUnit is not { Alive: true } attacker || attacker == Unit || Applier.IsReflecting || !LocksResolver.IsUnlocked(Lock))
            return;
        // Keeps two carriers from reflecting each other's reflections without end. The finally
        // clears it even if GetDamage throws, as otherwise reflecting would stay off.
        Applier.IsReflecting = true;
        try { attacker.GetDamage(new(hit.Damage * EffectData.DamagePct, Data.Label, Unit.UnitDamageTag) { From = Unit }); }
        finally { Applier.IsReflecting = false; }
        // Runs after the flag is cleared, so damage from these boosters can be reflected again.
        Applier.Process(EffectData.Boosters, attacker);
    }
}
