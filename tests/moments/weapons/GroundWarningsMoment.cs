/*
 * Sets up three armed dummies, a barrel and two puddles round the hero, then shows the dummies'
 * attack indicators for a picture. Everything is placed in one `tester.Do`, and the indicators
 * come on only after a wait.
 */
namespace Moments;

/// <summary>
/// What warns on the ground: a sector with a post in it, a beam's lane, a grenade's ring, a puddle that hurts and one that heals.
/// </summary>
public sealed class GroundWarningsMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var range = new FiringRange(tester.Game.Scenes.Scope);
        var root = tester.Game.Scenes.Root;
        range.Hero.MainWeapon!.IsEnable = false;
        Enemy[] foes = [];
        tester.Do(() =>
        {
            // The third has to stay the one that lobs: it alone is enabled later, by its index.
            foes =
            [
                range.SpawnDummy(-2, 9, FiringRange.DummyOf(
                    100, new SprayWeaponCharacteristic { sprayLength = 5, sprayAngle = 70, attackTickTime = 1 })),
                range.SpawnDummy(3.5f, 10,
                    FiringRange.DummyOf(100, new LaserWeaponCharacteristic { laserLength = 8, laserWidth = 1, attackTickTime = 1 })),
                range.SpawnDummy(0.8f, 11.5f, FiringRange.DummyOf(100, new BallisticWeaponCharacteristic
                {
                    bullet = new() { shape = "spit", size = 1.5f, landVfx = true }, aoeRadius = 1.6f, AttackDistance = 14, AttackDelay = 3,
                })),
            ];
            // At 6.3 ahead it is 2.7 metres nearer than the sprayer at 9, whose spray is 5 long.
            root.Add(new SceneObject { shape = "barrel", radius = 0.45f }.Create()).Position = range.PointAt(-1.9f, 6.3f);
            Area(-2.8f, 1.5f, new() { box = new(2.4f, 2, 1.6f) }, new() { damage = 30, canDamagePlayer = true });
            // Minus one ahead is a metre behind the hero.
            Area(2.8f, -1, new() { radius = 1.1f }, new() { heal = 30, canHealPlayer = true });
        });
        tester.Wait(1.2f);
        foreach (var foe in foes)
            tester.Do(() => foe.MainWeapon!.ActivateAttackIndicator(shouldAlwaysUpdate: true, shouldConsiderObstacles: true));
        foes[2].MainWeapon!.IsEnable = true;
        tester.Wait(0.8f);

        void Area(float right, float ahead, DamageArea area, DamageAreaHub hub)
        {
            // The body gets its place and both parts before it joins the scene, so it never stands
            // there half made.
            var body = new Body { Position = range.PointAt(right, ahead) };
            body.Add(area);
            body.Add(hub);
            root.Add(body);
        }
    }
}
