/*
 * Plays short scripted battles through a Tester, stopping at screens worth a picture: pause,
 * chest, win, defeat. RunMoment carries what the runs share. Prepare brings the account to an
 * episode and its gear, Enter loads the chosen stage, and KnockOut ends a fight at once. Each Play
 * calls Enter before it asks for anything of the battle, then lets a Pilot play until the wanted
 * state is reached. TimedRunMoment stands apart, because it loads its battle with a finishing rule
 * of its own.
 */
namespace Moments;

/// <summary>A stage of an episode, for a player who has come that far in the usual gear. Stages count from 1.</summary>
public abstract class RunMoment(int episode, int stage = 1) : Moment
{
    /// <summary>
    /// An override that needs other gear calls this first and then adds its own, as LowHealthMoment
    /// does.
    /// </summary>
    public override void Prepare(Scope account)
    {
        account.Reach(episode);
        account.DressFor(episode);
    }

    /// <summary>
    /// Loads the stage as a fresh run and returns once the scene is there. The loader takes an
    /// index from 0, so stage 3 is passed as 2.
    /// </summary>
    public void Enter(Tester tester)
    {
        tester.Wait(0.1f);
        tester.Do(() => tester.Get<SceneLoader>()
            .LoadInFreshRun(tester.Game.Scenes.Scope.Episode(episode), stage - 1, EpisodeType.EpisodeDefault));
        tester.WaitForScene();
    }

    /// <summary>
    /// Ends the hero's life with one blow of a million, flagged so that it lands on a living hero
    /// whatever else would stop it. It returns 0.7 after the lose screen has become active, so
    /// callers can take their picture straight away.
    /// </summary>
    public static void KnockOut(Tester tester)
    {
        tester.Do(() => tester.Hero().GetDamage(new(1e6, "moment", null) { DefinitelyTakeDamageIfAlive = true }));
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<LoseScreen>);
        tester.Wait(0.7f);
    }
}

public sealed class FirstStepsMoment() : RunMoment(0)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        tester.Wait(1.6f);
    }
}

/// <summary>
/// The battle's screen in a fight, also from the corner under its buttons; then with the stick held and little health left.
/// </summary>
public sealed class LowHealthMoment() : RunMoment(3, 2)
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // Put on after the episode's usual gear, so that this is the last item to go into its
        // slot.
        account.Wear("Foghorn_Ult", Grade.Common);
    }

    public override void Play(Tester tester)
    {
        Enter(tester);
        new Pilot(tester).PlayFor(16);
        tester.Snap("healthy");
        tester.Hero().Position = new(5.2f, 0, 9.3f);
        tester.Wait(1.5f);
        tester.Snap("corner");
        // A fifth of the maximum: a hero with 500 is left with 100.
        tester.Get<Player>().Health!.SetHealth(tester.Get<Player>().Health!.MaxValue * 0.2);
        // The stick is a drag: the pointer goes down at (420, 330), stays there for a moment, then
        // moves by (100, 70). Down is not reset, so the stick is still held when the moment ends.
        tester.Game.Input.Pointer = new(420, 330);
        tester.Game.Input.Down = true;
        tester.Wait(0.1f);
        tester.Game.Input.Pointer = new(520, 400);
        tester.Wait(0.1f);
    }
}

public sealed class PauseMenuMoment() : RunMoment(2)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        var pilot = new Pilot(tester);
        pilot.PlayFor(35);
        pilot.PlayUntil(() => tester.Get<UiWindowsManager>().IsHudOnTop);       // a card may wait to be chosen
        // Pressed only when nothing lies over the HUD, as the next taps need the pause menu and
        // its buttons.
        tester.Back();
        tester.Wait(1);
        tester.Snap("menu");
        tester.Tap("Give up");
        tester.Snap("sure");
        tester.Tap("RESUME");
    }
}

