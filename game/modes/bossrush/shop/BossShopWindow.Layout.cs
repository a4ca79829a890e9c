/*
 * Lays out the shop window: reset countdown and balance, level progress, and a scroll that opens
 * with the real money offers. The level groups are added below them in Awake.
 */
namespace UI.BossRush;

partial class BossShopWindow
{
    /// <summary>
    /// Shared with LevelOffers, whose three columns with gaps of 16 take 3 * 276 + 32 = 860 of the
    /// window's 980.
    /// </summary>
    public const float CellWidth = 276;

    readonly CountdownView countdown;
    readonly Text level, progressText;
    readonly Bar progress;
    readonly Scroll scroll;
    readonly Element realMoneyOffers;

    public BossShopWindow() => Frame("boss_shop_title", width: 980).With(
        Row(gap: 24).Wide(Full).With(countdown = new CountdownView("resets_in"), Space(), new GameResourceView("Memo_Res", 240)),
        Card().Wide(Full).Row(gap: 20).With(
            level = Heading().Wide(220).Colored(Skin.Highlight),
            Stack().Size(Full, 56).With(progress = Progress(Tone.Gold).Fill(), progressText = Number().Wide(540))),
        scroll = new Scroll().Size(Full, 1200).Pad(new(0, 76, 0, 16)).Column(gap: 20, align: Top).With(
            Row(gap: 24).With(realMoneyOffers = Row(gap: 16), new VipDailyReward(VipDailyRewardType.BossRush)),
            Body("boss_shop_text").Wide(Full)));
}
