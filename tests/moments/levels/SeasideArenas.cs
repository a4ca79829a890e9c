/*
 * Puts stages, enemies and bosses on show, mainly by handing ids to a base class: ArenaMoment for
 * a stage, GrumbleMoment for an enemy, BossMoment for a boss. A boss moment adds ShowsTrick, a
 * test on the boss's current state or weapon, and may set HealthLeft too. Two moments have scripts
 * of their own: one gives the player coins and stands him at a door, the other buys a safe.
 */
namespace Moments;

// The places and the bosses of episodes 4 to 8.

public sealed class PromenadeMoment() : ArenaMoment("Promenade_Scene");
public sealed class PromenadeBeachMoment() : ArenaMoment("PromenadeBeach_Scene");
public sealed class PromenadeChippyMoment() : ArenaMoment("PromenadeChippy_Scene");
public sealed class HillMoment() : ArenaMoment("Hill_Scene");
public sealed class HillNightMoment() : ArenaMoment("HillNight_Scene");
public sealed class HillTopMoment() : ArenaMoment("HillTop_Scene");
public sealed class WorksMoment() : ArenaMoment("Works_Scene");
public sealed class WorksColdStoreMoment() : ArenaMoment("WorksColdStore_Scene");
public sealed class WorksVatsMoment() : ArenaMoment("WorksVats_Scene");
public sealed class BottlingMoment() : ArenaMoment("Bottling_Scene");
public sealed class BottlingCellarMoment() : ArenaMoment("BottlingCellar_Scene");
public sealed class BottlingLabMoment() : ArenaMoment("BottlingLab_Scene");
public sealed class SchoolYardMoment() : ArenaMoment("SchoolYard_Scene");
public sealed class ClassroomMoment() : ArenaMoment("Classroom_Scene");

/// <summary>A door in a stage that asks for its price.</summary>
public sealed class TuckShopMoment : Moment
{
    public override Scene First => new BattleScene("Classroom_Scene");

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Truce();
        // The coins are added inside the running stage, through the game's own resource module,
        // and not in Prepare as PitStopMoment does it.
        tester.Do(() => tester.Get<GameResourcesModule>().Add("Coins_Res", 100));
        tester.Hero().Position = new(-2, 0, 4.9f);
        tester.Wait(0.5f);
    }
}
public sealed class SchoolGymMoment() : ArenaMoment("SchoolGym_Scene");

public sealed class KnowItAllMoment() : GrumbleMoment("KnowItAll", "Snapper", "Snapper");
public sealed class GrudgeMoment() : GrumbleMoment("Grudge");

public sealed class AdmiralGullMoment() : BossMoment("AdmiralGull")
{
    /// <summary>
    /// True only while the boss is in this state, so a check made before or after the jump misses
    /// it.
    /// </summary>
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is JumpState;
}

public sealed class ToldYouSoMoment() : BossMoment("ToldYouSo")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is PreparingAttackAIState;
}

public sealed class BrainFreezeMoment() : BossMoment("BrainFreeze")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is TeleportAIState;
}

public sealed class DrBitterpillMoment() : BossMoment("DrBitterpill")
{
    /// <summary>
    /// This boss and HomeworkHydra set their own HealthLeft; the other bosses here keep the base's
    /// value.
    /// </summary>
    protected override float HealthLeft => 0.6f;

    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is RunAwayAIState;
}

public sealed class HomeworkHydraMoment() : BossMoment("HomeworkHydra")
{
    protected override float HealthLeft => 0.2f;

    /// <summary>
    /// The trick is told by the kind of main weapon and not by a state, so the test holds for as
    /// long as that weapon is a ranged one.
    /// </summary>
    protected override bool ShowsTrick(Enemy boss) => boss.Parameters.MainWeaponCharacteristics is RangeWeaponCharacteristic;
}

/// <summary>The safe in the bottling plant's cellar is bought, and its coins roll out.</summary>
public sealed class CellarSafeMoment() : RunMoment(7, stage: 3)
{
    public override void Play(Tester tester)
    {
        // Enter comes first, as the lookups below need the stage with the safe in it.
        Enter(tester);
        tester.Truce();
        var purse = tester.Get<GameResourcesModule>();
        // Kept in a variable because the last wait watches this same safe to learn that the
        // purchase went through.
        var safe = tester.Get<Level>().Find<OpenSafePoint>()!;
        tester.Do(() => purse.Add("Crystals_Res", 10));
        // The hero stands beside the safe, about 1.66 units away (the root of 1.4² + 0.9²), and
        // the prompt tapped below depends on this spot.
        tester.Hero().Position = safe.Position + new System.Numerics.Vector3(-1.4f, 0, 0.9f);
        tester.Wait(1.2f);
        tester.Snap("prompt");
        tester.Tap(tester.Find<IconPrompt>());
        tester.Wait();
        tester.Snap("offer");
        tester.Tap(tester.Find<AdOrPrice>().BuyButton);
        // Waits for the safe to be disabled and not for a fixed time, so the last 0.2 seconds
        // count from the purchase itself.
        tester.WaitUntil(() => !safe.Enabled);
        tester.Wait(0.2f);
    }
}
