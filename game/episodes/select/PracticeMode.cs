using Data.Episodes;
using Levels;

namespace Episodes;

/// <summary>Target Practice: a run of no kind. It costs nothing, pays nothing, and leads straight home.</summary>
sealed class PracticeMode() : BattleMode(EpisodeType.None)
{
    public override bool CountsDefeats => false;

    public override bool PaysExperience(BattleRunData run) => false;
    public override bool ShowsTrack(BattleRunData run) => false;
    public override void ShowVictory(Scope battle) => battle.Get<SceneLoader>().LoadMeta();

    public static EpisodeEnter Trapdoor() =>
        new() { levelsOrderConfig = "Practice", episodeType = EpisodeType.None, mightType = MightType.Lagging };
}
