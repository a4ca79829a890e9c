/*
 * Scenes at the dock at several stages of an account. Prepare sets the progress, the known doors
 * and the purchases, and Play then walks, waits and takes pictures. FullDockMoment is the base for
 * the dock's other levels, and its Arrive is the common way to get to a dock without pop-ups.
 */
namespace Moments;

/// <summary>What a newcomer finds: ferry, bell, chest and crates.</summary>
public sealed class NewcomersDockMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.Reach(1, knowsDoors: false);
        account.Get<VisualTutorialsModule>().SaveShown("IronBell");
    }

    public override void Play(Tester tester)
    {
        tester.Wait(2);
        tester.Snap("arrival");
        tester.WalkTo(2.8f, 6.8f);
        tester.Wait();
    }
}

/// <summary>Home from a first win: the boss's shard flies to the bell.</summary>
public sealed class NewShardMoment : Moment
{
    public override void Prepare(Scope account) => account.Reach(2);

    public override void Play(Tester tester)
    {
        FullDockMoment.Arrive(tester);
        tester.Do(() =>
        {
            // Progress moves on while the old dock is still open, and loading the hub again makes
            // it a homecoming. Reach(2) stands for 1 of 12 shards and Reach(3) for 2.
            tester.Game.Scenes.Scope.Reach(3);
            tester.Get<SceneLoader>().LoadMeta();
        });
        tester.Wait();
        tester.WaitForScene();
        // The count still reads 1/12 while the shard is on its way and 2/12 at the end, so these
        // two searches frame the flight.
        tester.Find<Text>(text => text.Value == "1/12");
        tester.WaitUntil(() => tester.Find<BellPlate>().FindAll<Picture>().Count(picture => picture.ActiveInTree) == 2);
        tester.Wait(0.6f);
        tester.Snap("held-up");
        tester.Wait(1.3f);
        tester.Find<Text>(text => text.Value == "2/12");
    }
}

/// <summary>Every door is open, and all that stands at the dock was bought.</summary>
public class FullDockMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.Reach(3);
        account.Get<VisualTutorialsModule>().OpenAllDoors();
        account.Get<GameResourcesModule>().Add("Coins_Res", 20_000);
        account.Get<GameResourcesModule>().Add("Crystals_Res", 900);
        foreach (string extra in Bought) account.Get<BoughtLocksModule>().Buy(extra);
    }

    /// <summary>
    /// Prepare buys these one by one; an override with an empty list leaves the dock without
    /// extras.
    /// </summary>
    protected virtual string[] Bought => ["PennyPress_Buy", "Bunting_Buy", "Deckchairs_Buy"];

    public override void Play(Tester tester)
    {
        Arrive(tester);
        foreach (var (name, x, z) in new[] { ("trip-pier", -13, -6), ("fun-pier", 13, -8), ("landing", 13, 2), ("square", 0, 12) })
        {
            tester.WalkTo(x, z);
            tester.Wait();
            tester.Snap(name);
            // The way back goes over z = 0 and then to the middle, where each tour begins. From
            // the trip-pier that is (-13, -6), (-13, 0), (0, 0).
            tester.WalkTo(x, 0);
            tester.WalkTo(0, 0);
        }
    }

    /// <summary>
    /// The wait comes first, so that pop-ups which open on arrival are there to be closed before
    /// anyone walks.
    /// </summary>
    public static void Arrive(Tester tester)
    {
        tester.Wait();
        tester.CloseAllPopUps();
    }
}

public sealed class LanternNightDockMoment : FullDockMoment
{
    /// <summary>
    /// Only the level differs; the account is prepared as in the base, and Play leaves out the
    /// tour.
    /// </summary>
    public override Scene FirstScene => new HubScene("LevelMeta1");

    public override void Play(Tester tester) => Arrive(tester);
}

public sealed class SnowedInDockMoment : FullDockMoment
{
    public override Scene FirstScene => new HubScene("LevelMetaChristmas");

    public override void Play(Tester tester) => Arrive(tester);
}

/// <summary>Back at the dock after the last episode is won.</summary>
public sealed class WholeBellMoment : Moment
{
    public override void Prepare(Scope account)
    {
        // Reach(13) matches a bell of 12 shards. No door is known at first, then all but WholeBell
        // are, which leaves that one for Play to meet.
        account.Reach(13, knowsDoors: false);
        account.KnowDoors(except: "WholeBell");
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.MeetDoor("WholeBell_Door_title");
        tester.Wait(0.5f);
    }
}
