namespace Levels;

/// <summary>One jolt when its object first appears.</summary>
public sealed class VibrationCreator : SceneBehaviour
{
    [Inject] readonly Haptics haptics = null!;

    public required EmphasisVibrationSettings emphasisVibrationSettings;

    protected override void Start() => haptics.PlayEmphasis(emphasisVibrationSettings);
}
