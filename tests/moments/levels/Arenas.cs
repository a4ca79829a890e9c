/*
 * Plays battle scenes from their opening and takes pictures on the way. The script for a whole
 * list of stages sits in one abstract class: it fetches the hero and the level, takes the opening
 * picture, skips ahead to the boss where the level's data calls for it, and then lets the fight
 * run briefly. The sealed classes under it only hand over a scene id, so a change to the script or
 * to its waits reaches all of them. The gate moment stands apart: it derives from YardMoment,
 * forces the win and films the exit.
 */
namespace Moments;

/// <summary>A stage in its first fight, or with its boss.</summary>
public abstract class ArenaMoment(string scene) : Moment
{
    /// <summary>
    /// Each read builds a new BattleScene from the constructor's id, so two reads give two separate
    /// objects.
    /// </summary>
    public override Scene FirstScene => new BattleScene(scene);

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        var hero = tester.Hero();
        var level = tester.Get<Level>();
        // Set before the long waits, as the way to a boss alone takes more than eight seconds and
        // the script needs the hero to the end.
        hero.SetInvulnerability(float.MaxValue);
        // The hold lasts until HoldFire(false) near the end: the opening picture, the way to the
        // boss and the new position fall inside it, and only the last 0.6 seconds run without it.
        tester.HoldFire();
        tester.Wait(1.2f);
        tester.Snap("start");
        // The type of the level's data decides, not the scene id. A boss level gives two named
        // pictures, "start" and "boss"; any other gives "start" alone.
        if (level.Data is BossLevelData) SkipToBoss(tester);
        // The hero is placed after the skip, so both kinds of stage end with him on the same spot.
        hero.Position = new(1.8f, 0, 3.5f);
        tester.Wait(3);
        tester.HoldFire(false);
        tester.Wait(0.6f);
    }

    /// <summary>
    /// Kills one enemy at a time until one tagged Boss is in the collection. The test comes before
    /// each kill, so the loop stops with the boss still alive.
    /// </summary>
    static void SkipToBoss(Tester tester)
    {
        // Fetched once and read again on each pass, so the loop counts on a live view: with a
        // copy, a boss who arrives later would not be found.
        var enemies = tester.Get<EnemiesContainer>().GetAvailableEnemies;
        // The loop below takes enemies[0] without a check for an empty collection, so somebody has
        // to be there by now. If a boss is already present, nobody is killed.
        tester.Wait(8);
        while (!enemies.Any(enemy => enemy.Tag == EnemyTag.Boss)) tester.Do(() => enemies[0].AutoKill(silently: true));
        tester.Wait(0.9f);
        tester.Snap("boss");
    }
}

/// <summary>The yard is won: its gate slides open, and the hero steps into the ring.</summary>
public sealed class OpenGateMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        tester.Hero().Position = new(0, 0, -4);
        tester.Wait(1.2f);
        tester.Film("opening", 3, 0.4f);
        // The stick's Y runs against the world's Z, as WalkTo in PitStopMoment shows, so this
        // sends the hero from z = -4 towards lower z. It stays set, and he keeps walking during
        // the wait below.
        tester.Game.Input.Move = Vector2.UnitY;
        // The exit is looked up anew at each check and has to exist. The moment ends once its
        // progress is past one half.
        tester.WaitUntil(() => tester.Get<Level>().Find<ExitPoint>()!.Progress > 0.5f);
    }
}

public sealed class WardMoment() : ArenaMoment("Ward_Scene");
public sealed class WardGardenMoment() : ArenaMoment("WardGarden_Scene");
public sealed class WardRoofMoment() : ArenaMoment("WardRoof_Scene");
public sealed class QuayMoment() : ArenaMoment("Quay_Scene");
public sealed class QuayCatchMoment() : ArenaMoment("QuayCatch_Scene");
public sealed class QuayCratesMoment() : ArenaMoment("QuayCrates_Scene");
public sealed class QuayLowTideMoment() : ArenaMoment("QuayLowTide_Scene");
public sealed class DesksMoment() : ArenaMoment("Desks_Scene");
public sealed class DesksCablesMoment() : ArenaMoment("DesksCables_Scene");
public sealed class DesksDarkMoment() : ArenaMoment("DesksDark_Scene");
public sealed class DesksHallMoment() : ArenaMoment("DesksHall_Scene");
public sealed class PromenadeMoment() : ArenaMoment("Promenade_Scene");
public sealed class PromenadeGolfMoment() : ArenaMoment("PromenadeGolf_Scene");
public sealed class PromenadeBeachMoment() : ArenaMoment("PromenadeBeach_Scene");
public sealed class PromenadeChippyMoment() : ArenaMoment("PromenadeChippy_Scene");
public sealed class HillMoment() : ArenaMoment("Hill_Scene");
public sealed class HillBrookMoment() : ArenaMoment("HillBrook_Scene");
public sealed class HillNightMoment() : ArenaMoment("HillNight_Scene");
public sealed class HillTopMoment() : ArenaMoment("HillTop_Scene");
public sealed class WorksMoment() : ArenaMoment("Works_Scene");
public sealed class WorksWafersMoment() : ArenaMoment("WorksWafers_Scene");
public sealed class WorksColdStoreMoment() : ArenaMoment("WorksColdStore_Scene");
public sealed class WorksVatsMoment() : ArenaMoment("WorksVats_Scene");
public sealed class BottlingMoment() : ArenaMoment("Bottling_Scene");
public sealed class BottlingLabelsMoment() : ArenaMoment("BottlingLabels_Scene");
public sealed class BottlingCellarMoment() : ArenaMoment("BottlingCellar_Scene");
public sealed class BottlingLabMoment() : ArenaMoment("BottlingLab_Scene");
public sealed class SchoolYardMoment() : ArenaMoment("SchoolYard_Scene");
public sealed class ClassroomMoment() : ArenaMoment("Classroom_Scene");
public sealed class SchoolCanteenMoment() : ArenaMoment("SchoolCanteen_Scene");
public sealed class SchoolGymMoment() : ArenaMoment("SchoolGym_Scene");
public sealed class TownHallMoment() : ArenaMoment("TownHall_Scene");
public sealed class TownHallGardenMoment() : ArenaMoment("TownHallGarden_Scene");
public sealed class TownHallArchiveMoment() : ArenaMoment("TownHallArchive_Scene");
public sealed class TownHallChamberMoment() : ArenaMoment("TownHallChamber_Scene");
public sealed class PierMoment() : ArenaMoment("Pier_Scene");
public sealed class PierDodgemsMoment() : ArenaMoment("PierDodgems_Scene");
public sealed class PierGhostTrainMoment() : ArenaMoment("PierGhostTrain_Scene");
public sealed class NightYardMoment() : ArenaMoment("NightYard_Scene");
public sealed class NightYardShedMoment() : ArenaMoment("NightYardShed_Scene");
public sealed class NightYardStopMoment() : ArenaMoment("NightYardStop_Scene");
public sealed class BellTowerMoment() : ArenaMoment("BellTower_Scene");
public sealed class BellTowerGalleryMoment() : ArenaMoment("BellTowerGallery_Scene");
public sealed class BellTowerWorksMoment() : ArenaMoment("BellTowerWorks_Scene");
public sealed class BellTowerLuggageMoment() : ArenaMoment("BellTowerLuggage_Scene");
public sealed class BellTowerClockMoment() : ArenaMoment("BellTowerClock_Scene");
