namespace Battle;

/// <summary>How a weapon looks in a hand, and the effects of its shots. Enemies hold none, and only say where their shots start.</summary>
public sealed class WeaponTemplate : Definition
{
    [Names(Asset.Shape)] public string? shape;
    public float size = 1;
    [Names(Asset.Picture)] public string icon = "";
    /// <summary>
    /// Where shots start, relative to the grip. Best well behind the muzzle, so that no enemy can stand between that point and the hero.
    /// None: shots start at the owner.
    /// </summary>
    public Vector3? projectileStart;
    /// <summary>The muzzle as it is seen. None: where shots start.</summary>
    public Vector3? effectsTr;
    /// <summary>One of them is played at the muzzle with each attack, and with each further volley of a burst.</summary>
    [Names(Asset.Effect)] public string[] attackEffects = [];
    /// <summary>The clip of the shape that is played with each volley.</summary>
    public string? recoil;
    [Names(Asset.Clip)] public string? ClipName => shape == null || recoil == null ? null : $"{shape} {recoil}";
    /// <summary>For the further volleys of a burst; the first has the attack's own sound.</summary>
    [Names(Asset.Sound)] public string? volleySound;
    /// <summary>Only for special and ultimate weapons.</summary>
    public UltimateWeaponVFXSettings? ultimateEffects;
}

/// <summary>How a projectile looks, flying and landing.</summary>
public sealed class ProjectileTemplate : Definition
{
    [Names(Asset.Shape)] public required string shape;
    public float size = 1;
    [Names(Asset.Effect)] public string? impact;
    [Names(Asset.Sound)] public string? impactSound;
    /// <summary>In place of the impact: where it goes through somebody, and where it ends without having met anything.</summary>
    [Names(Asset.Effect)] public string? pierceImpact, fizzle;
    public TrailSettings? trail;
    public float lifeTime = 5;
    /// <summary>Above 0 it widens in flight.</summary>
    public float scaling;
}

/// <summary>How a grenade looks, flying and landing.</summary>
public sealed class BallisticBulletTemplate : Definition
{
    [Names(Asset.Shape)] public required string shape;
    public float size = 1;
    public float maxLifeTime = 5;
    /// <summary>Drawn for a blast of one metre, and scaled to the real one.</summary>
    [Names(Asset.Effect)] public string? impactVfx;
    [Names(Asset.Sound)] public string? impactSound;
    /// <summary>The blast is marked on the ground while it flies.</summary>
    public bool landVfx;
    public TrailSettings? trail;
}

/// <summary>The streak behind something that flies. The colour is written as "FF9A1F".</summary>
public sealed record TrailSettings(uint Color, float Width, float Seconds)
{
    public Engine.World.Trail Make() => new(Color, Width, Seconds);
}

/// <summary>How a spray or a beam looks and sounds for as long as it lasts.</summary>
public sealed class StreamTemplate : Definition
{
    /// <summary>Played at the muzzle again and again.</summary>
    [Names(Asset.Effect)] public string? effect;
    /// <summary>Played where a beam ends, as often as `effect`.</summary>
    [Names(Asset.Effect)] public string? endEffect;
    public float every = 0.04f;
    /// <summary>How far ahead of the attack's starting point it is first seen.</summary>
    public float start;
    /// <summary>The shape of a beam: one metre long, along z.</summary>
    [Names(Asset.Shape)] public string? shape;
    [Names(Asset.Sound)] public string? sound;
    public float soundEvery = 0.3f;
}
