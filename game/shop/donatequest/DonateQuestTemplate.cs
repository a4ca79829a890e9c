/*
 * Draws one level as a row: its rewards, its price, and a button to claim it or to go to the shop.
 * The list hands it a level index through Show, which reads everything anew from the module and
 * stores nothing but that index. A claim goes to the module, whose event makes the window refresh
 * its rows.
 */
namespace UI.DonateQuest;

/// <summary>One level of the Tip Jar, on a line that is lit as far as the player has come.</summary>
public sealed class DonateQuestTemplate : Element, IShows<int>
{
    [Inject] readonly DonateQuestModule module = null!;
    [Inject] readonly DonateQuestConfig config = null!;
    [Inject] readonly IStoreManager store = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Rows<IRewardCellData, RewardResourceItemViewWithClaimedIcon> views = new();
    readonly Box lineTop, lineBottom, card;
    readonly Picture hexagon;
    readonly Text levelText, priceText;
    readonly Button claimBtn, topUpBtn;
    int index;

    public DonateQuestTemplate()
    {
        this.Size(880, 240).With(
            lineTop = new Box(default).Size(20, 120).At(TopLeft, 44),
            lineBottom = new Box(default).Size(20, 120).At(BottomLeft, 44),
            hexagon = Icon("level_badge", 96).At(Left, 6).With(levelText = Label()),
            card = Card().Size(760, 224).At(Right).Row(gap: 20).With(
                views.Row(gap: 12),
                priceText = Heading().Wide(Full),
                claimBtn = Button(Tone.Green, "claim").Wide(270),
                topUpBtn = Button(Tone.Blue, "hub_shop", "shop").Wide(270)));
        claimBtn.Add(new ScaleAnimation(1.06f, 1, 1));
        // The handler is set once but reads the index at each click, so it follows the row when
        // Show gives it another level.
        claimBtn.Clicked = () => module.Claim(index);
        topUpBtn.Clicked = () => windows.Show<MetaShopWindow>().SetScroll(0);
    }

    public void Show(int level)
    {
        index = level;
        // -1 when no level is reached, which makes level 0 the next one.
        int last = module.GetIndexOfLastUnlockedReward();
        bool claimed = module.WasRewardClaimed(level);
        views.Show(module.GetRewards(level));
        // Must follow views.Show, which puts this level's rewards into the cells.
        foreach (var view in views.Cells) view.IsClaimed = claimed;
        bool isGold = config.Rewards[level].ShouldBeGoldTicket;
        card.Style = isGold ? Skin.Cell((int)Grade.Legendary).Frame with { Radius = Skin.Card.Radius } : Skin.Card;
        card.Alpha = claimed ? 0.6f : 1;
        claimBtn.Active = module.CanClaimReward(level);
        // Reads the claim button's state from the line above: a claimed level shows neither
        // button, an unreached one shows this.
        topUpBtn.Active = !claimed && !claimBtn.Active;
        priceText.Value = DonateQuestWindow.FormatAmount(module.GetLevelPointBorders(level).Threshold, store);
        levelText.Value = (level + 1).Prettify();
        lineTop.Active = level > 0;
        lineBottom.Active = level < module.LevelCount - 1;
        // The line is lit down to the next level's badge. With last = 1, row 1 is lit on both
        // sides, row 2 only above its badge, and row 3 is dark with a grey badge.
        lineTop.Style = Line(level <= last + 1);
        lineBottom.Style = Line(level <= last);
        hexagon.Grey = level > last + 1;
    }

    static BoxStyle Line(bool isLit) => isLit ? new(Skin.Highlight, Skin.Highlight, 0, 0, 0) : new(Skin.Ink, Skin.Ink, 0, 0, 0);
}
