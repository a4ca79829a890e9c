namespace Battle;

/// <summary>Each add is a stack that wears off; enough of them at once hand out boosters.</summary>
public sealed class ByStackActivatedBoosterData : BoosterEffectData
{
    /// <summary>What is seen at exactly so many stacks.</summary>
    public EffectByStack[] EffectByStacks { get; init; } = [];
    /// <summary>Seconds without a new stack after which one is lost.</summary>
    public float LifeTime { get; init; }
    /// <summary>When there are any, only units with one of these damage tags take it.</summary>
    public string[] UnitTags { get; init; } = [];
    public int NeededStackCount { get; init; }
    public BoostersForTargets[] Boosters { get; init; } = [];

    public override bool CanApplyTo(Unit? to) => UnitTags.Length == 0 || Array.IndexOf(UnitTags, to?.UnitDamageTag) >= 0;

    internal override BoosterEffect Create(BoosterGrant grant) => new ByStackActivatedBooster(this, grant);

    public sealed record EffectByStack(int StackCount, BoosterVfx Effect);
}

public sealed class ByStackActivatedBooster(ByStackActivatedBoosterData data, BoosterGrant grant)
    : BoosterEffect<ByStackActivatedBoosterData>(data, grant)
{
    int stacks;
    float untilOneIsLost;

    public override int TimeLeft => 1;

    protected override BoosterVfx? Vfx
    {
        get
        {
            foreach (var entry in EffectData.EffectByStacks)
                if (entry.StackCount == stacks) return entry.Effect;
            return null;
        }
    }

    public override void Reactivate()
    {
        untilOneIsLost = EffectData.LifeTime;
        if (++stacks < EffectData.NeededStackCount) return;
        stacks = 0;
        Applier.Process(EffectData.Boosters, Unit);
    }

    public override bool Tick(float deltaTime)
    {
        if ((untilOneIsLost -= deltaTime) <= 0)
        {
            untilOneIsLost = EffectData.LifeTime;
            stacks--;
        }
        return stacks > 0 && base.Tick(deltaTime);
    }
}
