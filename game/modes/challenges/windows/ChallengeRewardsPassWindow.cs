/*
 * Sells the pass and shows what buying it pays at once. The list comes from the same
 * GetClaimedRewards call that EndlessChallengeModule grants from when it handles the purchase, so
 * a change to one must be made to the other.
 */
namespace UI.Modes;

/// <summary>The pass that doubles the challenges' pay, and what it would pay at once.</summary>
public sealed class ChallengeRewardsPassWindow : PanelWindow
{
    [Inject] readonly ChallengeRewardsPassShopData item = null!;
    [Inject] readonly ChallengeStatisticModule statistics = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly Element immediateRewards;
    readonly RewardsGridView rewards;
    readonly ByRealShopElement buy;

    public ChallengeRewardsPassWindow()
    {
        Frame("challenge_pass_title", width: 1000).With(
            new ModePoster("double_pay", "challenge_pass_text", 0x7B25CC, 0xE06AC8, height: 300),
            immediateRewards = Column(gap: 12).With(Label("challenge_pass_now"), rewards = new RewardsGridView(columns: 4, mostRows: 1)),
            buy = new ByRealShopElement(Tone.Green).Wide(520));
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        buy.Setup(item);
        Listen<ChallengeRewardsPassBoughtEvent>(_ => Close());
    }

    protected override void OnShow()
    {
        rewards.UpdateContents(statistics.GetClaimedRewards(definitions.Campaign().levelsOrderConfigs));
        // With no claimed rewards there is nothing to pay again, so label and grid are hidden
        // together. The count is right only after UpdateContents.
        immediateRewards.Active = rewards.Cells.Count > 0;
    }
}
