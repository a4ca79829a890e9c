namespace Meta.SeasonEvent;

/// <summary>
/// Moves the seasons on as the dock is built, and builds it anew when one begins or ends there; but never under the player's hands.
/// </summary>
sealed class SeasonEventStarter(SeasonEventModule season, HubAttention player, SceneLoader scenes) : IStart, ITick
{
    const float QuietSeconds = 1.5f;

    string dressing = "";
    float quiet;

    public void Start()
    {
        dressing = season.GetActualMetaSceneName();
        season.TryClearPassedEventsData();
    }

    public void Tick(float dt)
    {
        quiet = player.IsFree ? quiet + dt : 0;
        if (quiet < QuietSeconds) return;
        quiet = 0;
        if (season.HasNews || season.CurrentMetaSceneName != dressing) scenes.LoadMeta();
    }
}
