/*
 * Sorts the carrier's shield into one of four states and swaps the handed-out boosters when that
 * state changes. Reactivate evaluates the present values, and the health event evaluates later
 * ones.
 */
namespace Battle;

/// <summary>Keeps other boosters on the carrier, depending on the state of its shield.</summary>
public sealed class ShieldBreakBoosterData : BoosterEffectData
{
    public BoostersForTargets[] onFullShield { get; init; } = [];
    public BoostersForTargets[] onDamagedShield { get; init; } = [];
    public BoostersForTargets[] onBrokenShield { get; init; } = [];

    internal override BoosterEffect Create(BoosterGrant grant) => new ShieldBreakBooster(this, grant);
}

public sealed class ShieldBreakBooster(ShieldBreakBoosterData data, BoosterGrant grant)
    : SwitchingBooster<ShieldBreakBoosterData>(data, grant)
{
    public enum ShieldsState { NotEquipped = 0, Full = 1, Damaged = 2, Broken = 3 }

    /// <summary>
    /// Starts as NotEquipped, so a carrier without a shield causes no switch at first.
    /// </summary>
    ShieldsState state;

    public override void Reactivate() => Evaluate(Unit.Health!.ShieldsValue, Unit.Health.ShieldsMaxValue);

    protected override IDisposable Subscribe()
    {
        var health = Unit.Health!;
        ShieldsChanged changed = (shields, capacity, _, _) => Evaluate(shields, capacity);
        health.OnShieldsChanged += changed;
        return new Undo(() => health.OnShieldsChanged -= changed);
    }

    void Evaluate(double shields, double capacity)
    {
        // Capacity is checked first, since 0 of 0 would otherwise count as Full. With a capacity
        // of 100, 100 is Full, 30 is Damaged and 0 is Broken.
        var now = capacity <= 0 ? ShieldsState.NotEquipped : shields >= capacity
            ? ShieldsState.Full : shields <= 0 ? ShieldsState.Broken : ShieldsState.Damaged;
        if (now == state) return;
        // The state is stored before SwitchTo runs, so a shield change caused by the switch is
        // compared with the new state.
        SwitchTo((state = now) switch
        {
            ShieldsState.Full => EffectData.onFullShield,
            ShieldsState.Damaged => EffectData.onDamagedShield,
            ShieldsState.Broken => EffectData.onBrokenShield,
            _ => [],
        });
    }
}
