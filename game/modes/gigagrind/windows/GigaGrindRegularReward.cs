namespace UI.Modes;

/// <summary>How many special drops of a grade a run brings.</summary>
public readonly record struct DropRange(Grade Grade, (int Fewest, int Most) Count, bool IsPassReward);

/// <summary>One kind of special drop. Those of the pass wait under a padlock, and lead to its offer.</summary>
public sealed class GigaGrindRegularReward : Element, IShows<DropRange>
{
    [Inject] readonly GigaGrindModule grind = null!;
    [Inject] readonly GigaGrindRewardsByGrade rewards = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Text caption;
    readonly Cell cell;
    readonly Picture energyMark, lockIcon;

    public GigaGrindRegularReward() => this.Column(gap: 8).With(
        caption = Small(),
        Stack().With(
            cell = new Cell(190),
            energyMark = Icon("grease", 64).At(TopLeft, -16, -6),
            lockIcon = Icon("lock", 76).At(BottomRight, -12, -8)));

    public DropRange Range { get; private set; }

    public void Show(DropRange range)
    {
        var (fewest, most) = (Range = range).Count;
        bool locked = lockIcon.Active = range.IsPassReward && !grind.IsRewardsPassActive;
        caption.Say(range.IsPassReward ? "grind_pass" : range.Grade.ToString());
        cell.Show(rewards[range.Grade].Icon, range.Grade, locked ? "" : fewest == most ? $"{most}" : $"{fewest}-{most}");
        cell.Clicked = locked ? () => windows.Show<GigaGrindRewardsPassWindow>() : null;
        energyMark.Grey = !grind.HasEnergyToStartGrind;
    }
}
