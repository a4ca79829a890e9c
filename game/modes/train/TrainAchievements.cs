namespace Meta.TrainEnter;

/// <summary>The platform's achievements for so many carriages passed, over all rounds.</summary>
sealed class TrainAchievements(Scope account, TrainEnterModule train, AchievementSystem achievements) : IStart
{
    static readonly Dictionary<int, string> byCount = new()
    {
        [10] = AchievementSystem.AchievementNonstopI,
        [50] = AchievementSystem.AchievementNonstopII,
        [100] = AchievementSystem.AchievementNonstopIII,
        [200] = AchievementSystem.AchievementNonstopIV,
    };

    public void Start() => account.Listen<EpisodePassedEvent>(OnEpisodePassed);

    async void OnEpisodePassed(EpisodePassedEvent e)
    {
        if (e.type != EpisodeType.TrainEnter) return;
        await account.EndOfFrame();     // the carriage is marked after this event
        if (byCount.TryGetValue(train.PassedCount, out var id)) achievements.Unlock(id);
    }
}
