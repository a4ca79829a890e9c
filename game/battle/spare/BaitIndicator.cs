namespace Battle;

/// <summary>Wobbles a sign now and then, to catch the eye.</summary>
public sealed class BaitIndicator : SceneBehaviour
{
    /// <summary>The part that wobbles; without a name, the whole object.</summary>
    [InScene<Body>] public string? icon;
    /// <summary>Swings of one wobble.</summary>
    public int vibrato = 4;
    public float delay = 1, animDuration = 0.6f;
    /// <summary>Degrees.</summary>
    public float punch = 15;

    protected override async void Start()
    {
        var sign = Find<Body>(icon) ?? Body;
        var rest = sign.Rotation;
        Action<float> wobble = t => sign.Rotation = rest * Quaternion.CreateFromAxisAngle(
            Vector3.UnitZ, float.DegreesToRadians(punch) * MathF.Sin(t * MathF.Tau * vibrato) * (1 - t));
        while (true)
        {
            await this.Animate(animDuration, wobble);
            await Wait(delay);
        }
    }
}
