namespace Battle;

public sealed class KeepDistanceToPlayerAIStateData : FSMStateData
{
    public float animSpeedMultiplier = 1, distance = 1, tolerance = 1;
}

/// <summary>Walks towards the hero or away until it is at its distance.</summary>
public sealed class KeepDistanceToPlayerAIState(Enemy enemy, KeepDistanceToPlayerAIStateData data)
    : BaseEnemyAIState<KeepDistanceToPlayerAIStateData>(enemy, data)
{
    readonly BurstMovement pace = new(enemy);

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        PlaySteps(true);
        Animator.MoveSpeed = Data.animSpeedMultiplier;
        FacesMovement = true;
        Enemy.SetPace(Enemy.Parameters.MoveSpeed);
        UpdateDestination();
    }

    public override void OnUpdate()
    {
        if (!pace.Step()) return;
        // It faces the hero only while it is held up. On the way it faces where it walks, and with both at once it would tremble.
        if (Mover.Velocity.LengthSquared() < 0.01f) Enemy.RotateTo(HeroPosition);
        if (IsDestinationDue()) UpdateDestination();
    }

    protected override bool IsDone(FSMEntity next) =>
        MathF.Abs(Vector3.Distance(Enemy.Position, HeroPosition) - Data.distance) < Data.tolerance;

    public override void OnExit(FSMEntity? next)
    {
        Animator.MoveSpeed = 1;
        Halt();
    }

    // From afar it walks towards the hero. The way is nearly the same, and all chasers share its calculation.
    void UpdateDestination() =>
        GoTo(Vector3.Distance(Enemy.Position, HeroPosition) > Data.distance + Data.tolerance
            ? HeroPosition : Enemy.PlaceAwayFrom(HeroPosition, Data.distance));
}
