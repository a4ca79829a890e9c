namespace Util;

/// <summary>The tween Punch for what is punched all through a fight: it allocates nothing.</summary>
public sealed class PunchAnimation(float strength = 0.18f, float seconds = 0.35f) : Component
{
    float progress = 1;

    public void Play() => progress = 0;

    protected override void Update(float dt)
    {
        if (progress >= 1) return;
        progress = MathF.Min(1, progress + Loop.RealDelta / seconds);
        ((Element)Node).Scale = new(1 + strength * MathF.Sin(progress * MathF.Tau) * (1 - progress));
    }
}
