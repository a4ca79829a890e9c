/*
 * Photographs each weapon in use on dummies, and lays all of them out in a window in the hub.
 * WeaponMoment holds the whole script, and its subclasses give only the weapon's id and the waits
 * between pictures. ArmouryMoment needs no battle: it opens a window that fills itself from the
 * definitions.
 */
namespace Moments;

/// <summary>A series of frames of one weapon, from its first shot on.</summary>
public abstract class WeaponMoment(string weaponId, params float[] waits) : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var range = new FiringRange(tester.Game.Scenes.Scope);
        Enemy[] dummies = [];
        // The weapon in hand at the start has to be silent while the dummies settle, or its hits
        // would satisfy the check below.
        range.Hero.MainWeapon!.IsEnable = false;
        tester.Do(() => dummies = range.SpawnDummies(FiringRange.DummyOf(health: 5000, canBeThrown: true)));
        tester.Wait(1.2f);
        tester.Do(() => range.Take(weaponId));
        // Pictures are timed from the first attack and not from `Take`, so the time a weapon needs
        // before it fires does not shift them.
        tester.WaitUntil(() => range.Hero.MainWeapon!.AttackCount > 0);
        // Each wait adds to those before, and the last has no picture here: 0.12, 0.25 and 0.25
        // give two, at 0.12 and 0.37 seconds, and the loop ends at 0.62.
        for (int i = 0; i < waits.Length; i++)
        {
            tester.Wait(waits[i]);
            if (i < waits.Length - 1) tester.Snap($"{i + 1}");
        }
        // Fails only if every dummy still has its full health, so it does not matter which of them
        // was hit.
        if (dummies.All(dummy => dummy.Health!.CurrentValue == dummy.Health.MaxValue))
            throw new InvalidOperationException($"{weaponId} hit nobody");
    }
}

/// <summary>
/// A new weapon needs its own class with a constructor without parameters, because Vary creates
/// moments from their type alone.
/// </summary>
public sealed class RiveterMoment() : WeaponMoment("Riveter_Wpn", 0.03f, 0.05f, 0.08f, 0.28f);
public sealed class DoorKnockerMoment() : WeaponMoment("DoorKnocker_Wpn", 0.03f, 0.06f, 0.07f, 0.15f);
public sealed class TwinStaplerMoment() : WeaponMoment("TwinStapler_Wpn", 0.03f, 0.05f, 0.1f, 0.13f);
public sealed class HotSauceMoment() : WeaponMoment("HotSauce_Wpn", 0.07f, 0.12f, 0.3f, 0.6f);
public sealed class PocketLighthouseMoment() : WeaponMoment("PocketLighthouse_Wpn", 0.03f, 0.1f, 0.3f, 0.6f);
public sealed class JamLobberMoment() : WeaponMoment("JamLobber_Wpn", 0.08f, 0.35f, 0.25f, 0.25f);
public sealed class BoomerangPlateMoment() : WeaponMoment("BoomerangPlate_Wpn", 0.12f, 0.14f, 0.2f, 0.25f);
public sealed class LeafBlowerMoment() : WeaponMoment("LeafBlower_Wpn", 0.12f, 0.25f, 0.25f);
public sealed class PartyPopperMoment() : WeaponMoment("PartyPopper_Spc", 0.04f, 0.09f, 0.14f, 0.3f);
public sealed class SeltzerMoment() : WeaponMoment("Seltzer_Spc", 0.07f, 0.15f, 0.4f, 0.9f);
public sealed class FoghornMoment() : WeaponMoment("Foghorn_Ult", 0.1f, 0.18f, 0.25f, 0.42f);
public sealed class BagpipesMoment() : WeaponMoment("Bagpipes_Ult", 0.4f, 1.2f, 1.5f);

/// <summary>All weapons side by side: their icons, and the models that are held.</summary>
public sealed class ArmouryMoment : HubMoment
{
    sealed class ArmouryWindow : PanelWindow
    {
        [Inject] readonly DefinitionsProvider definitions = null!;
        readonly Element grid;

        public ArmouryWindow() => Frame("gear_title", width: 1000).With(grid = Parts.Grid(columns: 4, gap: 12));

        /// <summary>
        /// Runs once `definitions` has been injected, which the constructor is too early for.
        /// </summary>
        protected override void Awake()
        {
            foreach (var (face, weapon) in definitions.GetAllOf<Data.Inventory.WeaponDataConfigBase>().Index())
            {
                // The remainder keeps the face between 0 and 5, however many weapons there are.
                grid.Add(new Cell(220)).Show(weapon.Icon, face % 6, "");
                var model = grid.Add(new Preview(Art.Looks.Day).Size(220)).Show(weapon.weaponPrefab.shape!);
                model.Body.Position = new(-0.5f, 1, 0);
                model.Body.Heading = 65;
                model.Body.Scale = new(1.6f);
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
