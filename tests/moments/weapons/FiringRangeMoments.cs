/*
 * Puts weapons, ground warnings and held models on show in the yard and the hub, so that they can
 * be looked at in pictures. Each moment overrides `Play`, in which a `Tester` waits, taps and
 * calls into the running game. FiringRangeMoment brings a scene of its own, whose healing loop
 * goes on beside the script, while WeaponMoment and GroundWarningsMoment make a FiringRange from
 * the scope of the running scene. Both disable the hero's weapon before the dummies are set up, so
 * that its shots do not disturb what is shown.
 */
using Battle;
using Engine.World;
using Levels;
using UI;

namespace Moments;

/// <summary>The yard with dummies that mend themselves, and the range's own window in place of the HUD.</summary>
sealed class FiringRangeScene : BattleScene
{
    /// <summary>
    /// Gives control back at its first await, so the window, the dummies and the healing come only
    /// in later frames, and a script has to wait before it looks for them.
    /// </summary>
    protected override async void Build(Node root)
    {
        base.Build(root);
        await root.NextFrame();
        var windows = root.Scope.Get<UiWindowsManager>();
        windows.Hide<UI.Battles.HudScreen>();
        windows.Show<FiringRangeWindow>();
        var dummies = new FiringRange(root.Scope).StandAll(FiringRange.DummyOf(health: 20_000, canBeThrown: true));
        while (true)
        {
            // Twice a second a dummy with less than 10,000 of its 20,000 is filled up; one at
            // exactly 10,000 is left as it is. The dead are passed over, so a dummy that loses all
            // it has between two looks stays dead.
            await root.Wait(0.5f);
            foreach (var dummy in dummies)
                if (dummy is { IsAlive: true, Health: { } health } && health.CurrentValue < health.MaxValue / 2) health.ResetToMax();
        }
    }
}

/// <summary>Any weapon at any grade with any cards, on dummies that show what they take. Keys steer.</summary>
public sealed class FiringRangeMoment : YardMoment
{
    public override Scene First => new FiringRangeScene();

    public override void Play(Tester tester)
    {
        tester.Wait(1.5f);
        // FiringRangeWindow names its cells after the ids of weapons and cards, so the script
        // finds them wherever they lie on the screen.
        tester.Tap(tester.Find<Cell>(cell => cell.Name == "TwinStapler_Wpn"));
        tester.Tap("Cards");
        // These cells lie in a drawer that begins hidden, so the tap on "Cards" has to come first;
        // the same button closes it after the picture.
        foreach (var card in new[] { "3_TwoForOne_QB", "6_Bouncy_QB" }) tester.Tap(tester.Find<Cell>(cell => cell.Name == card));
        tester.Snap("cards");
        tester.Tap("Cards");
        tester.Wait(2.2f);
    }
}

/// <summary>A series of frames of one weapon, from its first shot on.</summary>
public abstract class WeaponMoment(string weaponId, params float[] waits) : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var range = new FiringRange(tester.Game.Scenes.Scope);
        Enemy[] dummies = [];
        // Otherwise the weapon that the hero starts with could hurt the dummies during the wait,
        // and the check at the end would pass without a hit from the one under test.
        range.Hero.MainWeapon!.IsEnable = false;
        tester.Do(() => dummies = range.StandAll(FiringRange.DummyOf(health: 5000, canBeThrown: true)));
        tester.Wait(1.2f);
        tester.Do(() => range.Take(weaponId));
        // The property is read anew at each look, so this sees the weapon that is in hand after
        // `Take`. The times of the pictures count from its first attack.
        tester.WaitUntil(() => range.Hero.MainWeapon!.AttackCount > 0);
        // The waits are gaps, not moments: 0.03, 0.05, 0.08 and 0.28 give pictures at 0.03, 0.08
        // and 0.16 seconds, and the loop ends at 0.44 without taking one itself.
        for (int i = 0; i < waits.Length; i++)
        {
            tester.Wait(waits[i]);
            if (i < waits.Length - 1) tester.Snap($"{i + 1}");
        }
        // One point lost by one dummy is enough to pass. `All` is also true of an empty array, so
        // having no dummies fails too.
        if (dummies.All(dummy => dummy.Health!.CurrentValue == dummy.Health.MaxValue)) throw new InvalidOperationException($"{weaponId} hit nobody");
    }
}

