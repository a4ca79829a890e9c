namespace Battle;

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
