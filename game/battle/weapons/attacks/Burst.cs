namespace Battle;

/// <summary>Counts the shots of a burst, and keeps those of one that was cut short for the next.</summary>
sealed class Burst(UnitParameters parameters, IBurstCharacteristic config)
{
    Countdown pause;
    int left;

    public AttackDirectionBehaviour? Aim { get; private set; }
    public bool IsRunning { get; private set; }
    public int Fired { get; private set; }
    public int RemainingShots { get; set; }
    public int ShotsPerBurst => parameters.GetShotsPerBurst(config);

    public void Begin(AttackDirectionBehaviour? aim)
    {
        Aim = aim;
        IsRunning = true;
        Fired = 0;
        left = RemainingShots > 0 ? RemainingShots : ShotsPerBurst;
        RemainingShots = 0;
        pause = default;
    }

    /// <summary>There is another shot, and something to aim it at.</summary>
    public bool TryAim() => left > 0 && (Fired == 0 || Aim?.TryAdvance() != false);

    public void CountShot()
    {
        left--;
        Fired++;
    }

    public void Pause() => pause.Add(parameters.GetInBurstDelay(config));
    public bool IsPauseOver(float dt) => pause.IsOver(dt);

    public void End()
    {
        if (IsRunning && left > 0 && left > ShotsPerBurst * parameters.GetBurstPercentOfShotsToReload(config)) RemainingShots = left;
        IsRunning = false;
    }
}