/// <summary>
/// These constructors take no arguments because Vary makes moments anew with
/// `Activator.CreateInstance`, which needs one without parameters.
/// </summary>
public sealed class RiveterMoment() : WeaponMoment("Riveter_Wpn", 0.03f, 0.05f, 0.08f, 0.28f);
public sealed class DoorKnockerMoment() : WeaponMoment("DoorKnocker_Wpn", 0.03f, 0.06f, 0.07f, 0.15f);
public sealed class TwinStaplerMoment() : WeaponMoment("TwinStapler_Wpn", 0.03f, 0.05f, 0.1f, 0.13f);
public sealed class HotSauceMoment() : WeaponMoment("HotSauce_Wpn", 0.07f, 0.12f, 0.3f, 0.6f);
public sealed class PocketLighthouseMoment() : WeaponMoment("PocketLighthouse_Wpn", 0.03f, 0.1f, 0.3f, 0.6f);
public sealed class JamLobberMoment() : WeaponMoment("JamLobber_Wpn", 0.08f, 0.35f, 0.25f, 0.25f);
public sealed class BoomerangPlateMoment() : WeaponMoment("BoomerangPlate_Wpn", 0.12f, 0.14f, 0.2f, 0.25f);
public sealed class PartyPopperMoment() : WeaponMoment("PartyPopper_Spc", 0.04f, 0.09f, 0.14f, 0.3f);
public sealed class SeltzerMoment() : WeaponMoment("Seltzer_Spc", 0.07f, 0.15f, 0.4f, 0.9f);
public sealed class FoghornMoment() : WeaponMoment("Foghorn_Ult", 0.1f, 0.18f, 0.25f, 0.42f);

/// <summary>What warns on the ground: a sector with a post in it, a beam's lane, a grenade's ring, a puddle that hurts and one that heals.</summary>
public sealed class GroundWarningsMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var (range, root) = (new FiringRange(tester.Game.Scenes.Scope), tester.Game.Scenes.Root);
        range.Hero.MainWeapon!.IsEnable = false;
        Enemy[] foes = [];
        tester.Do(() =>
        {
            // The order counts: the one that lobs has to stay third, since `foes[2]` is enabled
            // below.
            foes =
            [
                range.Stand(-2, 9, FiringRange.DummyOf(100, new SprayWeaponCharacteristic { sprayLength = 5, sprayAngle = 70, attackTickTime = 1 })),
                range.Stand(3.5f, 10, FiringRange.DummyOf(100, new LaserWeaponCharacteristic { laserLength = 8, laserWidth = 1, attackTickTime = 1 })),
                range.Stand(0.8f, 11.5f, FiringRange.DummyOf(100, new BallisticWeaponCharacteristic
                {
                    bullet = new() { shape = "spit", size = 1.5f, landVfx = true }, aoeRadius = 1.6f, AttackDistance = 14, AttackDelay = 3,
                })),
            ];
            // Stands 2.7 metres nearer than the sprayer at 9 ahead, thus within its 5 metres, so
            // that the sector has an obstacle to reckon with.
            root.Add(new SceneObject { shape = "barrel", radius = 0.45f }.Create()).Position = range.Place(-1.9f, 6.3f);
            Area(-2.8f, 1.5f, new() { box = new(2.4f, 2, 1.6f) }, new() { damage = 30, canDamagePlayer = true });
            Area(2.8f, -1, new() { radius = 1.1f }, new() { heal = 30, canHealPlayer = true });
        });
        tester.Wait(1.2f);
        foreach (var foe in foes) tester.Do(() => foe.MainWeapon!.ActivateAttackIndicator(shouldAlwaysUpdate: true, shouldConsiderObstacles: true));
        foes[2].MainWeapon!.IsEnable = true;
        tester.Wait(0.8f);

        void Area(float right, float ahead, DamageArea area, DamageAreaHub hub)
        {
            var body = new Body { Position = range.Place(right, ahead) };
            body.Add(area);
            body.Add(hub);
            root.Add(body);
        }
    }
}

/// <summary>All weapons side by side: their icons, and the models that are held.</summary>
public sealed class ArmouryMoment : HubMoment
{
    sealed class ArmouryWindow : PanelWindow
    {
        [Inject] readonly DefinitionsProvider definitions = null!;
        readonly Element grid;

        public ArmouryWindow() => Frame("Riveter_Wpn_title", width: 1000).With(grid = Parts.Grid(columns: 4, gap: 12));

        /// <summary>
        /// The cells are added here and not in the constructor, because injected fields are not yet
        /// filled while the constructor runs.
        /// </summary>
        protected override void Awake()
        {
            foreach (var (face, weapon) in definitions.GetAllOf<Data.Inventory.WeaponDataConfigBase>().Index())
            {
                // The faces repeat after six: the weapon with index 6 gets face 0 again.
                grid.Add(new Cell(220)).Show(weapon.Icon, face % 6, "");
                var model = grid.Add(new Preview(Art.Looks.Day).Size(220)).Show(weapon.weaponPrefab.shape!);
                (model.Body.Position, model.Body.Heading, model.Body.Scale) = (new(-0.5f, 1, 0), 65, new(1.6f));
            }
        }
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Get<UiWindowsManager>().Show<ArmouryWindow>();
        tester.Wait(1);
    }
}
