using Engine.World;

namespace Util;

/// <summary>A ring on the ground that drains while its owner's time runs, turns colour and pulses at the end, and then switches its object off.</summary>
public sealed class RadialProgressUpdater(GroundMark ring, float time) : Component
{
    float passedTime;

    public uint startColor { get; init; } = 0xFFC42E;
    public uint endColor { get; init; } = 0xFF3D8B;
    /// <summary>The share of the time by which it has the end colour.</summary>
    public float criticalPercentForColor { get; init; } = 0.7f;
    public float timeBeforeEndToAnimateScale { get; init; } = 1;
    /// <summary>Of one way of a pulse.</summary>
    public float animationDuration { get; init; } = 0.15f;
    public float endScale { get; init; } = 0.75f;
    public float endAlpha { get; init; } = 0.25f;

    protected override void OnEnable() => passedTime = 0;

    protected override void Update(float dt)
    {
        passedTime += dt;
        float share = passedTime / time, late = MathF.Max(0, passedTime - time + timeBeforeEndToAnimateScale);
        float pulse = 1 - MathF.Abs(late / animationDuration % 2 - 1);
        (ring.Fill, ring.Alpha) = (MathF.Max(0, 1 - share), float.Lerp(1, endAlpha, pulse));
        ring.Color = Skin.Mix(startColor, endColor, MathF.Min(1, share / criticalPercentForColor));
        ((Body)Node).Scale = new(float.Lerp(1, endScale, pulse));
        if (passedTime > time) Node.Active = false;
    }
}
