namespace UI.Modes;

/// <summary>The Timetable: the quick way to the modes, one line each.</summary>
public sealed class DailyTrialWindow : CustomRenderWindow
{
    [Inject] readonly IReadOnlyList<DailyTrialElement> elements = null!;
    [Inject] readonly LocksResolver locks = null!;

    readonly Rows<DailyTrialElement, DailyTrialCard> cards;

    public DailyTrialWindow() => this.With(
        new Box(new(0x16306E, 0x1F8A9A, 0, 0, 0)) { Solid = true }.FillScreen(),
        Row(gap: 16).At(Top, 0, 20).With(Icon("station_timetable_icon", 130), Title("Timetable_Spot_title")),
        IconButton(Tone.Red, "close").At(TopRight, 24, 24).Do(b => b.Clicked = Close),
        new Scroll().Fill(new(0, 160, 0, 0)).Pad(24).Column(align: Top)
            .With(cards = new Rows<DailyTrialElement, DailyTrialCard>().Column(gap: 28)));

    protected override void OnShow()
    {
        // What can be played comes first: five lines are in sight, and the latest mode would be below them.
        cards.Show([.. elements.OrderByDescending(element => element.IsUnlocked(locks)).ThenBy(element => element.Place)]);
        this.PopInTurn(cards.Cells);
    }

    protected override void Appear()
    {
        Alpha = 0;
        this.FadeTo(1, 0.15f);
    }

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);
}

/// <summary>The board at the dock. It is marked when one of its modes is.</summary>
public sealed class OpenTimetableTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly IReadOnlyList<DailyTrialElement> elements = null!;
    [Inject] readonly LocksResolver locks = null!;

    protected override bool HasPoi
    {
        get
        {
            for (int i = 0; i < elements.Count; i++)
                if (elements[i].IsUnlocked(locks) && elements[i].ShowsPoi) return true;
            return false;
        }
    }

    protected override void Show()
    {
        ui.Show<DailyTrialWindow>();
        StopPlayerMove();
    }
}
