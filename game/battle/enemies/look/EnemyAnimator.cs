/*
 * Runs two kinds of clip: a motion, chosen anew in each Update from flags and real speed, and
 * single clips started through Play. Callers that await a clip get the task of a ClipWait, which
 * ends at the clip's event, at a deadline, or early through death, Reset or, for attacks, a stun.
 * The model reports its events to OnClipEvent, which ends the waits first and then plays the
 * matching cue. After death Play starts nothing more until Reset.
 */
namespace Battle;

/// <summary>
/// Plays an enemy's clips. Its feet follow the speed at which it really moves, so they slide neither in a crowd nor when it is slowed.
/// </summary>
public class EnemyAnimator : Component, IUnitAnimator
{
    const float AnimDeadline = 3, MinStepSpeed = 0.25f, CoastingSpeed = 0.8f;

    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    readonly Enemy enemy;
    readonly Model model;
    readonly EnemyAnimatorData data;
    /// <summary>
    /// Spawn and generic clips share the last one, so starting either replaces the wait for the
    /// other.
    /// </summary>
    readonly ClipWait attack, awbAttack, generic;
    bool moving, walking, falling, dead, specialLoops;
    double attackEnds;

    public EnemyAnimator(Enemy enemy, Model model, EnemyAnimatorData data)
    {
        (this.enemy, this.model, this.data) = (enemy, model, data);
        attack = new(this);
        awbAttack = new(this);
        generic = new(this);
        model.ClipEvent += OnClipEvent;
    }

    public event Action? OnDeathAnimationEventInvoked;

    public float AttackSpeed { get; set; } = 1;
    public float MoveSpeed { get; set; } = 1;
    public IReadOnlyDictionary<string, string>? OverrideController { get; set; }
    public bool HasAttackAnimation => data.attackAnimationKey != null;

    public string? SpecialAnim
    {
        get;
        set
        {
            // A loop is taken up by Update and not started by Play, so only a single clip has to
            // be stopped here.
            if (field != null && !specialLoops) model.Stop(field);
            field = value;
            specialLoops = value != null && model.Loops(value);
            if (!specialLoops) Play(value);
        }
    }

    /// <summary>Seconds after which an attack lands without an event; null waits for the event.</summary>
    protected virtual float? AttackTime => null;

    public ValueTask PlayAttackAnimation()
    {
        Begin(attack, data.attackAnimationKey, AttackSpeed);
        // Replaces the wait for the event: an attack time of 0.6 seconds at AttackSpeed 2 lands
        // after 0.3. When dead it must not, or the caller would wait for a clip that never
        // started.
        if (AttackTime is { } seconds && !dead) attack.Begin(null, seconds / AttackSpeed);
        return attack.Task();
    }

    public void KeepAttacking()
    {
        // Play returns 0 when nothing starts, so a hidden body tries again at the next call.
        if (Loop.GameTime >= attackEnds) attackEnds = Loop.GameTime + Play(data.attackAnimationKey, AttackSpeed);
    }

    public ValueTask PlayAWBAttackAnimation() => Begin(awbAttack, data.awbAttackKey).Task();
    public ValueTask PlaySpawnAnimation() => Begin(generic, data.spawnKey).Task();
    public void PlayGenericAnimation(string key) => Begin(generic, key);
    public bool IsPlaying(string key) => generic.IsPending && generic.Event == Clip(key);

    public void PlayHitAnimation() => Play(data.hitAnimationKey);
    public void PlayMoveAnimation(bool isMoved) => moving = isMoved;
    public void PlayWalkAnimation(bool play) => walking = play;
    public void PlayPreJumpAnimation() => Play(data.onPreJumpKey);
    public void PlayFallingAnimation(bool isFalling) => falling = isFalling;
    public void PlayLandingAnimation() => Play(data.onEndJUmpKey);

    public void PlayDeathAnimation()
    {
        if (dead) return;
        CancelAttack(attack, data.attackAnimationKey);
        Play(data.deadAnimationKey);
        // Set only after the death clip has started, because Play refuses everything once this is
        // true.
        dead = true;
        EndWaits();
    }

