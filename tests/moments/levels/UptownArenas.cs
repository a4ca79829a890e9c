/*
 * Shows late stages, enemies and bosses, in part through the shared scripts of ArenaMoment,
 * GrumbleMoment and BossMoment, which get an id and, where needed, a test for the right instant.
 * The junction, the ring boss, the dock and the map have scripts of their own. These wait for a
 * state of the game where the timing is the game's own, and for fixed times where something only
 * has to settle.
 */
namespace Moments;

// The places, the new Grumbles and the bosses of episodes 9 to 12.

public sealed class TownHallMoment() : ArenaMoment("TownHall_Scene");
public sealed class TownHallArchiveMoment() : ArenaMoment("TownHallArchive_Scene");
public sealed class TownHallChamberMoment() : ArenaMoment("TownHallChamber_Scene");
public sealed class PierMoment() : ArenaMoment("Pier_Scene");
public sealed class PierDodgemsMoment() : ArenaMoment("PierDodgems_Scene");
public sealed class NightYardMoment() : ArenaMoment("NightYard_Scene");
public sealed class NightYardStopMoment() : ArenaMoment("NightYardStop_Scene");
public sealed class BellTowerMoment() : ArenaMoment("BellTower_Scene");
public sealed class BellTowerWorksMoment() : ArenaMoment("BellTowerWorks_Scene");
public sealed class BellTowerLuggageMoment() : ArenaMoment("BellTowerLuggage_Scene");
public sealed class BellTowerClockMoment() : ArenaMoment("BellTowerClock_Scene");

/// <summary>The signal blinks, the track turns pink, and the train comes through.</summary>
public sealed class NightYardJunctionMoment : Moment
{
    public override Scene First => new BattleScene("NightYardJunction_Scene");

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Truce();
        // The first DamageArea in the scene starts the clock, whenever it comes: "signal" is taken
        // 1 second after it, and the moment ends at 1.75 seconds.
        tester.WaitUntil(() => tester.Game.Scenes.Root.Find<DamageArea>() != null);
        tester.Wait(1);
        tester.Snap("signal");
        tester.Wait(0.75f);
    }
}

public sealed class GossipMoment() : GrumbleMoment("Gossip", "Gossip");

public sealed class RedTapeMoment() : GrumbleMoment("RedTape", "RedTape")
{
    /// <summary>
    /// Tells the start by the enemy's state, so that the filming in Show can be tied to the attack
    /// being prepared.
    /// </summary>
    protected override bool HasBegun(Enemy first) => first.CurrentState is PreparingAttackAIState;
    protected override void Show(Tester tester) => tester.Film("beam", 3, 0.7f);
}

public sealed class BigBillMoment() : BossMoment("BigBill")
{
    /// <summary>
    /// Needs at least seven enemies tagged Untargetable under the boss's parent; six are not
    /// enough. The boss must have a parent when this is asked.
    /// </summary>
    protected override bool ShowsTrick(Enemy boss) => boss.Parent!.FindAll<Enemy>().Count(other => other.Tag == EnemyTag.Untargetable) > 6;
}

/// <summary>It needs its ring to ride on.</summary>
public sealed class MerryGoWrongMoment() : ArenaMoment("PierRing_Scene")
{
    public override void Play(Tester tester)
    {
        // The base script brings the boss in, but it ends by releasing the fire, so the fire has
        // to be held again right after it.
        base.Play(tester);
        tester.HoldFire();
        // Takes the first boss without a check, so it relies on the base script having reached
        // one.
        var boss = tester.Get<EnemiesContainer>().GetAvailableBosses[0];
        tester.WaitUntil(() => boss.CurrentState is MoveToWayPointState, seconds: 20);
        // The hero is moved only once the ride has begun, to be in place for the film.
        tester.Hero().Position = new(0, 0, -1);
        tester.Film("ride", 2, 1.4f);
        // The jump is awaited after the ride has been filmed; in the other order the ride could be
        // missed.
        tester.WaitUntil(() => boss.CurrentState is JumpState, seconds: 20);
        tester.Film("stop", 2, 0.8f);
    }
}

public sealed class ReplacementBusMoment() : BossMoment("ReplacementBus")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is PreparingAttackAIState;
}

public sealed class MondayMoment() : BossMoment("Monday")
{
    /// <summary>
    /// Like HomeworkHydra, this boss is judged by its main weapon, here a laser, and not by its
    /// state.
    /// </summary>
    protected override bool ShowsTrick(Enemy boss) => boss.Parameters.MainWeaponCharacteristics is LaserWeaponCharacteristic;
}

/// <summary>Back at the dock after Monday.</summary>
public sealed class WholeBellMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.Reach(13, knowsDoors: false);
        // All doors but this one are made known, so that it is still new when Play meets it.
        account.KnowDoors(except: "WholeBell");
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.MeetDoor("WholeBell_Door_title");
        tester.Wait(0.5f);
    }
}

/// <summary>The last four addresses on the map.</summary>
public sealed class UptownMapMoment : Moment
{
    public override void Prepare(Scope account) => account.Reach(12);

    public override void Play(Tester tester)
    {
        tester.Wait();
        // Open windows are put away first, as BATTLE has to be within reach of the tap.
        tester.Do(tester.Get<UiWindowsManager>().HideAll);
        tester.Wait();
        tester.Tap("BATTLE");
        tester.SeeThePrizes();
        // Counts 12, 11, 10: three pictures with a drag after each, so the moment ends one drag
        // beyond the picture of episode 10.
        for (int episode = 12; episode > 9; episode--)
        {
            tester.Snap($"episode{episode}-");
            // The cell in front is told by its scale, so its neighbours must be at 0.9 or less.
            // The wait after the drag lets the scales settle before the next search.
            tester.Drag(tester.Find<UI.Episodes.EpisodeCell>(cell => cell.Scale.X > 0.9f), new(600, 0));
            tester.Wait(1);
        }
    }
}
