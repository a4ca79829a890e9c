using Battle;

namespace Moments;

/// <summary>What shots cost, in the real battle scene.</summary>
sealed class ProjectilesFigure : Figure
{
    const int Flying = 300;

    public override void Measure(string content) => new YardMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait(1);
        tester.Get<Meta.Settings.IGameSettingsProvider>().DmgCounter = Meta.Settings.DmgCounterType.Off;        // each new number is a new text
        var range = new FiringRange(game.Scenes.Scope);
        range.Hero.MainWeapon!.IsEnable = false;
        tester.Do(() => range.StandAll(FiringRange.DummyOf(health: long.MaxValue / 2048)));
        tester.Wait(1);
        double idle = Cost(Step).Seconds;

        // All round: some end in dummies and walls, the others fly their distance.
        var hail = new RangeWeaponCharacteristic
        {
            projectilePrefab = tester.Get<DefinitionsProvider>().Get<ProjectileTemplate>("Bolt_Shot"),
            Damage = 1, ProjectileCount = 1, AccuracyAngle = 180, ProjectileSpeed = 1, AttackDistance = 7,
        };
        using (var attack = Weapon.CreatWeaponAttackBehaviour(range.Hero.Parameters, hail, range.Hero.HitPoint, range.Hero, range.Hero, "hail", isMain: true))
        {
            var all = new List<Projectile>();
            game.Loop.Do(() => { for (int i = 0; i < Flying * 2; i++) attack.AttackForward(); });
            all.AddRange(game.Scenes.Root.FindAll<Projectile>());
            Action topUp = () => { for (int i = CountFlying(all); i < Flying; i++) attack.AttackForward(); };
            var (seconds, bytes) = Cost(() => { game.Loop.Do(topUp); Step(); });
            Print($"{Flying} projectiles with their launches and hits", $"{(seconds - idle) * 1000:0.000} ms a fixed step, {bytes} bytes");
        }

        foreach (var weapon in tester.Get<DefinitionsProvider>().GetAllOf<Data.Inventory.WeaponDataConfig>())
        {
            tester.Do(() => range.Take(weapon));
            Print($"{weapon} on seven dummies", $"{Cost(Step, times: 500).Bytes} bytes a frame");
        }

        void Step() => game.Frame(MainLoop.Step);
    });

    static int CountFlying(List<Projectile> all)
    {
        int count = 0;
        foreach (var projectile in all) if (projectile.Active) count++;
        return count;
    }
}
