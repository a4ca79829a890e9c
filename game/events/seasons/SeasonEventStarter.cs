namespace Meta.SeasonEvent;

/// <summary>
/// Moves the seasons on as the dock is built, and builds it anew when one begins or ends there; but never under the player's hands.
/// </summary>
sealed class SeasonEventStarter(SeasonEventModule season, HubAttention player, SceneLoader scenes) : IStart, ITick
{
    const float QuietSeconds = 1.5f;

    string dressing = "";
    float secondsFree;

    public void Start()
    {
        dressing = season.GetActualMetaSceneName();
        season.TryClearPassedEventsData();
    }

    public void Tick(float dt)
    {
        secondsFree = player.IsFree ? secondsFree + dt : 0;
        if (secondsFree < QuietSeconds) return;
        secondsFree = 0;
        if (season.HasNews || season.CurrentMetaSceneName != dressing) scenes.LoadMeta();
    }
}
