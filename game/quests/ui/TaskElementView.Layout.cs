/*
 * Lays out a task row and the scrolling list that holds such rows. The constructor builds each
 * part once and keeps it in a field; showing a task then only changes texts, art and visibility,
 * so one row can serve different tasks in turn. TaskListView hands its data to a ListView, which
 * shows it in rows of the given type.
 */
namespace UI.Quests;

partial class TaskElementView : Box
{
    /// <summary>
    /// Stars are made once, up to this number, so a task with 7 steps shows 5.
    /// </summary>
    const int MostSteps = 5;

    static readonly BoxStyle
        readyBg = Skin.Card with { Top = 0xFFEFA8, Bottom = 0xFFC94A, Lip = 0xD4900C },
        monthlyCardBg = Skin.Card with { Top = 0xB98BF5, Bottom = 0x8452D6, Lip = 0x56309C };

    readonly Element content, points;
    readonly Picture taskIcon, pointsIcon, completedPoi;
    readonly Picture[] stars = [.. Enumerable.Range(0, MostSteps).Select(_ => Icon("star", 30))];
    /// <summary>
    /// Room for two rewards: further ones are not shown, and a place without a reward is switched
    /// off.
    /// </summary>
    readonly ResourceItemView[] rewards = [new(108), new(108)];
    readonly Text title, progressText, pointsText, unlockText;
    readonly Bar progressImg;
    readonly Button claimButton, unlockButton;

    public TaskElementView() : base(Skin.Card)
    {
        // The claim handler reads Data at the moment of the click, so it claims the task shown
        // then, and does nothing before the first Show. The two buttons and the check share one
        // place, and ShowState leaves exactly one of them active. PointsIcon is only the first art
        // here: a subclass may set another after this constructor, and ShowRewards applies it.
        this.Size(Full, 152).Pad(new(20, 10, 18, 19)).Row(gap: 16).With(
            content = Row(gap: 16).Fill().With(
                Stack().Size(96).With(taskIcon = Icon("hub_notes", 92), Row(gap: -4).At(Bottom, 0, -14).With(stars)),
                Column(gap: 6, align: Center).Fill().With(
                    title = Number().Aligned(Align.Left).Wide(Full),
                    Row(gap: 12).Size(Full, 52).With(
                        progressImg = Progress(Tone.Gold).Size(Full, 46).With(progressText = Small()),
                        points = Row(gap: 2).With(pointsIcon = Icon(PointsIcon, 52), pointsText = Number().Colored(Skin.Highlight)))),
                rewards[0],
                rewards[1]),
            ButtonPlace = Stack().Size(176, 100).With(
                claimButton = new Button(Skin.Button(Tone.Green)) { Clicked = () => Data?.OnClaim?.Invoke() }.Fill().Pad(new(14, 0, 14, 13))
                    .With(new Text(Skin.Number.On(Tone.Green), "claim").Wide(Full)),
                unlockButton = new Button(Skin.Button(Tone.Blue)) { Clicked = OfferUnlock }.Fill().Pad(new(12, 0, 12, 13)).Row(gap: 2)
                    .With(Icon("lock", 48), unlockText = new Text(Skin.Number.On(Tone.Blue)).Wide(Full)),
                completedPoi = Icon("check", 84)));
    }

    /// <summary>A kind of row may hang something on its button.</summary>
    protected Element ButtonPlace { get; }
}

/// <summary>A sunk field with a scrolling list of tasks. It takes all the room that is left.</summary>
public sealed class TaskListView<TRow> : Box where TRow : Element, IShows<IProgressableData>, new()
{
    readonly ListView<IProgressableData, TRow> list;

    public TaskListView(Action<TRow>? made = null) : base(Skin.Well) =>
        this.Fill().Pad(4).With(list = new ListView<IProgressableData, TRow>(gap: 12, made: made).Fill().Pad(new(12, 20, 12, 20)));

    /// <summary>Shows the list from its top, where the rows are that can be claimed.</summary>
    public void Show(IReadOnlyList<IProgressableData> rows)
    {
        // The task windows call this on every refresh, so a claim also brings the list back to its
        // top.
        list.Offset = 0;
        list.Show(rows);
    }
}
