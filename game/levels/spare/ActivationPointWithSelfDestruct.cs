/*
 * Counts down from `selfDestructTime` in `Update` and destroys its node at zero, after switching
 * the listed objects. Activation can take the same way out at once.
 */
namespace Levels;

/// <summary>An activation point that goes when nobody uses it in time.</summary>
public sealed class ActivationPointWithSelfDestruct : CountdownActivationPoint
{
    public SerializedTime selfDestructTime;
    public bool stopTimerWhenActiveProgress = true, destroyWhenActivated;
    /// <summary>As RRGGBB.</summary>
    public uint warningColor = 0xFF8E7A;
    public float warningTime = 10;
    [InScene] public string[] gameObjectsToActivateOnDestroy = [], gameObjectsToDeactivateOnDestroy = [];

    protected override void Start()
    {
        base.Start();
        timeLeft = selfDestructTime.Seconds;
    }

    protected override void Update(float dt)
    {
        base.Update(dt);
        // The time is not reduced in this branch, so the countdown pauses and later goes on from
        // where it stood.
        if (!Node.ActiveInTree || stopTimerWhenActiveProgress && IsActive) HideCountdown();
        else if ((timeLeft -= dt) <= 0) DestroySelf();
        else ShowCountdown(timeLeft, (int)timeLeft <= warningTime ? warningColor : null);
    }

    protected override void Activate()
    {
        base.Activate();
        if (destroyWhenActivated) DestroySelf();
    }

    void DestroySelf()
    {
        Switch(gameObjectsToActivateOnDestroy, gameObjectsToDeactivateOnDestroy);
        Node.Destroy();
    }
}
