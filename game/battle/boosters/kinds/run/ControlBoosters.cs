/*
 * Holds the steering inverted by setting the flag on the shared InputProvider in every tick, and
 * clears it when the subscription is undone.
 */
namespace Battle;

/// <summary>Inverts the steering: left is right, and up is down.</summary>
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
    /// <summary>
    /// Moves in whole-second steps, as TimeLeft is an integer: 3 left of 4 gives 0.75. Without a
    /// time it stays at 1.
    /// </summary>
    public override float NormalizedTime => HasTime ? (float)(TimeLeft / EffectData.Time) : 1;

    public override bool Tick(float deltaTime)
    {
        input.SetInverse(true);         // every frame, as another one may have ended and cleared it
        return base.Tick(deltaTime);
    }

    protected override IDisposable Subscribe()
    {
        // The undo keeps its own local, so it clears the provider it was made for even if the
        // field is later set to another.
        var sceneInput = input = Scope.Get<InputProvider>();
        return new Undo(() => sceneInput.SetInverse(false));
    }
}
