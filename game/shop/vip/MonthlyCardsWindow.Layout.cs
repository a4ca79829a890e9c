/*
 * Builds the window's tree: a scroll with the card's banner, the gifts of the day, the foldable
 * perks and the shelf. The constructor keeps the elements that change later in fields, and the
 * other part of the class wires and refreshes them.
 */
namespace UI.MonthlyCards;

partial class MonthlyCardsWindow
{
    readonly Rows<IRewardCellData, RewardResourceItemViewWithClaimedIcon> gifts = new();
    readonly CountdownView membershipTimer = new("club_time_left"), rewardTimer = new("daily_next_in");
    readonly MonthlyCardView perks = new();
    readonly VipSaleShopElement priceBtn = new();
    readonly Button claimBtn, foldBtn;
    readonly Picture foldArrow;
    readonly Text durationText;

    /// <summary>
    /// The price button, claim button and reward timer are stacked in one place, so Refresh must
    /// leave just one of them active. The duration text and the membership timer take turns in the
    /// same way. The arrow starts at 90, the turn that SetActiveDropDown gives to unfolded perks.
    /// </summary>
    public MonthlyCardsWindow() => Frame("club_title", width: 1008).With(
        Well().Size(Full, 1560).Pad((0, 4)).With(new Scroll().Fill().With(Column(gap: 24).Wide(Full).Pad(24).With(
            new Box(Skin.Cell((int)Grade.Legendary).Frame with { Radius = 32 }).Wide(Full).Pad(new(12, 12, 12, 22)).With(
                new Box(Skin.Cell((int)Grade.Legendary).Field with { Radius = 20 }) { Clips = true }.Size(Full, 250).With(
                    Icon("rays", 760).Faded(0.45f).At(Center, -270),
                    Icon("club_card", 280).At(Center, -270),
                    Column(gap: 14).Wide(520).At(Right, 24).With(
                        new Text(Skin.Heading with { Wrap = true, Size = 42 }, "club_motto").Wide(Full),
                        durationText = Number("club_thirty_days").Wide(Full).Colored(Skin.Highlight),
                        membershipTimer))),
            Card().Wide(Full).Column(gap: 10).With(
                Label("club_every_day"),
                gifts.Grid(4, gap: 24),
                Stack().Size(Full, 168).Pad(new(0, 40, 0, 0)).With(        // room for the chips that a sale shows above the price
                    priceBtn.Size(560, 128),
                    claimBtn = Button(Tone.Green, "claim", letters: Skin.Title).Size(560, 128),
                    rewardTimer)),
            foldBtn = new Button(default).Size(Full, 72).Row().With(
                Heading("club_perks").Colored(Skin.Highlight), Space(), foldArrow = Icon("page_next", 56).Turned(90)),
            perks,
            new VipShopView()))));
}
