using System.Numerics;
using Battle;
using Levels;
using UI.Battles;

namespace Moments;

/// <summary>How a run went. `Seconds` is the time fought, `Stage` counts from 1.</summary>
public sealed record RunReport(bool Won, double Seconds, int Stage, int Cards, int Revives);

/// <summary>Plays a battle as a person would, by keys and taps alone: it steers, takes cards and chests, and gets up when that is free.</summary>
public sealed class Pilot(Tester tester, int seed = 1)
{
    /// <summary>Seconds from one decision to the next: its reaction time.</summary>
    const float Reaction = 0.2f;

    /// <summary>A stage that takes longer will never end.</summary>
    const float LongestStage = 420;

    readonly Random random = new(seed);
    Steering? steering;
    double stageSeconds, seconds;

    /// <summary>So many times it accepts a revive.</summary>
    public int Revives { get; set; }

    Input Input => tester.Game.Input;
    UiWindowsManager Windows => tester.Get<UiWindowsManager>();

    /// <summary>Until the win screen or the summary of a defeat is shown.</summary>
    public RunReport PlayRun()
    {
        PlayUntil(() => Windows.IsActive<WinScreen>() || Windows.Get<LoseScreen>()?.Find<SecondStateLoseScreen>() is { Active: true });
        var run = tester.Get<BattleRunData>();
        return new(Windows.IsActive<WinScreen>(), seconds, run.CurrLevelData.Index + 1, tester.Get<QuickBuffsController>().TotalLvlUps, run.revivesCountRes);
    }

    public void PlayUntil(Func<bool> done)
    {
        for (tester.WaitForScene(); !done(); tester.WaitForScene())
        {
            if (steering?.Scene != tester.Game.Scenes.Scope) (steering, stageSeconds) = (new(tester.Game.Scenes.Scope), 0);
            if ((stageSeconds += Reaction) > LongestStage) throw new TimeoutException(Stalled());
            if (!AnswerWindow()) Fight();
        }
        Input.Move = default;
    }

    public void PlayFor(float duration)
    {
        double end = seconds + duration;
        PlayUntil(() => seconds >= end);
    }

    void Fight()
    {
        Input.Move = steering!.Choose();
        if (tester.Get<EnemiesContainer>().EnemiesCount >= 4) Input.Typed = " e";
        tester.Wait(Reaction);
        seconds += Reaction;
    }

    bool AnswerWindow()
    {
        if (Windows.IsActive<PitStopShopWindow>()) tester.Back();
        var top = tester.Game.Canvas.FindAll<InGameAutoPauseWindow>().LastOrDefault(window => window.Open);
        if (top == null) return false;
        Input.Move = default;
        switch (top)
        {
            case ProgressionWindow choice:
                if (choice.IsReady) tester.Tap(Choose(choice.Cards));
                else tester.Wait(Reaction);
                break;
            case LoseScreen:
                tester.Wait();
                tester.Tap(top.FindAll<Button>().Where(button => button.ActiveInTree).ElementAt(Revives-- > 0 ? 0 : 1));
                break;
            case StageCompleteWindow:
                tester.Back();
                break;
            default:
                tester.Wait(0.1f);
                (Input.Pressed, Input.Move) = (true, Vector2.UnitY);
                tester.Wait(Reaction);
                break;
        }
        return true;
    }

    /// <summary>Any card, but healing only when it is hurt, and then first.</summary>
    ProgressionElement Choose(IReadOnlyList<ProgressionElement> cards)
    {
        var health = tester.Get<Player>().Health!;
        int healing = health.CurrentValue < health.MaxValue * 0.6 ? 1 : -1;
        return cards.MaxBy(card => random.NextDouble() + (card.Buff.Id is "12_Plaster_QB" or "9_Breakfast_QB" ? healing : 0))!;
    }

    string Stalled()
    {
        var level = tester.Get<Level>();
        var left = tester.Get<EnemiesContainer>().GetAvailableEnemies.Select(enemy => $"{enemy.Template} at {enemy.Position:0.0}");
        var open = tester.Game.Canvas.FindAll<Window>().Where(window => window.Open).Select(window => window.Name);
        return $"{level.Data} does not end: {level.LevelScenario.ProgressData}, hero at {tester.Get<Player>().Position:0.0}; {string.Join(", ", left.Concat(open))}";
    }
}
