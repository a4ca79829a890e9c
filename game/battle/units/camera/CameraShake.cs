namespace Battle;

/// <summary>Jolts the camera a few times, ever less; its mover pulls it back. A single tremble is part of an effect instead.</summary>
public sealed class CameraShake : BodyPart
{
    [Inject] readonly Random random = null!;
    int shakesLeft;
    float timeSinceLastShake, strength;

    public float DelayBetweenShakes { get; init; } = 0.1f;
    public int ShakesCount { get; init; } = 3;
    /// <summary>Metres.</summary>
    public float ShakesStrength { get; init; } = 0.3f;
    public float StrengthDrop { get; init; } = 0.1f;

    public void StartShaking()
    {
        shakesLeft = ShakesCount;
        timeSinceLastShake = DelayBetweenShakes;
        strength = ShakesStrength;
    }

    protected override void Update(float dt)
    {
        if (shakesLeft <= 0 || (timeSinceLastShake += dt) < DelayBetweenShakes) return;
        Body.Position += new Vector3(random.Between(-strength, strength), 0, random.Between(-strength, strength));
        timeSinceLastShake = 0;
        shakesLeft--;
        strength -= StrengthDrop;
    }
}
