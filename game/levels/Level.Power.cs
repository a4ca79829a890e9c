namespace Levels;

// An episode's enemies get stronger if the hero has more might than it requires, and weaker if she has less.
partial class Level
{
    [Inject] readonly MightModule might = null!;

    /// <summary>How many whole steps fit into `value` or, for percentages, into its share of `required`.</summary>
    public static int GetCountOfStep(ModificatorType kind, float value, float required, float step) => kind switch
    {
        ModificatorType.Abs => (int)(value / step),
        ModificatorType.Pct or ModificatorType.PctStack => (int)(value / required / step),
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null),
    };

    void TryConsiderPowerRequirementAtStartOfEpisode()
    {
        if (run.Entry.shouldDisableEpisodePowerRequirement || run.currentLevelDataIndex > 0 || run.starsCount != 0) return;
        if (run.levelsOrderConfig?.powerRequirement is not { } rule) return;
        int difference = might.GetCurrentMight().defaultMight - rule.requiredPower;
        var (kind, step, boosters) = difference > 0
            ? (rule.buffModificationType, rule.buffStep, rule.buffBoosters)
            : (rule.debuffModificationType, rule.debuffStep, rule.debuffBoosters);
        if (step <= 0) return;
        for (int i = GetCountOfStep(kind, Math.Abs(difference), rule.requiredPower, step); i > 0; i--)
            foreach (var booster in boosters) run.AddForAllBooster(booster);
    }
}
