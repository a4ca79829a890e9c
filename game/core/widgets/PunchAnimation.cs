namespace Util;

/// <summary>The tween Punch for what is punched all through a fight: it allocates nothing.</summary>
public sealed class PunchAnimation(float strength = 0.18f, float seconds = 0.35f) : Component
{
    float done = 1;

    public void Play() => done = 0;

    protected override void Update(float dt)
    {
        if (done >= 1) return;
        done = MathF.Min(1, done + Loop.RealDelta / seconds);
        ((Element)Node).Scale = new(1 + strength * MathF.Sin(done * MathF.Tau) * (1 - done));
    }
}
