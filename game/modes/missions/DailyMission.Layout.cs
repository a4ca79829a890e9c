/*
 * Builds the mission card's elements once, in the constructor, and colours the card by grade. The
 * constructor fills the readonly fields that Show and ShowButtons write to later, so showing
 * another mission changes texts and visibility but builds no new layout. The head holds icon, name
 * and prizes; the details below it hold the description and the ways to start.
 */
namespace UI.Modes;

partial class DailyMission
{
    /// <summary>
    /// The details begin at 204, so a folded card of 214 has no room for them, while an unfolded
    /// one leaves them 206.
    /// </summary>
    const float DefaultHeight = 214, SelectedHeight = 410;

    readonly Picture icon;
    readonly Text nameText, gradeText, powerText, descText;
    readonly AmountChip time;
    readonly Overflow prizes;
    readonly Rows<IRewardCellData, RewardCell> rewards;
    readonly Element power, details;
    readonly EnterCostView price;
    readonly ClubButton sweep, vipStart;
    readonly AdvertisementContainer adStart;

    public DailyMission() : base(Skin.Card) => this.Size(Full, DefaultHeight).With(
        Icon("glow", 220).At(TopLeft, -14, -10).Faded(0.5f),
        icon = Icon("parcel_token", 150).At(TopLeft, 20, 24),
        Row(gap: 14).Wide(744).At(TopLeft, 184, 12).With(
            nameText = new Text(Skin.Heading with { Align = Align.Left }).Wide(Full),
            gradeText = Number(),
            power = Row(gap: 4).With(Icon("might", 44), powerText = Number().Colored(Skin.Highlight)),
            time = new AmountChip("stopwatch")),
        prizes = new Overflow(rewards = new Rows<IRewardCellData, RewardCell>().Row(gap: 8), longest: 744, sideways: true)
            .At(TopLeft, 184, 76),
        details = Column(gap: 10).Wide(890).At(Top, 0, 204).With(
            descText = Body().Wide(Full),
            Row(gap: 20).With(
                sweep = new ClubButton("mode_sweep").Wide(380),
                vipStart = new ClubButton("missions_more").Wide(440),
                adStart = new AdvertisementContainer("episode_start", Tone.Gold).Wide(560),
                StartButton = Button(Tone.Gold, "episode_start", letters: Skin.Heading).Size(440, 124).With(price = new(Skin.Heading)))));

    public Button StartButton { get; }

    void ShowGrade(Grade grade)
    {
        // The colours follow the main grade, but the text names the exact one. The cell's field is
        // turned over: its bottom colour becomes the card's top.
        var (frame, field) = Skin.Cell((int)grade.MainGrade());
        Style = Skin.Card with { Top = field.Bottom, Bottom = field.Top, Lip = frame.Lip };
        gradeText.Say(grade.ToString());
    }

    sealed class RewardCell() : ResourceItemView(116);
}
