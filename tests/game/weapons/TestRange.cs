/*
 * Sets up a battle in which a test decides where targets stand and when the hero shoots. The
 * constructor swaps the hero's main weapon for a plain one; dummies, walls and bodies are then
 * placed relative to him, and Fire or Arm gives the weapon its characteristics. Results are read
 * from Impacts, from the projectiles in flight and from lost health. Whoever creates a range must
 * dispose it, which ends its game.
 */
using Moments;

namespace Tests.Game.Weapons;

/// <summary>
/// A hero who stands still and looks ahead, with a weapon at the height of the dummies' middles. Places are (right, ahead) of the hero.
/// </summary>
sealed class TestRange : IDisposable
{
    public static readonly ProjectileTemplate Shot = new() { shape = "bolt" };

    readonly TestGame game = new(new YardMoment());
    readonly FiringRange range;

    public TestRange()
    {
        // Has to come first, because Hero is read from the range.
        range = new(game.Host.Scenes.Scope);
        Hero.Enabled = false;
        // The old weapon goes before the new one is added, so that its shots cannot mix with those
        // under test.
        Hero.MainWeapon!.Dispose();
        Weapon = Hero.Add(new Weapon(new() { projectileStart = new(0, 0.75f, 0) }));
        // Impacts pile up over the whole test and are not cleared between attacks.
        Hero.UnitEventBus.Subscribe((in OnImpactMessage impact) => Impacts.Add(impact));
    }

    public Battle.Player Hero => range.Hero;
    public Weapon Weapon { get; }
    public Tester Tester => game.Tester;
    public List<OnImpactMessage> Impacts { get; } = [];
    /// <summary>
    /// A fresh list at each reading, without the projectiles that are no longer active.
    /// </summary>
    public Projectile[] Flying => [.. game.Host.Scenes.Root.FindAll<Projectile>().Where(projectile => projectile.Active)];

    public static double HealthLost(Unit unit) => unit.Health!.MaxValue - unit.Health.CurrentValue;
    public static double[] HealthLost(IEnumerable<Unit> units) => [.. units.Select(HealthLost)];

    public T Get<T>() where T : class => game.Get<T>();
    public void Wait(float seconds) => Tester.Wait(seconds);
    public Vector3 PointAt(float right, float ahead) => range.PointAt(right, ahead);

    public Enemy SpawnDummy(float right, float ahead, EnemyTemplate? template = null)
    {
        Enemy dummy = null!;
        Tester.Do(() => dummy = range.SpawnDummy(right, ahead, template));
        // Frames pass until the dummy is alive, and it may move in them. So its mover is stopped
        // first and its place set again afterwards.
        Tester.WaitUntil(() => dummy.IsAlive);
        dummy.Mover.Enabled = false;
        dummy.Position = PointAt(right, ahead);
        return dummy;
    }

    /// <summary>Pairs of right and ahead.</summary>
    public Enemy[] SpawnDummies(float[] places) => [.. places.Chunk(2).Select(place => SpawnDummy(place[0], place[1]))];

    /// <summary>
    /// The parts are added before the body joins the scene, so it enters complete.
    /// </summary>
    public Body Put(float right, float ahead, params Component[] parts)
    {
        var body = new Body { Position = PointAt(right, ahead) };
        foreach (var part in parts) body.Add(part);
        return game.Host.Scenes.Root.Add(body);
    }

    public Body Wall(float right, float ahead, float width = 1, params SceneBehaviour[] behaviours)
    {
        var wall = new SceneObject { box = new(width, 2, 0.4f), behaviours = behaviours }.Create();
        wall.Position = PointAt(right, ahead);
        return game.Host.Scenes.Root.Add(wall);
    }

    public void Boost(BoosterEffectData booster) => Tester.Do(() => Hero.AddEffect(booster));

    /// <summary>
    /// Leaves the weapon switched on, so it may go on attacking; Fire is the one that stops it.
    /// </summary>
    public void Arm(BaseWeaponCharacteristics config)
    {
        Weapon.Initialize(Hero.Parameters, config, Hero, null, null, "test");
        Weapon.IsEnable = true;
    }

    /// <summary>One attack, and so many seconds from its start.</summary>
    public void Fire(BaseWeaponCharacteristics config, float seconds = 1.5f)
    {
        // Counting from here lets Fire be called repeatedly: after 3 attacks it waits for the
        // fourth.
        int before = Weapon.AttackCount;
        // Subscribed before the weapon is armed, so that the first shot already switches it off.
        Weapon.OnShoot += Hold;
        Arm(config);
        Tester.WaitUntil(() => Weapon.AttackCount > before);
        Wait(seconds);
        // Otherwise a weapon armed later would still be stopped at its first shot.
        Weapon.OnShoot -= Hold;

        void Hold() => Weapon.IsEnable = false;
    }

    public void Dispose() => game.Dispose();
}
