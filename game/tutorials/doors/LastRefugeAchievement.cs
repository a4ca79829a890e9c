namespace UI.VisualTutorials;

/// <summary>The achievement for a dock where all has been introduced: every station, and the whole bell.</summary>
sealed class LastRefugeAchievement(
    Scope hub, VisualTutorialsStarter starter, VisualTutorialsModule doors, AchievementSystem achievements) : IStart
{
    public void Start() => hub.Listen<GameModeUnlockedEvent>(_ =>
    {
        if (starter.Rooms.All(room => string.IsNullOrEmpty(room.Id) || doors.IsShown(room.Id)))
            achievements.Unlock(AchievementSystem.AchievementLastRefuge);
    });
}
