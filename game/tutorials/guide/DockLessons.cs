/*
 * Leads from the dock to the waiting chest and into the first episode; with no prompt in sight
 * Step.To yields null, and GuideWindow tries the next due lesson.
 */
namespace UI.Guide;

/// <summary>The chest that waits on the first arrival.</summary>
sealed class ChestLesson(MetaChestsModule chests) : ILesson
{
    public bool IsPossible => chests.Next is { openLock: null };
    public bool IsNew => true;

    public Step? StepIn(Window window) =>
        window is ResourcesHud hud ? Step.To(Step.Prompt<MetaChestPrompt>(hud)?.ChestArea, "guide_chest") : null;
}

/// <summary>The way into the first episode.</summary>
sealed class BattleLesson(EpisodeStartStatisticModule starts, DefinitionsProvider definitions) : ILesson
{
    public bool IsPossible => true;
    /// <summary>
    /// One start of the first level in a single set ends it, since All needs a count of 0 in every
    /// set.
    /// </summary>
    public bool IsNew => definitions.GetAllOf<EpisodesSet>().All(set => starts.GetEpisodeStartedCount(set.levelsOrderConfigs[0].id) == 0);

    public Step? StepIn(Window window) => window switch
    {
        ResourcesHud hud => Step.To(Step.Prompt<HubBattleButton>(hud), "guide_battle"),
        EpisodeSelectWindow map => Step.To(map.StartButton),
        _ => null,
    };
}
