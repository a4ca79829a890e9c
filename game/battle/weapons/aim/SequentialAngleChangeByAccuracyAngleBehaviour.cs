/*
 * Turns swept degrees into an angle that runs back and forth across the aim, moved on by FixedTick
 * and, if the data asks, restarted by TryResetAngle.
 */
namespace Battle;

/// <summary>Sweeps to and fro within a weapon's accuracy angle.</summary>
public sealed class SequentialAngleChangeByAccuracyAngleBehaviour(
    SequentialAngleChangeByAccuracyAngleData data, UnitParameters parameters, RangeWeaponCharacteristic config)
{
    float swept;

    /// <summary>Degrees off the aim.</summary>
    public float AttackAngle { get; private set; }

    public void FixedTick(float dt) => SweepTo(swept + data.rotationSpeed * dt);

    public bool TryResetAngle()
    {
        // StartAngle counts swept degrees, so 0 starts at the negative edge, not on the aim.
        if (data.ShouldAlwaysStartFromStartAngle) SweepTo(data.StartAngle);
        return data.ShouldAlwaysStartFromStartAngle;
    }

    void SweepTo(float angle)
    {
        swept = angle;
        float accuracy = (float)parameters.GetAccuracyAngle(config);
        // With accuracy 30 a round is 120: swept 0, 30, 60, 90 give -30, 0, 30, 0. The added round
        // keeps negative sweeps in range.
        float phase = accuracy > 0 ? (angle % (4 * accuracy) + 4 * accuracy) % (4 * accuracy) : accuracy;
        AttackAngle = phase > 2 * accuracy ? 3 * accuracy - phase : phase - accuracy;
    }
}
