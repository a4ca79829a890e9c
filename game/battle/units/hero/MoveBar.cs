namespace Battle;

/// <summary>Fills while the hero runs. Once full it grants boosters, which last until it has drained.</summary>
public sealed class MoveBar(MoveBarData data, bool isLocked, Action onMaxReached)
{
    public bool IsLocked => isLocked;
    /// <summary>0 to 1.</summary>
    public float Value { get; set; }
    public bool MaxReached { get; private set; }

    public void Step(bool moves, float dt)
    {
        if (isLocked) return;
        if (!MaxReached)
        {
            Value = Math.Clamp(Value + (moves ? data.FillSpeed : -data.ClearSpeed) * dt, 0, 1);
            if (Value < 1) return;
            MaxReached = true;
            onMaxReached();
        }
        Value = Math.Clamp(Value - data.ClearSpeedWhenMaxReached * dt, 0, 1);
        MaxReached = Value > 0;
    }
}
