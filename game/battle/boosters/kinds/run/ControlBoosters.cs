namespace Battle;

/// <summary>Left is right, and up is down.</summary>
public sealed class InverseControlBoosterData : BoosterEffectData
{
    public float Time { get; init; }
    public BoosterVfx? ActivateEffectTemplate { get; init; }

    internal override bool IsHeroOnly => true;
    internal override BoosterEffect Create(BoosterGrant grant) => new InverseControlBooster(this, grant);
}

public sealed class InverseControlBooster(InverseControlBoosterData data, BoosterGrant grant)
    : TimedBooster<InverseControlBoosterData>(data, grant, data.Time)
{
    InputProvider input = null!;

    protected override BoosterVfx? Vfx => EffectData.ActivateEffectTemplate;

    public override int TimeLeft => WholeSecondsLeft;
    public override float NormalizedTime => HasTime ? (float)(TimeLeft / EffectData.Time) : 1;

    public override bool Tick(float deltaTime)
    {
        input.SetInverse(true);         // every frame, as another one may have ended and cleared it
        return base.Tick(deltaTime);
    }

    protected override IDisposable Subscribe()
    {
        var ofThisScene = input = Scope.Get<InputProvider>();
        return new Undo(() => ofThisScene.SetInverse(false));
    }
}

/// <summary>Fills or drains the hero's move bar, whoever it is given to.</summary>
public sealed class ChangePlayerMoveBarBoosterData : BoosterEffectData
{
    /// <summary>1 is the whole bar.</summary>
    public float Amount { get; init; }

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new ChangePlayerMoveBarBooster(this, grant);
}

public sealed class ChangePlayerMoveBarBooster(ChangePlayerMoveBarBoosterData data, BoosterGrant grant)
    : InstantBooster<ChangePlayerMoveBarBoosterData>(data, grant)
{
    public override void Activate()
    {
        var mover = Scope.Get<Player>().Mover;
        mover.MoveBarValue = Math.Clamp(mover.MoveBarValue + EffectData.Amount, 0, 1);
    }
}
