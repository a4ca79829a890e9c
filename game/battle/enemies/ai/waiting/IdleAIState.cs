/*
 * Holds an enemy in place of other behaviour until a moment in game time, with an optional change
 * of its clips. The data decides the length of the wait and which override applies; the state puts
 * the override on at entry and takes it off at exit.
 */
namespace Battle;

public sealed class IdleAIStateData : FSMStateData
{
    public sealed class RandomAdd { public float min, max; }

    public float exitDelay;
    public RandomAdd? addRandomDelay;
    public bool lookAtPlayer;

    /// <summary>
    /// The first of these three that is set says how it looks meanwhile: a special clip, another idle clip, other clips altogether.
    /// </summary>
    public string? overrideAnimationClip, overrideAnimationIdleClip;
    public Dictionary<string, string>? overrideSpecialController;
    public string defaultAnimationIdleClip = "idle";

    /// <summary>
    /// A special clip yields null even if the other overrides are set. A dictionary is kept after
    /// the first read, so later changes to the fields no longer reach it.
    /// </summary>
    public IReadOnlyDictionary<string, string>? Controller => field ??=
        overrideAnimationClip != null ? null
        : overrideAnimationIdleClip != null ? new() { [defaultAnimationIdleClip] = overrideAnimationIdleClip }
        : overrideSpecialController;

    internal override IEnumerable<string?> Clips => [overrideAnimationClip, .. Controller?.Keys ?? [], .. Controller?.Values ?? []];

    /// <summary>
    /// A delay of 2 with an addition from 0 to 1 waits between 2 and 3 seconds, drawn anew for each
    /// entry.
    /// </summary>
    public float ExitDelay(Random random) => exitDelay + (addRandomDelay is { } add ? random.Between(add.min, add.max) : 0);
}

/// <summary>Waits for a while.</summary>
public sealed class IdleAIState(Enemy enemy, IdleAIStateData data) : BaseEnemyAIState<IdleAIStateData>(enemy, data)
{
    IReadOnlyDictionary<string, string>? previousController;
    double until;

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        until = Enemy.Loop.GameTime + Data.ExitDelay(Random);
        // Must be read before the controller is replaced below, as OnExit puts this one back.
        // Without an override of its own, the state leaves the controller as it was.
        previousController = Animator.OverrideController;
        Animator.SpecialAnim = Data.overrideAnimationClip;
        Animator.OverrideController = Data.Controller ?? previousController;
        PlaySteps(false);
    }

    public override void OnUpdate() { if (Data.lookAtPlayer) Enemy.RotateTo(HeroPosition); }

    protected override bool IsDone(FSMEntity next) => Enemy.Loop.GameTime >= until;

    public override void OnExit(FSMEntity? next)
    {
        Animator.SpecialAnim = null;
        Animator.OverrideController = previousController;
    }
}
