namespace Levels;

/// <summary>
/// A clock on the ground that runs down, turns colour and pulses at the end, and then switches its object off. On an enemy, his death
/// switches it off, too.
/// </summary>
public sealed class RadialProgressUpdater : SceneBehaviour
{
    public float time = 1, radius = 1;
    public uint startColor = 0xFFC42E, endColor = 0xFF3D8B;
    /// <summary>The share of the time by which it has the end colour.</summary>
    public float criticalPercentForColor = 0.7f;
    public float timeBeforeEndToAnimateScale = 1;
    public bool animateColor = true, animateScale = true;
    /// <summary>Seconds for one half of a pulse.</summary>
    public float animationDuration = 0.15f;
    public float endScale = 0.75f, endAlpha = 0.25f;

    RadialFIllProgressRenderer ring = null!;
    float passedTime;

    protected override void Awake()
    {
        ring = Node.Add(new RadialFIllProgressRenderer(startColor, radius));
        Listen<EnemyKilledEvent>(OnKilled);
    }

    protected override void OnEnable()
    {
        passedTime = 0;
        Show();
    }

    protected override void Update(float dt)
    {
        passedTime += dt;
        if (passedTime > time) Node.Active = false;
        else Show();
    }

    void OnKilled(EnemyKilledEvent killed)
    {
        if (killed.EnemyUnit == Node.FindUp<Enemy>()) Node.Active = false;
    }

    void Show()
    {
        float share = passedTime / time, pulsingTime = MathF.Max(0, passedTime - time + timeBeforeEndToAnimateScale);
        float pulse = 1 - MathF.Abs(pulsingTime / animationDuration % 2 - 1);
        ring.Setup(1 - share);
        ring.Color = Skin.Mix(startColor, endColor, MathF.Min(1, share / criticalPercentForColor));
        if (animateColor) ring.Alpha = float.Lerp(1, endAlpha, pulse);
        if (animateScale) Body.Scale = new(float.Lerp(1, endScale, pulse));
    }
}
