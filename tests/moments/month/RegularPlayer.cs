namespace Moments;

/// <summary>
/// One sitting of a player: a round of the dock, battles until his time is up, and another round. He takes nothing from the
/// store, and no reward for an advertisement.
/// </summary>
public sealed class RegularPlayer
{
    /// <summary>What a person needs and the pilot does not: to read a choice of cards, and to look round the dock.</summary>
    const double SecondsPerCard = 3, SecondsAtTheDock = 30;

    readonly Tester tester;
    readonly PlayerHistory history;
    readonly Rounds rounds;

    public RegularPlayer(Tester tester, PlayerHistory history)
    {
        (this.tester, this.history) = (tester, history);
        rounds = new(tester, history.Doors, playBattle: () => PlayBattle(step: null));
    }

    public void Play(double minutes)
    {
        using var log = history.Doors.ListenTo(tester.Game);
        history.MinutesLeft += minutes;
        if (!history.HasFought) PlayTutorial();
        rounds.FollowMarks();
        rounds.FollowHabits(Habits.OnArriving);
        do
        {
            rounds.LookAtWhatIsNew();
            DoHomework();
        }
        while (history.MinutesLeft > 0 && GoOut());

        rounds.FollowHabits(Habits.OnLeaving);
        rounds.FollowMarks();
        DoHomework();
        history.MinutesLeft = Math.Min(0, history.MinutesLeft);
    }

    void DoHomework()
    {
        const int MostTurns = 12;
        rounds.FollowHabits(Habits.BetweenBattles);
        for (int turn = 0; turn < MostTurns && Homework.CanBuyMore(rounds.Dock); turn++) rounds.FollowHabits(Habits.WhileCoinsLast);
    }

    void PlayTutorial()
    {
        tester.Do(() => tester.Get<Episodes.EpisodeEntry>().TryStart(tester.Game.Scenes.Scope.Episode(0), EpisodeType.EpisodeDefault));
        tester.AwaitBattle();
        PlayBattle(step: null);
    }

    bool GoOut()
    {
        if (history.Outings.StartNext(rounds) is not { } step) return false;
        tester.AwaitBattle();
        if (!tester.Get<LocksResolver>().IsUnlocked(tester.Get<BattleRunData>().levelsOrderConfig?.episodeLock))
            throw new InvalidOperationException($"{step} is still locked: in Outings, its Way needs its door, as in With(\"ItsDoor\")");
        if (PlayBattle(step)) history.Outings.NoteFirstWin(step);
        return true;
    }

    /// <summary>True for the first win of that step.</summary>
    bool PlayBattle(string? step)
    {
        var run = tester.Get<BattleRunData>();
        double began = tester.Game.Loop.RealTime;
        int level = tester.Get<AccountProgressionModule>().CurrentLevel;
        int might = tester.Get<MightModule>().GetCurrentMight().defaultMight;
        var pilot = new Pilot(tester, history.NextBattleSeed(), history.Skill)
        {
            Revives = step == "episode 1" ? 1 : 0,
        };
        history.Doors.NoteUse();
        RunReport? report = null;
        // practice has no screen at its end
        if (run.Mode.Type == EpisodeType.None) pilot.PlayUntil(() => tester.Game.Scenes.Scene is HubScene);
        else report = pilot.PlayRun();
        tester.Wait(3);
        tester.GoHome();

        var spent = TimeSpan.FromSeconds(tester.Game.Loop.RealTime - began + (report?.Cards ?? 0) * SecondsPerCard + SecondsAtTheDock);
        tester.Later(spent);
        history.MinutesLeft -= spent.TotalMinutes;
        history.MinutesPlayed += spent.TotalMinutes;
        if (step == null) return false;
        if (step.StartsWith("episode")) history.Campaign.Note(step, new(level, might, history.MinutesPlayed, report!));
        return history.Diary.NoteBattle(step, report!.Won);
    }
}
