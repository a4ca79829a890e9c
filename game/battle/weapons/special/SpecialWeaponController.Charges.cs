namespace Battle;

// How its charges come back: with time, with kills, or with what is collected.
partial class SpecialWeaponController
{
    readonly int reloadCountAtOneTime;
    double reloadValue, counter;            // seconds, kills or pieces: how many a refill takes, and how many there are

    public int CurrentCharges { get; private set; }
    public int MaxCharges { get; }
    public bool IsMaxCharges => CurrentCharges >= MaxCharges;

    /// <summary>0 to 1.</summary>
    public float NormalizedProgressToNextCharge =>
        Config.reloadType == ReloadType.NoReload || reloadValue <= 0 ? 0 : (float)Math.Min(1, counter / reloadValue);

    public void IncrementCurrentCharges() => AddUpToMax(reloadCountAtOneTime);

    /// <summary>Also starts the next refill afresh.</summary>
    public void Reload(int chargesCount, bool allowExtraCharges)
    {
        if (allowExtraCharges) CurrentCharges += chargesCount;
        else AddUpToMax(chargesCount);
        counter = 0;
    }

    public void ReloadOverTime(float seconds) => AddReloadProgress(ReloadType.Time, seconds);

    public void Handle(EnemyKilledEvent killed)
    {
        if (!killed.Silently) AddReloadProgress(ReloadType.Kill, 1);
    }

    public void Handle(GameResourceCountChanged changed)
    {
        if (changed.Resource == Config.reloadResourceToCollect?.Res) AddReloadProgress(ReloadType.ResCollect, changed.Diff);
    }

    /// <summary>What goes beyond one refill is lost.</summary>
    void AddReloadProgress(ReloadType type, double amount)
    {
        if (type != Config.reloadType || IsMaxCharges || amount <= 0 || (counter += amount) < reloadValue) return;
        counter = 0;
        IncrementCurrentCharges();
    }

    void AddUpToMax(int count)
    {
        if (!IsMaxCharges) CurrentCharges = Math.Min(CurrentCharges + count, MaxCharges);
    }
}
