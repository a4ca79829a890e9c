/*
 * Shows one phase at a time, chosen by tabs, with its tasks and the reward for finishing it.
 * `currentPhaseIndex` is the state that ties the parts together: tabs set it, Refresh reads it,
 * and the claim button uses it when clicked. Awake builds the tabs and picks the first phase to
 * show, so ScheduleIndex must be set by then; quest events afterwards ask for a refresh.
 */
namespace UI.ResourceSpend;

/// <summary>The event's first page: a phase's tasks, below the reward for doing them all.</summary>
public sealed class ResourceSpendQuestsWindow : ResourceSpendWindow
{
    [Inject] readonly ResourceSpendQuestsModule quests = null!;
    readonly TaskListView<EventTaskElementView> tasks = new();
    readonly Rows<IRewardCellData, PhaseReward> rewards = new();
    /// <summary>
    /// Left empty by the constructor, because the number of phases depends on the schedule; Awake
    /// puts the tabs in.
    /// </summary>
    readonly Element tabPlace = Stack().Wide(Full);
    readonly Text phaseHeaderText = new(Skin.Heading with { Wrap = true }), phaseDescText = Number();
    readonly Button claimPhaseRewardBtn = Button(Tone.Green, "claim").Size(260, 112);
    readonly Text completedText = Label("offers_taken").Wide(260);
    int currentPhaseIndex;

    public ResourceSpendQuestsWindow() => Page("spend_tab_quests",
        tabPlace,
        new OfferStage(210, OfferColor.Yellow).Holding(Row(gap: 24).Fill().Pad((28, 0)).With(
            new Overflow(rewards.Row(gap: 12), longest: 260, sideways: true),
            Column(gap: 4).Wide(Full).With(phaseHeaderText.Wide(Full).Aligned(Align.Left), phaseDescText.Wide(Full).Aligned(Align.Left)),
            claimPhaseRewardBtn,
            completedText)),
        tasks);

    protected override string? TitleKey => quests.ConfigOf(ScheduleIndex)?.TitleLocalizationKey;

    protected override void Awake()
    {
        base.Awake();
        var phases = Enumerable.Range(0, quests.ConfigOf(ScheduleIndex)?.AllDaysTasks.Count ?? 0).ToArray();
        tabPlace.Add(new TabRow([.. phases.Select(PhaseTab)]));
        // Opens the first phase that still has something to claim or to finish. If the rewards of
        // phases 0 and 1 are taken but a task in 1 is unclaimed, it opens 1; without that task it
        // goes on to 2. If none qualifies, the default is 0.
        currentPhaseIndex = phases.FirstOrDefault(
            day => quests.ShouldShowPhasePoi(ScheduleIndex, day) || !quests.WasPhaseRewardClaimed(ScheduleIndex, day));
        claimPhaseRewardBtn.Clicked = () => quests.TryClaimPhaseReward(ScheduleIndex, currentPhaseIndex);
        Listen<OnEventQuestsUpdated>(_ => RefreshSoon());
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
        Listen<QuestOrAchievementClaimedEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        var (completed, all) = quests.GetDayQuestsCompletedAndAllCount(ScheduleIndex, currentPhaseIndex);
        bool claimed = quests.WasPhaseRewardClaimed(ScheduleIndex, currentPhaseIndex);
        tasks.Show(quests.GetDayQuests(ScheduleIndex, currentPhaseIndex));
        rewards.Show(quests.GetPhaseRewards(ScheduleIndex, currentPhaseIndex));
        foreach (var cell in rewards.Cells) cell.IsClaimed = claimed;
        phaseHeaderText.Say("spend_phase_prize", currentPhaseIndex + 1);
        phaseDescText.Say("spend_phase_done", completed, all);
        // The button stays visible but disabled while tasks are open, and gives way to the "taken"
        // label once the reward is claimed.
        claimPhaseRewardBtn.Active = !claimed;
        completedText.Active = claimed;
        claimPhaseRewardBtn.Interactable = quests.CanClaimPhaseReward(ScheduleIndex, currentPhaseIndex);
    }

    /// <summary>
    /// `day` is zero-based as in the module; only the captions add 1, so day 0 reads as phase 1.
    /// </summary>
    Tab PhaseTab(int day)
    {
        var tab = new PageTab(null, null)
        {
            Current = () => currentPhaseIndex == day,
            Marked = () => quests.ShouldShowPhasePoi(ScheduleIndex, day),
            Chosen = () =>
            {
                currentPhaseIndex = day;
                RefreshSoon();
            },
        };
        tab.Caption.Say("spend_phase", day + 1);
        return tab;
    }

    sealed class PhaseReward() : RewardResourceItemViewWithClaimedIcon(150);
}