    public void Reset()
    {
        moving = false;
        walking = false;
        falling = false;
        dead = false;
        AttackSpeed = 1;
        MoveSpeed = 1;
        SpecialAnim = null;
        OverrideController = null;
        EndWaits();
    }

    protected override void Update(float dt)
    {
        if ((attack.IsPending || awbAttack.IsPending) && enemy.IsStunned)
        {
            // Whoever awaits the attack goes on as if its event had come; the task does not tell
            // the difference.
            CancelAttack(attack, data.attackAnimationKey);
            CancelAttack(awbAttack, data.awbAttackKey);
        }
        float speed = dead ? 0 : enemy.Mover.Velocity.Length();
        // Below 0.25 m/s the feet rest. Above 0.8 they step even if no flag is set; in between,
        // only a flag makes them step.
        var stepClip = speed < MinStepSpeed ? null : walking
            ? data.walkKey ?? data.moveAnimationKey : moving || speed > CoastingSpeed ? data.moveAnimationKey : null;
        // Falling goes before a special loop, that before steps, and idle is left for the rest.
        var motion = falling && data.isJumpingKey != null ? data.isJumpingKey : specialLoops ? SpecialAnim! : stepClip ?? data.idleKey;
        model.Motion = Clip(motion);
        // Moving more than about 127 degrees away from where it faces counts as going backwards.
        bool goesBack = Vector3.Dot(enemy.Mover.Velocity, enemy.Forward) < -0.6f * speed;
        // With pace 4 and MoveSpeed 1, a real 2 m/s plays the step clip at 0.5, or at -0.5 when it
        // goes backwards.
        model.Speed = motion != stepClip ? 1 : MoveSpeed * (data.pace > 0 ? speed / data.pace : 1) * (goesBack ? -1 : 1);
    }

    /// <summary>A clip that is started while the body is hidden would still be there when it next shows.</summary>
    bool IsShown => model.Enabled && model.Node.ActiveInTree;

    string Clip(string key) => OverrideController?.GetValueOrDefault(key) ?? key;

    /// <summary>
    /// Gives the seconds that the clip takes, or 0 if none was started, so that a wait for it is
    /// over at once.
    /// </summary>
    float Play(string? key, float speed = 1) => key == null || dead || !IsShown ? 0 : model.Play(Clip(key), speed);

    ClipWait Begin(ClipWait wait, string? key, float speed = 1)
    {
        // Waits for the name of the clip that is really played, after any override. A clip of 5
        // seconds whose event never comes is given up after 3.
        wait.Begin(key == null ? null : Clip(key), MathF.Min(AnimDeadline, Play(key, speed)));
        return wait;
    }

    /// <summary>Breaks off an attack and its clip, so that arms that were lifted for it sink again.</summary>
    void CancelAttack(ClipWait wait, string? key)
    {
        if (key != null) model.Stop(Clip(key));
        wait.End();
    }

    void EndWaits()
    {
        attack.End();
        awbAttack.End();
        generic.End();
    }

    void OnClipEvent(string what)
    {
        attack.OnClipEvent(what);
        awbAttack.OnClipEvent(what);
        generic.OnClipEvent(what);
        if (what == data.deadAnimationKey) OnDeathAnimationEventInvoked?.Invoke();
        if (!data.cues.TryGetValue(what, out var cue)) return;
        var place = Vector3.Transform(cue.at, enemy.ToWorld);
        if (cue.effect != null) view.Effects.Play(cue.effect, place, size: cue.size);
        if (cue.sound != null) sounds.Play(cue.sound, place);
    }
}

/// <summary>An animator whose attack takes a fixed time.</summary>
public sealed class InstancedEnemyAnimator(Enemy enemy, Model model, InstancedEnemyAnimatorData data) : EnemyAnimator(enemy, model, data)
{
    readonly float attackTime = data.attackTime;

    protected override float? AttackTime => attackTime;
}
