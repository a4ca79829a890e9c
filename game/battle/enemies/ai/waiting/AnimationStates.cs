namespace Battle;

public sealed class PlayAnimationStateData : FSMStateData
{
    public required string animationKey;
    public bool enableInvulnerability;

    internal override IEnumerable<string?> Clips => [animationKey];
}

/// <summary>Plays a clip up to its event.</summary>
public sealed class PlayAnimationState(Enemy enemy, PlayAnimationStateData data) : BaseEnemyAIState<PlayAnimationStateData>(enemy, data)
{
    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Animator.PlayGenericAnimation(Data.animationKey);
        if (Data.enableInvulnerability) Enemy.SetInvulnerability(float.MaxValue);
    }

    protected override bool IsDone(FSMEntity next) => !Animator.IsPlaying(Data.animationKey);

    public override void OnExit(FSMEntity? next) { if (Data.enableInvulnerability) Enemy.SetInvulnerability(0); }
}

public sealed class PlaySpecialAnimationStateData : FSMStateData
{
    public required string Clip;

    internal override IEnumerable<string?> Clips => [Clip];
}

/// <summary>Shows a clip until any link opens. Its links are not told of the entry, so their timers run on.</summary>
public sealed class PlaySpecialAnimationState(Enemy enemy, PlaySpecialAnimationStateData data)
    : BaseEnemyAIState<PlaySpecialAnimationStateData>(enemy, data)
{
    public override void OnEnter(FSMEntity previous) => Animator.SpecialAnim = Data.Clip;
    public override void OnExit(FSMEntity? next) => Animator.SpecialAnim = null;
}
