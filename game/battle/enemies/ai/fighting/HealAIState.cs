/*
 * Makes an enemy stand still and heal one living unit within reach, tick by tick. CanEnter must
 * run first, because it picks the target that the selector then keeps. OnEnter resets the count
 * and shows the effect, OnUpdate heals, and the state is done when the ticks are used up or the
 * target has died.
 */
namespace Battle;

public sealed class HealAIStateData : FSMStateData
{
    public float healRadius = 1;
    /// <summary>Hit points a tick; with `Pct` a share of the target's maximum.</summary>
    public float healCount;
    public ModificatorType modificatorType;
    /// <summary>The target's own boosters change the amount.</summary>
    public bool scaleHealByTarget;
    public int tickCount = 10;
    public float tickDelay = 0.3f;
    public AttachmentData? activateEffectTemplate;
    public TargetPriority[] priorityOfTargets = [];
}

/// <summary>Heals one unit nearby in ticks. That unit is chosen when the state begins.</summary>
public sealed class HealAIState(Enemy enemy, HealAIStateData data) : BaseEnemyAIState<HealAIStateData>(enemy, data)
{
    readonly TargetSelector selector = new(enemy, data.priorityOfTargets, data.healRadius);
    Ref<Attachment> effect;
    int ticksLeft;
    float untilTick;

    public override bool CanEnter(FSMEntity previous) => selector.Select();

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Halt();
        ticksLeft = Data.tickCount;
        untilTick = Data.tickDelay;
        if (Data.activateEffectTemplate is not { } template) return;
        var shown = Enemy.Add(Attachment.From(Enemy.Pool, template));
        shown.Active = true;
        effect = shown;
    }

    public override void OnUpdate()
    {
        if (selector.Target is not { } target) return;
        Animator.KeepAttacking();
        Enemy.RotateTo(target.GetClosestHitPoint(Enemy.Position).Point.WorldPosition);
        // The first heal comes one full delay after entry. With 10 ticks of 0.3 seconds the state
        // lasts at least 3 seconds, and longer if the enemy is stunned, since Delta is then 0.
        if (ticksLeft < 1 || (untilTick -= Delta) > 0) return;
        bool isShare = Data.modificatorType == ModificatorType.Pct;
        double amount = MathF.Abs(Data.healCount);
        if (Data.scaleHealByTarget)
            target.Parameters.ParamsModifier.ProcessParam(
                isShare ? ParamType.HealthChangePctInstantCount : ParamType.HealthChangeInstantCount, ref amount);
        // A share of 0.1 on a maximum of 200 heals 20; otherwise the amount is used as it is.
        target.Health!.SetHeal(isShare ? target.Health.MaxValue * amount : amount);
        ticksLeft--;
        untilTick = Data.tickDelay;
    }

    protected override bool IsDone(FSMEntity next) => ticksLeft < 1 || selector.Target == null;

    /// <summary>
    /// Also runs when a trigger interrupts the healing, so the effect never outlives the state.
    /// </summary>
    public override void OnExit(FSMEntity? next) => effect.Get?.Release();
}
