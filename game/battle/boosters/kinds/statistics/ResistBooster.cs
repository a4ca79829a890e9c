namespace Battle;

/// <summary>Weakens and shortens all effects of one tag on its carrier.</summary>
public sealed class ResistBoosterData : BoosterEffectData
{
    [EffectTag] public required string resistTag { get; init; }
    public float time { get; init; } = -1;
    /// <summary>Pct takes that part away; Abs is added, so it resists with a negative number.</summary>
    public ModificatorType modificationType { get; init; } = ModificatorType.Pct;
    /// <summary>For each stack.</summary>
    public float valueModifier { get; init; }
    public float timeModifier { get; init; }
    public int maxStackCount { get; init; } = 1;
    /// <summary>Seconds until it begins to work. Its time runs only from then on.</summary>
    public float startDelay { get; init; } = -1;

    internal override RepeatedAdd Repeat => RepeatedAdd.ReactivatePerStack;
    internal override int StackLimit => time > 0 ? 0 : maxStackCount;
    internal override BoosterEffect Create(BoosterGrant grant) => new ResistBooster(this, grant);

    protected override void Check(Action<string> fault)
    {
        if (modificationType is not (ModificatorType.Abs or ModificatorType.Pct)) fault("a resist is Abs or Pct");
    }
}

public sealed class ResistBooster(ResistBoosterData data, BoosterGrant grant)
    : TimedBooster<ResistBoosterData>(data, grant, data.time), IStackable
{
    float startDelay = data.startDelay;

    public string ResistTag => EffectData.resistTag;
    public int StackCount { get; private set; } = grant.StackCount - 1;

    /// <summary>Down to nothing at most: a heal never turns into damage.</summary>
    public void Process(ref double value, ResistModifier modifier)
    {
        if (startDelay > 0) return;
        float strength = StackCount * (modifier == ResistModifier.Value ? EffectData.valueModifier : EffectData.timeModifier);
        double left = EffectData.modificationType switch
        {
            ModificatorType.Pct => value * (1 - strength),
            ModificatorType.Abs => value + strength,
            var other => throw new ArgumentOutOfRangeException(nameof(EffectData.modificationType), other, null),
        };
        value = Math.Sign(left) == Math.Sign(value) ? left : 0;
    }

    public override void Reactivate()
    {
        base.Reactivate();
        StackCount = Stacked(StackCount, EffectData.maxStackCount);
    }

    public override bool Tick(float deltaTime)
    {
        if (startDelay <= 0) return base.Tick(deltaTime);
        startDelay -= deltaTime;
        return base.Tick(0);
    }
}
