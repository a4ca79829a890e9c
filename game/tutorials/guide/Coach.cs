namespace UI.Guide;

/// <summary>
/// Knows which lessons are due: those that are new to the player. After a defeat, also all that make the hero stronger and are no habit
/// yet, until the player's might has grown or the next run begins.
/// </summary>
public sealed class Coach(IReadOnlyList<ILesson> lessons, MightModule might, PreferencesProvider preferences, Scope account) : IStart
{
    /// <summary>Saved, because many players close the game after a defeat, and need help when they come back.</summary>
    const string MightAtDefeat = "MightAtDefeat";
    const float NoDefeat = -1;

    /// <summary>The lessons that are due, the most urgent first.</summary>
    public IEnumerable<ILesson> Due =>
        lessons.Where(lesson => (lesson.IsNew || NeedsHelp && lesson is { Advice: not null, IsMastered: false }) && lesson.IsPossible);

    /// <summary>An upgrade that the player can pay now: the first to which the hand will lead, or else the first of all.</summary>
    public Advice? Advice => lessons.Where(lesson => lesson.Advice != null && lesson.IsPossible).MinBy(lesson => lesson.IsMastered)?.Advice;

    bool NeedsHelp =>
        preferences.Read(MightAtDefeat, NoDefeat) is > NoDefeat and var defeatMight && might.GetCurrentMight().defaultMight <= defeatMight;

    void IStart.Start()
    {
        account.Listen<DefeatEvent>(_ => preferences.Write(MightAtDefeat, might.GetCurrentMight().defaultMight));
        account.Listen<RunStartedEvent>(_ => preferences.Write(MightAtDefeat, NoDefeat));
    }
}
