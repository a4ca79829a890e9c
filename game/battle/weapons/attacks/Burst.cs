namespace Battle;

/// <summary>
/// Counts the shots of a burst. Those left when it is cut short go to the next burst, if PercentOfShotsToReload allows that.
/// </summary>
sealed class Burst(UnitParameters parameters, IBurstCharacteristic config)
{
    Countdown pause;
    int shotsLeft;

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
        shotsLeft = RemainingShots > 0 ? RemainingShots : ShotsPerBurst;
        RemainingShots = 0;
        pause = default;
    }

    /// <summary>There is another shot, and something to aim it at.</summary>
    public bool TryAim() => shotsLeft > 0 && (Fired == 0 || Aim?.TryAdvance() != false);

    public void CountShot()
    {
        shotsLeft--;
        Fired++;
    }

    public void Pause() => pause.Add(parameters.GetInBurstDelay(config));
    public bool IsPauseOver(float dt) => pause.IsOver(dt);

    public void End()
    {
        if (IsRunning && shotsLeft > 0 && shotsLeft > ShotsPerBurst * parameters.GetBurstPercentOfShotsToReload(config))
            RemainingShots = shotsLeft;
        IsRunning = false;
    }
}
