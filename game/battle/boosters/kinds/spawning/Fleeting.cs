namespace Battle;

/// <summary>For puddles and the like: its object spreads, lies there for a while, and shrinks back into its pool.</summary>
public sealed class Fleeting : SceneBehaviour
{
    const float SpreadSeconds = 0.2f, ShrinkSeconds = 0.3f;

    [Inject] readonly View view = null!;

    public float seconds = 3;
    /// <summary>The scale of its shape and its effect.</summary>
    public float size = 1;
    /// <summary>Played again each time that `every` seconds have passed.</summary>
    [Names(Asset.Effect)] public string? effect;
    public float every = 0.15f;

    float age, untilEffect;

    protected override void OnEnable()
    {
        age = 0;
        untilEffect = 0;
        Body.Scale = new(0.01f);
    }

    protected override void Update(float dt)
    {
        if ((age += dt) >= seconds) { Node.Release(); return; }
        float width = size * MathF.Max(0.01f, MathF.Min(1, MathF.Min(age / SpreadSeconds, (seconds - age) / ShrinkSeconds)));
        Body.Scale = new(width, 1, width);
        if (effect == null || (untilEffect -= dt) >= 0) return;
        untilEffect = every;
        view.Effects.Play(effect, Position, size: size);
    }
}
