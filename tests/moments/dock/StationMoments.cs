/*
 * Plays through stations of the dock and one pit stop, pausing for pictures on the way. The dock
 * moments call Arrive first, then walk up to a spot, and getting there is what brings up a
 * station's window or starts its fight. WalkTo throws when a window opens too far from the goal,
 * so windows are closed between two walks. The pit stop starts in its own battle scene, on an
 * account prepared for it.
 */
namespace Moments;

/// <summary>The press is bought, fills up, shows what its upgrade would bring, and is emptied.</summary>
public sealed class PennyPressMoment : FullDockMoment
{
    /// <summary>
    /// Nothing counts as bought, since Play needs the purchase prompt to be there.
    /// </summary>
    protected override string[] Bought => [];

    public override void Play(Tester tester)
    {
        Arrive(tester);
        tester.WalkTo(13, 0);
        tester.Wait();
        tester.Snap("for-sale");
        tester.Tap(tester.Find<PurchasePrompt>());
        tester.Later(TimeSpan.FromHours(5.9));
        // A pop-up left open after the hours away would make the next walk throw.
        tester.CloseAllPopUps();
        tester.WalkTo("Press_Spot");
        tester.Snap("window");
        tester.Tap("Upgrade");
        tester.Find<IdleGeneratorUpgradeWindow>();
        tester.Snap("upgrade");
        tester.Back();
        tester.Tap("TAKE");
    }
}

public sealed class KioskMoment : FullDockMoment
{
    protected override string[] Bought => ["PennyPress_Buy"];

    public override void Play(Tester tester)
    {
        Arrive(tester);
        tester.WalkTo("Sandwiches_Spot");
        tester.Find<ShopWindow>();
        tester.Snap("sandwiches");
        tester.Back();
        tester.WalkTo("Keys_Spot");
        tester.Find<ShopWindow>();
    }
}

public sealed class TargetPracticeMoment : FullDockMoment
{
    public override void Play(Tester tester)
    {
        Arrive(tester);
        tester.WalkTo("Cellar_Spot");
        tester.Snap("holding");
        // No tap starts the fight: standing on the spot does, so the change of scene is waited
        // for.
        tester.WaitUntil(() => tester.Game.Scenes.Scene is BattleScene);
        tester.WaitForScene();
        tester.Wait(7);
        tester.Snap("fight");
        // Calls up the victory directly, so the moment does not depend on how the fight goes.
        tester.Do(() => tester.Get<BattleRunData>().Mode.ShowVictory(tester.Get<Scope>()));
        tester.Wait(1);
    }
}

/// <summary>A pit stop of a later episode.</summary>
public sealed class JamJarMoment : Moment
{
    public override Scene FirstScene => new BattleScene("PitStop_Scene");

    public override void Prepare(Scope account)
    {
        account.Get<LevelPassStatisticModule>()
            .OnLevelWin("E05_L4", starsCount: 0, silence: true, Data.Episodes.EpisodeType.EpisodeDefault);
        account.Get<Meta.GameResources.GameResourcesModule>().Add("Crystals_Res", 20);
    }

    public override void Play(Tester tester)
    {
        tester.Wait(1);
        tester.WalkTo(1.6f, 4.2f);
        tester.Wait();
        tester.Snap("prompt");
        tester.Tap(tester.Find<CoreRoulettePrompt>());
        tester.Find<CoreRouletteWindow>();
    }
}
