namespace Battle;

public delegate void ShieldsChanged(double current, double max, double changed, bool firstTime);

// One shield is in place at a time. An undeletable one waits below a deletable one, and comes back with the points it had.
partial class Health
{
    double shieldsMaxValue;
    float shieldsPercent;
    float? unDeletableShields;
    double? unDeletableLastValue;
    bool currentUnDeletable;

    /// <summary>With its points and its capacity.</summary>
    public event Action<double, double>? OnShieldsAdded;
    public event ShieldsChanged? OnShieldsChanged;
    public event Action? OnShieldsRemoved;

    public double ShieldsValue { get; private set; }

    /// <summary>A share of the most hit points; when it moves, the shield's points keep their share.</summary>
    public double ShieldsMaxValue
    {
        get
        {
            double capacity = Math.Truncate(MaxValue * shieldsPercent + 1e-4);        // 0.12f is a hair less than 0.12
            if (capacity != shieldsMaxValue) ShieldsValue = shieldsMaxValue == 0 ? 0 : ShieldsValue * (capacity / shieldsMaxValue);
            return shieldsMaxValue = capacity;
        }
    }

    public void AddShields(float percentValue, bool unDeletable)
    {
        shieldsPercent = percentValue;
        if (unDeletable) unDeletableShields = percentValue;
        else if (currentUnDeletable) unDeletableLastValue = ShieldsValue;
        double capacity = ShieldsMaxValue;
        ShieldsValue = unDeletable ? unDeletableLastValue ?? capacity : capacity;
        currentUnDeletable = unDeletable;
        OnShieldsAdded?.Invoke(ShieldsValue, capacity);
        OnShieldsChanged?.Invoke(ShieldsValue, capacity, capacity, true);
    }

    public void RemoveShields(bool withUnDeletable)
    {
        ShieldsValue = 0;
        shieldsPercent = 0;
        OnShieldsRemoved?.Invoke();
        if (withUnDeletable)
        {
            unDeletableShields = null;
            unDeletableLastValue = null;
            currentUnDeletable = false;
        }
        else if (unDeletableShields is { } percent) AddShields(percent, true);
    }

    public void RestoreShields(double restorePercent, bool isInstantRestoreOrFirstTime)
    {
        double capacity = ShieldsMaxValue;
        if (capacity <= 0) return;
        double restored = ShieldsValue >= capacity ? 0 : capacity * restorePercent;
        if (restored != 0) ShieldsValue = Math.Clamp(ShieldsValue + restored, 0, capacity);
        OnShieldsChanged?.Invoke(ShieldsValue, capacity, restored, isInstantRestoreOrFirstTime);
    }

    /// <summary>Returns what gets through.</summary>
    double Absorb(double damage)
    {
        double left = ShieldsValue - damage;
        ShieldsValue = Math.Max(0, left);
        double capacity = ShieldsMaxValue;
        OnShieldsChanged?.Invoke(ShieldsValue, capacity, -damage, false);
        return left > 0 ? 0 : Math.Truncate(-left);
    }
}
