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
        OwnRotation = true;
        Enemy.SetPace(Enemy.Parameters.MoveSpeed);
        Head();
    }

    public override void OnUpdate()
    {
        if (!pace.Step()) return;
        // Only who is held up looks at the hero: on the way, its own turning would pull it back each time, and it would tremble.
        if (Mover.Velocity.LengthSquared() < 0.01f) Enemy.RotateTo(Hero);
        if (IsDestinationDue()) Head();
    }

    protected override bool IsDone(FSMEntity next) => MathF.Abs(Vector3.Distance(Enemy.Position, Hero) - Data.distance) < Data.tolerance;

    public override void OnExit(FSMEntity? next)
    {
        Animator.MoveSpeed = 1;
        Halt();
    }

    // From afar the way to the hero is the way to that point too, and all chasers share it.
    void Head() =>
        GoTo(Vector3.Distance(Enemy.Position, Hero) > Data.distance + Data.tolerance ? Hero : Enemy.PlaceAwayFrom(Hero, Data.distance));
}
