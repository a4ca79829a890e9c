/*
 * Presents one paid lane as a card with a buy button and two shelves of rewards. The lane is fixed
 * at construction, while Setup takes the pass and can be repeated whenever that changes. Sum
 * gathers the unclaimed rewards of open or locked levels, merges equal ones, and each shelf shows
 * one such list.
 */
namespace UI.BattlePass;

/// <summary>A lane on sale: the sum of what it gives at once, of what it gives further on, and its price.</summary>
public sealed class QuestBattlePassPurchasePanel : Box
{
    readonly BattlePassType battlePassType;
    readonly ByRealShopElement buyButton = new();
    readonly Shelf unlocked = new("pass_at_once"), locked = new("pass_later");

    public QuestBattlePassPurchasePanel(BattlePassType lane) : base(lane.CardStyle())
    {
        battlePassType = lane;
        this.Wide(Full).Pad(new(24, 20, 24, 32)).Column(gap: 12).With(
            Row(gap: 16).Wide(Full).With(
                Icon(lane.Ticket(), 136),
                Heading(lane.NameKey()).Aligned(Align.Left).Wide(Full),
                buyButton.Wide(300)),
            unlocked,
            locked);
    }

    /// <summary>What the lane shows on its open or on its locked levels. Equal things become one sum.</summary>
    public static List<IRewardCellData> Sum(IBattlePassModule pass, BattlePassType lane, bool open) =>
    [
        .. pass.GetActiveSteps()
            .Where(level => level.Record.isLevelUnlocked == open && !level.Record.IsClaimed(lane))
            .SelectMany(level => level.Step.GetRewards(lane)).Select(pass.GetPreview)
            .GroupBy(reward => (reward.Resource, reward.Grade, (reward as HiddenRewardData)?.Icon))
            .Select(equal => WithCount(equal.First(), equal.Sum(reward => reward.Count))),
    ];

    /// <summary>
    /// Makes a new reward instead of changing the pass's own: previews of 100 and 50 of one
    /// resource and grade become one cell of 150. A surprise is copied as a surprise, so its icon
    /// survives.
    /// </summary>
    static IRewardCellData WithCount(IRewardCellData one, int count) =>
        one is HiddenRewardData surprise ? surprise with { Count = count } : new ResourceRewardData(one.Resource, count, one.Grade);

    public void Setup(IBattlePassModule pass)
    {
        buyButton.Setup(pass.GetBPShopData().For(battlePassType));
        // Open levels pay out on purchase, locked ones later. Claimed levels count in neither sum.
        unlocked.Show(Sum(pass, battlePassType, open: true));
        locked.Show(Sum(pass, battlePassType, open: false));
    }

    sealed class Shelf : Box
    {
        readonly Rows<IRewardCellData, SmallCell> cells = new();

        public Shelf(string titleKey) : base(Skin.Well) => this.Wide(Full).Pad(new(8, 10, 8, 8)).Column().With(
            Small(titleKey),
            new Scroll().Size(Full, 136).Row().With(cells.Row(gap: 12).Pad((16, 0))));

        public void Show(List<IRewardCellData> rewards)
        {
            // An empty shelf vanishes with its title, for example the lower one once no locked
            // level has rewards left.
            Active = rewards.Count > 0;
            cells.Show(rewards);
        }
    }

    sealed class SmallCell() : ResourceItemView(116);
}
