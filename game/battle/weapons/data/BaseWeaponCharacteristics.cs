using Newtonsoft.Json;

namespace Battle;

/// <summary>The kinds of attack.</summary>
public enum WeaponTypes { Kamikaze = 0, Ballistic = 1, BurstRanged = 2, Melee = 3, Ranged = 4, Spray = 5, Laser = 6, BurstSpray = 7 }

/// <summary>
/// Attack data: the class decides how a weapon attacks, the values how hard, far and often. These are the raw values; whatever a booster
/// can change is read through the owner's UnitParameters at the moment of use.
/// </summary>
public abstract class BaseWeaponCharacteristics : Definition
{
    public int Damage { get => damage; init => damage = value; }
    /// <summary>Seconds of reload after each attack.</summary>
    public float AttackDelay { get; init; }
    /// <summary>A hit lands only on a target this near to the owner; below 0 there is no limit.</summary>
    public float DamageDistance { get; init; } = -1;
    /// <summary>How far targets are looked for and projectiles fly.</summary>
    public float AttackDistance { get; init; }
    public int KnockBackForce { get; init; }
    /// <summary>In percent.</summary>
    public float CriticalHitChance { get; init; }
    public float CriticalHitMultiplier { get; init; } = 2;
    /// <summary>One is played when the attack winds up. Empty: the unit's own, but none for a hero's additional weapon.</summary>
    [Names(Asset.Sound)] public IReadOnlyList<string> AttackSounds { get; init; } = [];

    public bool aoe;
    public float aoeRadius;
    public int aoeDamage;

    /// <summary>Factor on the chances of all on-hit boosters; below 1 for weapons that hit very often.</summary>
    public float effectChanceModifier = 1;
    public BoosterChanceData? boosters;
    public int BasePower { get; init; } = 1;
    /// <summary>None: at the closest target.</summary>
    public AttackDirectionData? AttackDirectionData { get; init; }
    /// <summary>What booster filters and targeting points match against.</summary>
    public HashSet<string> WeaponTags { get; init; } = [];

    int damage;

    [JsonIgnore] public abstract WeaponTypes WeaponType { get; }

    /// <summary>Projectiles of one volley; ticks of a spray or a beam.</summary>
    public virtual int GetBaseProjectileCount(UnitParameters parameters) => 0;
    public virtual int GetProjectileCountWithBurst(UnitParameters parameters) => GetBaseProjectileCount(parameters);

    /// <summary>The same weapon, hitting so many times as hard.</summary>
    public BaseWeaponCharacteristics Stronger(float factor)
    {
        var copy = (BaseWeaponCharacteristics)MemberwiseClone();
        copy.damage = Scaled(damage);
        copy.aoeDamage = Scaled(aoeDamage);
        return copy;

        int Scaled(int value) => (int)MathF.Round(value * factor, MidpointRounding.AwayFromZero);
    }

    /// <summary>The main template and each variant are equally likely.</summary>
    protected static T PickAmong<T>(T main, IReadOnlyList<T> variants, Random random) =>
        variants.Count > 0 && random.Next(variants.Count + 1) is var drawn and > 0 ? variants[drawn - 1] : main;

    /// <summary>How often something ticks that lasts so long; 0 for what lasts until it is stopped.</summary>
    protected static int Ticks(float seconds, float tickTime) => seconds < 0 || tickTime <= 0 ? 0 : (int)MathF.Ceiling(seconds / tickTime);
}

/// <summary>Hits its target directly.</summary>
public sealed class MeleeWeaponCharacteristic : BaseWeaponCharacteristics
{
    public override WeaponTypes WeaponType => WeaponTypes.Melee;
}

/// <summary>Kills its own unit, whose death is an explosion with the area values.</summary>
public sealed class KamikazeWeaponCharacteristic : BaseWeaponCharacteristics
{
    public override WeaponTypes WeaponType => WeaponTypes.Kamikaze;
}

/// <summary>How units that are hit are thrown back.</summary>
public sealed class WeaponBallisticImpulseSettings : Definition
{
    public bool makeImpulseOnHit = true;
    public float throwHeight = 5, throwDistance = 5;
    /// <summary>How much of the throw is lost at the rim of the blast.</summary>
    public float distanceInfluenceFactor;
}

/// <summary>Attack data that fires several times for each reload.</summary>
public interface IBurstCharacteristic
{
    int ShotsPerBurst { get; }
    float InBurstDelay { get; }
    /// <summary>
    /// A burst that is cut short keeps its shots when more than this share of them is left. The share counts as at least 1, so none does.
    /// </summary>
    float PercentOfShotsToReload { get; }
}

/// <summary>For a member that names a tag of weapons. The content check reports a tag that no weapon has.</summary>
sealed class WeaponTagAttribute()
    : NamesMemberAttribute(typeof(BaseWeaponCharacteristics), nameof(BaseWeaponCharacteristics.WeaponTags), "weapon has the tag");
