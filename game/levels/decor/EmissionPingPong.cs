/*
 * Moves the model's emission up and down along a triangle wave.
 */
namespace Levels;

/// <summary>Lets the glow of its object's shape swell and fade.</summary>
public sealed class EmissionPingPong : SceneBehaviour
{
    public float minEmission = 0.1f, maxEmission = 1, speed = 1;

    float time;

    protected override void Awake() => Body.Get<Model>()?.IsUnsteady = true;

    protected override void Update(float dt)
    {
        float range = maxEmission - minEmission;
        // A zero range would make the remainder below NaN.
        if (range <= 0) return;
        time = (time + dt * speed) % (2 * range);
        // With the defaults, time 0 gives 0.1, 0.9 gives 1 and 1.35 gives 0.55.
        Body.Get<Model>()?.Emission = minEmission + range - MathF.Abs(time - range);
    }
}
