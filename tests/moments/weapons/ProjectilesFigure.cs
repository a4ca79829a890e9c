/*
 * Measures the time and memory that shots take, by stepping the battle scene frame by frame. It
 * first takes the cost of a step with dummies and no shots, then keeps 300 projectiles in the air,
 * and last lets the hero fire each weapon in turn.
 */
namespace Moments;

/// <summary>What shots cost, in the real battle scene.</summary>
sealed class ProjectilesFigure : Figure
{
    const int Flying = 300;

    public override void Measure(string content) => new YardMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait(1);
        var settings = tester.Get<IGameSettingsProvider>();
        settings.DmgCounter = DmgCounterType.Off;
        var range = new FiringRange(game.Scenes.Scope);
        range.Hero.MainWeapon!.IsEnable = false;
        // About 4.5 quadrillion health, so that no dummy dies and changes the load while
        // measuring.
        tester.Do(() => range.SpawnDummies(FiringRange.DummyOf(health: long.MaxValue / 2048)));
        tester.Wait(1);
        // Taken with the dummies already standing, and subtracted below so that only the
        // projectiles' share is left.
        double idle = Cost(Step).Seconds;

        // All round: some end in dummies and walls, the others fly their distance.
        var hail = new RangeWeaponCharacteristic
        {
            projectilePrefab = tester.Get<DefinitionsProvider>().Get<ProjectileTemplate>("Bolt_Shot"),
            Damage = 1, ProjectileCount = 1, AccuracyAngle = 180, ProjectileSpeed = 1, AttackDistance = 7,
        };
        using (var attack = Weapon.CreatWeaponAttackBehaviour(
            range.Hero.Parameters, hail, range.Hero.HitPoint, range.Hero, range.Hero, "hail", isMain: true))
        {
            var all = new List<Projectile>();
            game.Loop.Do(() => { for (int i = 0; i < Flying * 2; i++) attack.AttackForward(); });
            // Gathered once, after 600 launches: `CountFlying` sees only these, and a projectile
            // made later would not be counted.
            all.AddRange(game.Scenes.Root.FindAll<Projectile>());
            // Replaces only what has ended: with 280 still active, 20 are launched. The delegate
            // is made once, outside the measured frames, so that it adds no bytes to them.
            Action topUp = () => { for (int i = CountFlying(all); i < Flying; i++) attack.AttackForward(); };
            var (seconds, bytes) = FrameCost(game, () => { game.Loop.Do(topUp); Step(); });
            Print($"{Flying} projectiles with their launches and hits",
                $"{(seconds - idle) * 1000:0.000} ms a fixed step, {bytes:0.#} bytes");
        }

        foreach (var weapon in tester.Get<DefinitionsProvider>().GetAllOf<Data.Inventory.WeaponDataConfig>())
        {
            tester.Do(() => range.Take(weapon));
            Print($"{weapon} on seven dummies",
                $"{Bytes(DmgCounterType.Off):0.#} bytes a frame, {Bytes(DmgCounterType.Numbers):0.#} with damage numbers");
        }

        double Bytes(DmgCounterType numbers)
        {
            settings.DmgCounter = numbers;
            return FrameCost(game, Step, times: 500).Bytes;
        }

        void Step() => game.Frame(MainLoop.Step);
    });

    static int CountFlying(List<Projectile> all)
    {
        int count = 0;
        // A plain loop over a list allocates nothing, which matters because this runs within the
        // measured frames.
        foreach (var projectile in all) if (projectile.Active) count++;
        return count;
    }
}
