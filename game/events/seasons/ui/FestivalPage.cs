namespace UI.Festivals;

/// <summary>
/// A window of a festival, other than its pass. It has the size and the head of the pass's window, so that the tabs seem to turn pages.
/// </summary>
public abstract class FestivalPage : PanelWindow
{
    public const float FrameWidth = 1020, FrameHeight = 1740;

    protected void Page(string titleKey, FestivalTopView top, Element body, TabRow tabs)
    {
        Frame(titleKey, FrameWidth).High(FrameHeight).Column(gap: 16).With(top, body, tabs);
        CloseOnTapBeside();
    }
}

/// <summary>Closes the window that it is in, as soon as the festival has no time left.</summary>
public sealed class ClosesWithFestival(FestivalModule festival) : Component
{
    protected override void Update(float dt)
    {
        if (!festival.IsOn) (Node as Window ?? Node.FindUp<Window>())!.Close();
    }
}

/// <summary>The head of a festival's windows: the time that is left, its emblem, and the level of its pass.</summary>
public abstract class FestivalTopView : Element
{
    readonly BattlePassProgressView levelProgress = new(84);
    readonly CountdownView timer = new("ends_in", Skin.Small);

    protected FestivalTopView(FestivalLook look) => this.Wide(Full).Column(gap: 14).With(
        timer,
        new OfferStage(150, look.Color).Holding(Row(gap: 16).Fill((16, 0)).With(
            Icon(look.Emblem, 140),
            levelProgress,
            Icon(look.PointsIcon, 84))));

    protected abstract FestivalModule Festival { get; }
    protected abstract IBattlePassModule Pass { get; }

    protected override void Awake()
    {
        levelProgress.Setup(Pass);
        timer.TimeLeft = Festival.GetTimeUntilReset;
        Add(new ClosesWithFestival(Festival));
    }
}

/// <summary>How a festival looks. `SpotId`: the station that opens it, whose title is the festival's name.</summary>
public sealed record FestivalLook(string SpotId, string Emblem, string PointsIcon, OfferColor Color)
{
    public static readonly FestivalLook
        Halloween = new("GreatPumpkin_Spot", "festival_pumpkin", "festival_lantern", OfferColor.Purple),
        Christmas = new("Fir_Spot", "festival_snowman", "snowflake", OfferColor.Blue);

    public string TitleKey => SpotId + "_title";
}
