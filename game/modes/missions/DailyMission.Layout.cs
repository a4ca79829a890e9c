using Data.GameResources;
using UI.Episodes;

namespace UI.Modes;

partial class DailyMission
{
    const float DefaultHeight = 180, SelectedHeight = 380;

    /// <summary>More than these shrink to fit.</summary>
    const int FullSizeRewards = 3;

    readonly Picture icon;
    readonly Text nameText, gradeText, powerText, descText;
    readonly AmountChip time;
    readonly Rows<IRewardCellData, RewardCell> rewards;
    readonly Element power, details;
    readonly EnterCostView price;
    readonly ClubButton sweep, vipStart;
    readonly AdvertisementContainer adStart;

    public DailyMission() : base(Skin.Card) => this.Size(Full, DefaultHeight).With(
        Icon("glow", 220).At(TopLeft, -14, -24).Faded(0.5f),
        icon = Icon("parcel_token", 150).At(TopLeft, 20, 10),
        nameText = new Text(Skin.Heading with { Align = Align.Left }).Wide(330).At(TopLeft, 184, 22),
        Row(gap: 14).At(TopLeft, 184, 88).With(
            time = new AmountChip("stopwatch"),
            gradeText = Small(),
            power = Row(gap: 4).With(Icon("might", 44), powerText = Small().Colored(Skin.Highlight))),
        rewards = new Rows<IRewardCellData, RewardCell> { Origin = Right }.Row(gap: 10).At(TopRight, 22, 22),
        details = Column(gap: 10).Wide(890).At(Top, 0, 172).With(
            descText = Body().Wide(Full).Colored(Skin.White),
            Row(gap: 20).With(
                sweep = new ClubButton("mode_sweep").Wide(380),
                vipStart = new ClubButton("missions_more").Wide(440),
                adStart = new AdvertisementContainer("episode_start", Tone.Gold).Wide(560),
                StartButton = Button(Tone.Gold, "episode_start", letters: Skin.Heading).Size(440, 124).With(price = new(Skin.Heading)))));

    public Button StartButton { get; }

    void ShowGrade(Grade grade)
    {
        var (frame, field) = Skin.Cell((int)grade.MainGrade());
        Style = Skin.Card with { Top = field.Bottom, Bottom = field.Top, Lip = frame.Lip };
        gradeText.Say(grade.ToString());
    }

    sealed class RewardCell() : ResourceItemView(128);
}
