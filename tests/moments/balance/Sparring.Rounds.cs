namespace Moments;

// What happens in a fight, in this order.
partial class Sparring
{
    static readonly EnemyTemplate weakling = FiringRange.DummyOf(health: 1),
        sturdy = FiringRange.DummyOf(health: 1_000_000_000, tag: EnemyTag.Tank);        // some cards are about heavy ones

    /// <summary>Two enemies bite and one spits. The hero does not shoot, and only uses his special weapon.</summary>
    void Endure(Fighter fighter)
    {
        Send("Snapper_Enemy", -0.5f, 1.8f);
        Send("Snapper_Enemy", 0.5f, 1.8f);
        Send("Backchat_Enemy", 0, -4);
        tester.Wait(1);
        bites = 0;
        Count("shield", Hero.Health!.ShieldsValue);
        double before = Hero.Health.CurrentValue;
        for (int second = 0; second < 10; second++)
        {
            if (second == 1) tester.Do(() => tester.Get<SpecialWeapons>().Use(WeaponType.Special));
            if (second == 2) Give(new InstantHealthChangePctBoosterData { instantCount = 0.01f });
            if (second % 2 == 0) foreach (var booster in fighter.RepeatedBoosters) Give(booster);
            tester.Wait(1);
            if (!Hero.IsWithSpecialWeapon) tester.HoldFire();
            CountSlow();
        }
        double lost = Math.Max(0, before - Hero.Health.CurrentValue) / Hero.Health.MaxValue;
        Count("endurance", 1 / (lost + 0.01));
        Count("safety", 1.0 / (bites + 1));
        SendAway();
        tester.Do(() => Hero.GetDamage(
            new(Hero.Health.ShieldsValue, OwnDamage, null) { DefinitelyTakeDamageIfAlive = true, ShouldIgnoreDamageReceiveIgnore = true }));

        void Send(string foe, float right, float ahead)
        {
            var all = tester.Get<DefinitionsProvider>();
            tester.Do(() => tester.Get<EnemyFactory>().Spawn(
                all.Get<EnemyTemplate>(foe), Range.PointAt(right, ahead), drop: new DropData(),
                stackedBoosters: [(all.Get<BoosterEffectData>("Breakfast_Boost"), 1_000_000)]));
        }
    }

    /// <summary>
    /// The hero shoots at the targets that `stand` puts up. Behind them a weak one is beaten every half second, for boosters that answer
    /// kills. His shield is gone by now.
    /// </summary>
    void Shoot(Fighter fighter, string at, Action stand)
    {
        tester.Do(stand);
        tester.Wait(0.5f);
        tester.HoldFire(false);
        double before = figures.GetValueOrDefault("damage");
        for (int halfSecond = 0; halfSecond < 14; halfSecond++)
        {
            if (halfSecond % 4 == 0) foreach (var booster in fighter.RepeatedBoosters) Give(booster);
            Enemy weak = null!;
            tester.Do(() => weak = Range.SpawnDummy(0, 8.6f, weakling));
            tester.Wait(0.5f);
            CountSlow();
            tester.Do(() => weak.GetDamage(new(1e6, OwnDamage, Hero.UnitDamageTag) { From = Hero }));
        }
        Count($"damage to {at}", figures["damage"] - before);
        tester.HoldFire();
        SendAway();
    }

    /// <summary>
    /// The hero runs in circles, and a crowd comes after him. A lent weapon is a gain by itself, so it helps unless it does much less
    /// damage.
    /// </summary>
    void FightCrowd()
    {
        Hero.Health!.CanIgnoreDamage = true;
        tester.HoldFire(false);
        for (int second = 0; second < 40; second++)
        {
            tester.Game.Input.Move = new(MathF.Cos(second), MathF.Sin(second));
            tester.KeepCrowd(6);
            tester.Wait(1);
        }
        tester.Game.Input.Move = default;
        figures.Remove("damage", out double damage);
        Count("damage to a crowd", damage);
        Count("change", Hero.EffectsHolder.Effects.Any(effect => effect is TempWeaponBooster) ? 1 : 0);
    }

    /// <summary>A short run, and some peace.</summary>
    void Rest()
    {
        var from = Hero.Position;
        tester.Game.Input.Move = -Vector2.UnitY;
        tester.Wait(0.5f);
        tester.Game.Input.Move = default;
        Count("speed", Vector3.Distance(from, Hero.Position));
        tester.Wait(5);
        Count("shield", Hero.Health!.ShieldsValue);
    }

    /// <summary>Shoots at somebody who stands a little out of reach.</summary>
    void ShootFar()
    {
        Enemy far = null!;
        tester.Do(() => far = Range.SpawnDummy(0, Hero.Parameters.MainWeaponCharacteristics!.AttackDistance * 1.1f + 0.6f, sturdy));
        tester.HoldFire(false);
        tester.Wait(2);
        Count("range", far.Health!.MaxValue - far.Health.CurrentValue);
    }

    /// <summary>The hero falls and gets up; the frames are counted until he can be hit again.</summary>
    void Fall()
    {
        tester.Get<BattleRunData>().freeRevives++;
        tester.Do(() => Hero.GetDamage(new(1e9, OwnDamage, null)
        {
            DefinitelyTakeDamageIfAlive = true, IgnoreShield = true, ShouldIgnoreDamageReceiveIgnore = true,
        }));
        tester.WaitUntil(() => Hero.IsAlive);
        int frames = 0;
        for (; Hero.IsInvulnerable && frames < 600; frames++) tester.Wait(1 / 60f);
        Count("peace after a fall", frames);
    }

    void SendAway() => tester.Do(() => Array.ForEach(Foes, foe => foe.AutoKill(silently: true)));
    void CountSlow() => Count("slow foes", Foes.Sum(foe => 1 - foe.EffectsHolder.Modified(ParamType.MoveSpeed, 1)));
}
