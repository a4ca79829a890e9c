namespace Battle;

/// <summary>How a weapon looks in a hand and what its shots do to the eye. Creatures, which hold nothing, only say where their shots start.</summary>
public sealed class WeaponTemplate : Definition
{
    public string? shape;
    public string icon = "";
    /// <summary>The muzzle, relative to the grip. None: shots start at the owner.</summary>
    public Vector3? projectileStart;
    /// <summary>One of them is played at the muzzle with each attack.</summary>
    public string[] attackEffects = [];
    /// <summary>The clip of the shape that is played with each volley.</summary>
    public string? recoil;
    /// <summary>Of special and ultimate weapons.</summary>
    public UltimateWeaponVFXSettings? ultimateEffects;
}

/// <summary>How a projectile looks, flying and landing.</summary>
public sealed class ProjectileTemplate : Definition
{
    public required string shape;
    public float size = 1;
    public string? impact, impactSound;
    public TrailSettings? trail;
    public float lifeTime = 5;
    /// <summary>Above 0 it widens in flight.</summary>
    public float scaling;
}

/// <summary>How a grenade looks, flying and landing.</summary>
public sealed class BallisticBulletTemplate : Definition
{
    public required string shape;
    public float size = 1;
    public float maxLifeTime = 5;
    /// <summary>Drawn for a blast of one metre, and scaled to the real one.</summary>
    public string? impactVfx;
    public string? impactSound;
    /// <summary>The blast is marked on the ground while it flies.</summary>
    public bool landVfx;
    public TrailSettings? trail;
}

/// <summary>The streak behind something that flies. The colour is written as "FF9A1F".</summary>
public sealed record TrailSettings(string Color, float Width, float Seconds)
{
    public Engine.World.Trail Make() => new(Convert.ToUInt32(Color, 16), Width, Seconds);
}

/// <summary>How a spray or a beam looks and sounds for as long as it lasts.</summary>
public sealed class StreamTemplate : Definition
{
    /// <summary>Played at the muzzle again and again.</summary>
    public string? effect;
    /// <summary>Played as often where a beam ends.</summary>
    public string? endEffect;
    public float every = 0.04f;
    /// <summary>Of a beam: one metre long, along z.</summary>
    public string? shape;
    public string? sound;
    public float soundEvery = 0.3f;
}

/// <summary>What a special or ultimate weapon adds to each of its shots.</summary>
public sealed class UltimateWeaponVFXSettings
{
    public enum WeaponType { Special = 0, Ultimate = 1 }

    public string? vfx;
    public WeaponType weaponType;
    public ShakeSettings? shakeSettings;
    public bool forceDisableOnEnableVfx, shakeOnEnable;
}