public sealed class StageChestMoment() : RunMoment(1)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        // Finishes the stage without a fight. The Level is looked up only after Enter has waited
        // for the scene, so it is the new battle's.
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        tester.Wait(0.7f);
        tester.Snap("cleared");
        tester.Wait(1);
        tester.Snap("closed");
        tester.Tap(tester.Find<ChestPopPanel>());
        tester.Snap("bursting");
        tester.Wait(1.5f);
    }
}

public sealed class VictoryMoment() : RunMoment(1, 3)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        // Must come after Enter, which starts a fresh run. The free revives help the pilot to last
        // until the boss and the end of the run.
        tester.Get<BattleRunData>().freeRevives = 9;
        var pilot = new Pilot(tester);
        // The pattern holds only while there is exactly one available boss and it has a Health.
        // With a maximum of 1000, play stops for the picture once the boss is below 700.
        pilot.PlayUntil(() => tester.Get<EnemiesContainer>().GetAvailableBosses is [{ Health: { } health }]
            && health.CurrentValue < health.MaxValue * 0.7);
        tester.Snap("boss");
        pilot.PlayRun();
        tester.Wait(2);
        // Picks a reward that is a single item, not a stackable resource, because the next picture
        // is of an item.
        tester.Tap(tester.Find<UI.ResourceItemView>(cell => cell.Data!.Resource is IUnStackableItem));
        tester.Snap("item");
        tester.Back();
        // With no seconds to wait, this checks that closing the item has left the win screen in
        // front.
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsLastActiveSibling<WinScreen>, seconds: 0);
    }
}

public sealed class DefeatMoment() : RunMoment(2, 3)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        // The currency and the weapon are given before the fight, so the account already has them
        // when the lose screen comes up.
        tester.Do(() => tester.Get<GameResourcesModule>().Add(tester.Get<GlobalCurrencySettings>().hardCurrency, 35));
        tester.Do(() => tester.Game.Scenes.Scope.Give("Riveter_Wpn"));
        new Pilot(tester).PlayFor(20);
        KnockOut(tester);
        tester.Snap("offer");
        tester.Tap("Home for tea");
        tester.Wait(1.5f);
        // The view found is not used; the call checks that the advice is on the screen after going
        // home.
        tester.Find<UI.Guide.AdviceView>();
    }
}

/// <summary>A run against the clock: the timer's entrance, its last seconds, the offer of more time, and the ring after that.</summary>
public sealed class TimedRunMoment : Moment
{
    public override void Play(Tester tester)
    {
        tester.Wait(0.1f);
        var episode = tester.Game.Scenes.Scope.Episode(1);
        var rule = new FinishByTimerData
        {
            LevelDurationSec = 12, CriticalTime = 5, CriticalTextColor = 0xFF7264, WhenTimerOutShould = TimeOutCondition.Lose,
        };
        // The callback sets up the battle in the scope it is handed, so the run data belongs to
        // the scene being loaded. The clock is set after Begin, from the same rule, so the run
        // starts with the full 12 seconds.
        tester.Do(() => tester.Get<SceneLoader>().LoadSceneAfterBattle(new BattleScene(episode.levels[0].sceneName), scope =>
        {
            var run = scope.Get<BattleRunData>();
            run.Begin(new(EpisodeType.Mission, episode) { finishScenarioData = rule });
            run.timeUntilFinish = rule.LevelDurationSec;
        }));
        tester.WaitForScene();
        tester.Snap("entrance");
        // One revive lets the pilot go on past the lose screen, which the last PlayFor needs to
        // show the timer after the offer.
        var pilot = new Pilot(tester) { Revives = 1 };
        // Below 4 seconds lies within the critical time of 5, so the picture shows the timer's
        // warning look.
        pilot.PlayUntil(() => tester.Get<BattleRunData>().timeUntilFinish.TotalSeconds < 4);
        tester.Snap("critical");
        pilot.PlayUntil(tester.Get<UiWindowsManager>().IsActive<LoseScreen>);
        tester.Wait();
        tester.Snap("offer");
        pilot.PlayFor(2.5f);
    }
}
