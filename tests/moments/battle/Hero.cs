using System.Numerics;
using Battle;
using Data.Skins;
using Meta.Skins;

namespace Moments;

/// <summary>The hero is hit behind a shield, walks through loot, falls and gets up.</summary>
public class HeroInTheYardMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var (hero, all) = (tester.Get<Battle.Player>(), tester.Get<DefinitionsProvider>());
        tester.Do(() =>
        {
            hero.Health!.AddShields(0.4f, unDeletable: false);
            hero.SetActiveGreenArrow(true, tester.Game.Scenes.Root.Add(new Engine.World.Body { Position = hero.Position + new Vector3(-4, 0, -5) }));
            foreach (var drop in new[] { "Boss_Drop", "Strength8_Drop" })
                hero.Publish(new ResourceDropEvent(all.Get<DropData>(drop), hero.Position + new Vector3(1, 0, -5)));
        });
        tester.Wait(1.2f);
        Hit(130, ignoreShield: false);
        Hit(220, ignoreShield: true);
        tester.Wait(0.2f);
        tester.Snap("hit");
        tester.Game.Input.Move = new(1, -0.6f);
        tester.Wait(0.4f);
        tester.Game.Input.Move = default;
        tester.Snap("running");
        hero.Character.Animator.PlayDeathAnimation();
        tester.Wait(1);
        tester.Snap("fallen");
        tester.Do(() => hero.Revive(2, 1));
        tester.Wait(0.25f);

        void Hit(int damage, bool ignoreShield) => tester.Do(() =>
            hero.GetDamage(null, damage, 0, CriticalType.None, DamageType.Weapon, "moment", null, ignoreShield: ignoreShield, definitelyTakeDamageIfAlive: true));
    }
}

/// <summary>The same with Otto.</summary>
public sealed class OttoInTheYardMoment : HeroInTheYardMoment
{
    public override void Prepare(Scope account) => Choose(account);

    public static void Choose(Scope account)
    {
        var (skins, otto) = (account.Get<PlayerSkinsModule>(), account.Get<DefinitionsProvider>().Get<PlayerBaseData>("Otto_Hero"));
        skins.UnlockSkin(otto);
        skins.ChangeSkin(otto);
    }
}
