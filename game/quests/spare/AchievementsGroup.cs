/*
 * Bundles several achievements into one definition, handing them on as Members, and reports a
 * group without any.
 */
namespace Data.Tasks;

public sealed class AchievementsGroup : AchievementBase
{
    public required IReadOnlyList<Achievement> achievements { get; init; }

    internal override IReadOnlyList<Achievement> Members => achievements;

    protected override void Check(Action<string> fault)
    {
        if (achievements.Count == 0) fault("the group is empty");
    }
}
