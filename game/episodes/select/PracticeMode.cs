/*
 * Counts kills through the account's events and hands the total to PracticeOverWindow at victory.
 * Station describes the hub spot whose EpisodeEnter starts the practice episode, under the same
 * EpisodeType.None that the mode gives its base.
 */
namespace Episodes;

/// <summary>Target Practice: it costs nothing, pays nothing, and ends with a window of its own. Its EpisodeType is None.</summary>
sealed class PracticeMode : BattleMode
{
    int killedCount;

    public PracticeMode(Scope account) : base(EpisodeType.None, drops: null)
    {
        // Neither handler looks at the mode, so kills in other fights are counted too. This reset
        // at each start keeps them out of the practice result.
        account.Listen<EpisodeStartedEvent>(_ => killedCount = 0);
        account.Listen<EnemyKilledEvent>(_ => killedCount++);
    }

    public override bool CountsDefeats => false;
    public override bool OffersTurret => false;

    public override bool PaysExperience(BattleRunData run) => false;
    public override bool ShowsTrack(BattleRunData run) => false;
    public override Task ShowVictory(Scope battle) =>
        battle.Get<UiWindowsManager>().Show<PracticeOverWindow>(w => w.SetParameters(killedCount)).DisplayTask;

    public static HubStation Station(Scope hub)
    {
        var practice = hub.Get<DockConfig>().practice;
        return new("Cellar_Spot", CreateEnter, "Practice_Door");

        EpisodeEnter CreateEnter() => new() { levelsOrderConfig = practice, episodeType = EpisodeType.None, mightType = MightType.Lagging };
    }
}
