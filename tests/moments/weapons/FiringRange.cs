namespace Moments;

/// <summary>Dummies in the yard, and the means to give the hero any weapon.</summary>
public sealed class FiringRange(Scope scene)
{
    public static readonly EnemyTemplate Dummy = DummyOf(health: 1_000_000_000);

    /// <summary>A row for what pierces, a huddle for blasts, and one on each flank.</summary>
    static readonly (float Right, float Ahead)[] places =
        [(0, 3.6f), (0.1f, 5.2f), (-0.1f, 6.8f), (-1.4f, 4.2f), (1.5f, 4.1f), (-3.2f, 6), (3.2f, 6.4f)];

    public Battle.Player Hero { get; } = scene.Get<Battle.Player>();

    public static EnemyTemplate DummyOf(
        long health, BaseWeaponCharacteristics? weapon = null, Fraction side = Fraction.Enemy, bool canBeThrown = false,
        EnemyTag tag = EnemyTag.Regular) => new()
        {
            shape = "practice_dummy",
            weaponData = weapon,
            burnDelay = 0,
            burnTime = 0,
            animator = new() { spawnKey = null, moveAnimationKey = null, deadAnimationKey = null },
            sounds = new() { hitSoundNames = ["FoeHit_Snd"] },
            enemyData = new()
            {
                Tag = tag, Fraction = side, MaxHealth = health, EnableDrop = false,
                BallisticsSettings = canBeThrown ? new() { impulseModifier = 1, dropSpeed = 2 } : null,
            },
        };

    /// <summary>So many metres to the right of the hero, and ahead.</summary>
    public Vector3 PointAt(float right, float ahead) => Hero.Position + new Vector3(right, 0, -ahead);

    public Enemy SpawnDummy(float right, float ahead, EnemyTemplate? template = null) =>
        scene.Get<EnemyFactory>().Spawn(template ?? Dummy, PointAt(right, ahead), shouldBeIgnored: true);

    public Enemy[] SpawnDummies(EnemyTemplate? template = null) =>
        [.. places.Select(place => SpawnDummy(place.Right, place.Ahead, template))];

    /// <summary>A main weapon is taken in hand; a special or ultimate one is charged and used.</summary>
    public void Take(WeaponDataConfigBase weapon, Grade grade = Grade.Common)
    {
        var item = weapon.ToUnStackableInventoryData(grade);
        var type = weapon.EquipType.GetWeaponType();
        if (weapon is not SpecialWeaponConfig special) { Hero.Hands.Claim(item, type); return; }
        var run = scene.Get<BattleRunData>();
        if (Hero.IsWithSpecialWeapon) return;
        run.RemoveController(type, hardDelete: true);
        run.GetOrCreateController(type, Hero, special, item).Reload(special.chargesCount, allowExtraCharges: false);
        scene.Get<SpecialWeapons>().Use(type);
    }

    public void Take(string weaponId) => Take(scene.Get<DefinitionsProvider>().Get<WeaponDataConfigBase>(weaponId));
}
