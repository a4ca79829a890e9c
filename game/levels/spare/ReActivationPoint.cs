namespace Levels;

/// <summary>An activation point whose effect lasts a while and is undone; after a cooldown it can be used again.</summary>
public sealed class ReActivationPoint : CountdownActivationPoint
{
    [Inject] readonly EnemiesContainer enemies = null!;

    public float activationDuration = 5, activationCooldown = 1;
    [InScene] public string[] goToActivateWhenCooldown = [], goToDeactivateWhenCooldown = [];
    public int? maxCountOfActivation = 10;
    /// <summary>Without one, that phase shows no countdown.</summary>
    public TimerText? activationDurationTimer, activationCooldownTimer;

    int activationCount;
    bool coolingDown;

    public ReActivationPoint() => disableSelfAfterActivation = false;

    protected override bool CanOpen => timeLeft <= 0;

    protected override void Activate()
    {
        base.Activate();
        activationCount++;
        timeLeft = activationDuration + activationCooldown;
        coolingDown = false;
    }

    protected override void Update(float dt)
    {
        base.Update(dt);
        if (timeLeft <= 0) return;
        if ((coolingDown ? activationCooldownTimer : activationDurationTimer) is { } timer)
            ShowCountdown(coolingDown ? timeLeft : timeLeft - activationCooldown, timer.colorTimer);
        else HideCountdown();
        timeLeft -= dt;
        if (!coolingDown && timeLeft <= activationCooldown) BeginCooldown();
        if (timeLeft > 0 || !Alive) return;
        ResetProgress();
        Switch(goToDeactivateWhenCooldown, goToActivateWhenCooldown);
        HideCountdown();
    }

    void BeginCooldown()
    {
        coolingDown = true;
        Switch(gameObjectsToDeactivate, gameObjectsToActivate);
        foreach (var enemy in FindEach<Enemy>(enemiesToActivate).Where(e => e.IsAlive))
        {
            enemy.Active = false;
            enemies.RemoveEnemy(enemy);         // hidden, it could not be beaten, and the stage would never end
        }
        if (activationCount >= maxCountOfActivation) Node.Destroy();
        else Switch(goToActivateWhenCooldown, goToDeactivateWhenCooldown);
    }
}

/// <summary>How a countdown looks.</summary>
public sealed class TimerText
{
    /// <summary>As RRGGBB.</summary>
    public uint colorTimer = 0xFFFFFF;
}
