namespace Moments;

/// <summary>
/// How a run went. `Seconds` is the time fought, `Stage` counts from 1; `HealthLost` (all
/// that was lost) and `LowestHealth` are shares of full health.
/// </summary>
public sealed record RunReport(bool Won, double Seconds, int Stage, int Cards, int Revives, double HealthLost, double LowestHealth);

/// <summary>
/// Plays a battle as a person would, by keys and taps alone: it steers, takes cards and chests, and gets up when that is free.
/// </summary>
public sealed class Pilot(Tester tester, int seed = 1, Skill? skill = null)
{
    /// <summary>A stage that takes longer will never end.</summary>
    const float LongestStage = 420;

    readonly Skill skill = skill ?? Skill.Good;
    readonly Random random = new(seed);
    Steering? steering;
    (Vector3 Place, double Since) lastProgress;
    double stageSeconds, seconds, healthLost, lowestHealth = 1;

    /// <summary>So many times it accepts a revive.</summary>
    public int Revives { get; set; }

    /// <summary>It is renewed with each decision, as every stage has a hero of its own.</summary>
    public bool IsInvulnerable { get; init; }

    public RunReport Report => new(
        HasWon, seconds, Run.Mode.StageOf(Run).Index + 1,
        tester.Get<QuickBuffsController>().TotalLvlUps, Run.revivesCountRes, healthLost, lowestHealth);

    /// <summary>Without enemies every skill decides as often as a good one, or else it would run past the exit.</summary>
    float Reaction => tester.Get<EnemiesContainer>().EnemiesCount > 0 ? skill.Reaction : Skill.Good.Reaction;
    bool HasWon => tester.Get<EpisodeRewards>().IsPaid && tester.Get<Level>().Find<ExitPoint>() is { IsOpen: false };
    BattleRunData Run => tester.Get<BattleRunData>();
    double Health => tester.Hero().Health!.CurrentValue / tester.Hero().Health!.MaxValue;
    Input Input => tester.Game.Input;
    UiWindowsManager Windows => tester.Get<UiWindowsManager>();

    /// <summary>Until it has left the last stage, or the summary of a defeat is shown.</summary>
    public RunReport PlayRun()
    {
        PlayUntil(() => HasWon || Windows.Get<LoseScreen>()?.Find<DefeatSummary>() is { Active: true });
        return Report;
    }

    public void PlayUntil(Func<bool> done)
    {
        for (tester.WaitForScene(); !done(); tester.WaitForScene())
        {
            if (steering?.Scene != tester.Game.Scenes.Scope)
            {
                steering = new(tester.Game.Scenes.Scope, skill);
                stageSeconds = 0;
            }
            if ((stageSeconds += Reaction) > LongestStage) throw new TimeoutException(DescribeStall());
            if (IsInvulnerable) tester.Hero().SetInvulnerability(float.MaxValue);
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
        int enemies = tester.Get<EnemiesContainer>().EnemiesCount;
        if (enemies == 0 || random.NextSingle() < skill.Attention)
            Input.Move = steering!.Choose(heedsWarnings: random.NextSingle() < skill.Foresight);
        else if (random.Next(2) == 0) Input.Move = default;
        if (IsStuck()) Input.Move = Vector2.Normalize(new(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f));
        if (enemies >= skill.Crowd) Input.Typed = " e";

        double before = Health;
        seconds += Reaction;
        tester.Wait(Reaction);
        if (steering!.Scene == tester.Game.Scenes.Scope)
        {
            healthLost += Math.Max(0, before - Health);
            lowestHealth = Math.Min(lowestHealth, Health);
        }
    }

    /// <summary>The hero can slip into nooks that the walk grid has no way out of.</summary>
    bool IsStuck()
    {
        if (Vector3.Distance(tester.Hero().Position, lastProgress.Place) > 1.5f) lastProgress = (tester.Hero().Position, seconds);
        return seconds - lastProgress.Since > 20;
    }

    bool AnswerWindow()
    {
        if (Windows.Top is UI.Shop.ShopWindow or UI.Shop.BuyConfirmationWindow or UI.Shop.SingleOfferWindowBase) tester.Back();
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
                tester.Tap(top.FindAll<Button>().Where(button => button.ActiveInTree && button.FindUp<UI.AdvertisementContainer>() == null)
                    .ElementAt(Revives-- > 0 ? 0 : 1));
                break;
            case ExtraItemTurretChooseWindow:
                Input.Typed = "1";
                tester.Wait(0.1f);
                break;
            case StageCompleteWindow or PracticeOverWindow:
                tester.Back();
                break;
            default:
                tester.Wait(0.1f);
                Input.Pressed = true;
                Input.Move = Vector2.UnitY;
                tester.Wait(0.2f);
                break;
        }
        return true;
    }

    /// <summary>
    /// Takes any card, but healing only when the hero is hurt, and then first. A skill that plans prefers gold cards, and those that it
    /// holds already.
    /// </summary>
    ProgressionElement Choose(IReadOnlyList<ProgressionElement> cards)
    {
        double Liking(QuickBuff card) => card switch
        {
            { Id: "12_Plaster_QB" or "9_Breakfast_QB" } => Health < 0.6 ? 1 : -1,
            _ when !skill.PlansCards => 0,
            { isGold: true } => 1,
            _ => tester.Get<QuickBuffsController>().GetLevel(card) > 0 ? 0.3 : 0,
        };
        return cards.MaxBy(card => random.NextDouble() + Liking(card.Buff))!;
    }

    string DescribeStall()
    {
        var level = tester.Get<Level>();
        var left = tester.Get<EnemiesContainer>().GetAvailableEnemies.Select(enemy => $"{enemy.Template} at {enemy.Position:0.0}");
        var open = tester.Game.Canvas.FindAll<Window>().Where(window => window.Open).Select(window => window.Name);
        return $"{level.Data} does not end: {level.LevelScenario.ProgressData}, "
            + $"hero at {tester.Get<Player>().Position:0.0} with {Health:P0}; {string.Join(", ", left.Concat(open))}";
    }
}
