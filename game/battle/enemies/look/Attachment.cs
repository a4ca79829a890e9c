namespace Battle;

/// <summary>
/// Something that an enemy wears or leaves on the ground: a shape, a warning mark, an effect that repeats, or just a place.
/// </summary>
public sealed class AttachmentData
{
    public string name = "";
    public Vector3 at;
    public float scale = 1;
    [Names(Asset.Shape)] public string? shape;

    /// <summary>A ring on the ground, which fills in `fillTime` seconds. Its default colour is pink, which only dangers have.</summary>
    public float markRadius, fillTime;
    public uint markColor = 0xFF3D8B;
    public float markAlpha = 0.85f;

    /// <summary>Played when it is shown, and then every `effectPeriod` seconds if that is above 0.</summary>
    [Names(Asset.Effect)] public string? effect;
    public float effectPeriod;
}

/// <summary>Shows an AttachmentData, from the start each time it is switched on.</summary>
public sealed class Attachment : Body
{
    [Inject] readonly View view = null!;
    readonly AttachmentData data;
    readonly GroundMark? mark;
    float shownFor, filledFor, nextEffectAt;

    public Attachment(AttachmentData data)
    {
        this.data = data;
        Name = data.name;
        Position = data.at;
        Scale = new(data.scale);
        if (data.shape != null) Add(new Model(data.shape));
        if (data.markRadius > 0)
            mark = Add(new GroundMark(data.markColor, data.markRadius)
            {
                Alpha = data.markAlpha, OverFeet = data.fillTime > 0, Warns = data.markColor == MarkColors.Danger,
            });
    }

    /// <summary>
    /// The enemy whose attack the mark announces. While it is stunned on the ground the attack waits, and so does the mark.
    /// </summary>
    public Enemy? AttackingEnemy { get; set; }

    public static Attachment From(ObjectPool pool, AttachmentData data) => pool.Get(data, static d => new Attachment(d));

    protected override void OnEnable()
    {
        shownFor = 0;
        filledFor = 0;
        nextEffectAt = 0;
        mark?.Fill = 0;
    }

    protected override void Update(float dt)
    {
        shownFor += dt;
        if (AttackingEnemy is not { IsStunned: true, IsAirborne: false }) filledFor += dt;
        if (data.fillTime > 0) mark?.Fill = MathF.Min(1, filledFor / data.fillTime);
        if (data.effect == null || shownFor < nextEffectAt) return;
        view.Effects.Play(data.effect, WorldPosition, size: data.scale);
        nextEffectAt = data.effectPeriod > 0 ? shownFor + data.effectPeriod : float.MaxValue;
    }
}
