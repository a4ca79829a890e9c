namespace UI.GlobalLeaderboards;

/// <summary>
/// The season ticket and the default board take turns in one place of the main screen. The ticket stays in front while it has gifts, and
/// neither gives way under the pointer.
/// </summary>
public sealed class ResourceHudPanelsController : Element
{
    const float AutoScrollDelay = 5, ScrollSeconds = 0.5f;
    const int PassPanel = 0, BoardPanel = 1;

    /// <summary>The arrow's width. It stands between chat line and panel, because a tap above them is meant for the dock.</summary>
    const float ArrowWide = 72;

    [Inject] readonly GlobalLeaderboardsModule boards = null!;
    [Inject] readonly GlobalLeaderboardsConfig config = null!;
    [Inject] readonly VisualTutorialsModule doors = null!;

    readonly QuestBattlePassBanner questBattlePassView = new();
    readonly ResourceHudPanelCarousel carousel = new();
    readonly Element passCell, boardCell, controls;
    readonly Element progressCircle1 = Dot(), progressCircle2 = Dot();
    readonly Button prevBtn = Arrow("page_back"), nextBtn = Arrow("page_next");
    float delay;
    int activePanel;
    bool passWasWaiting;

    public ResourceHudPanelsController() => this.Size(460, 96).With(
        carousel.With(passCell = Cell(questBattlePassView), boardCell = Cell(new LeaderboardPanel())).Hidden(),
        controls = Stack().Size(ArrowWide, 96).At(Left, -ArrowWide - 4).Hidden().With(
            prevBtn,
            nextBtn,
            Row(gap: 8).At(Bottom, 0, 14).With(progressCircle1, progressCircle2)));

    /// <summary>The season ticket has gifts, or is about to be introduced.</summary>
    bool PassWaits =>
        passCell.Active && (questBattlePassView.WantsAttention || !questBattlePassView.IsIntroduced && !questBattlePassView.IsLocked);

    /// <summary>The board appears when its door is introduced, not before.</summary>
    bool HasBoard => boards.CanShowLeaderboard(boards.LeaderboardType)
        && (config.OpenLock is not ByDoorLock { door: var door } || doors.IsShown(door.id));

    protected override void Awake()
    {
        RefreshEvery = 0.3f;
        prevBtn.Clicked = () => carousel.GoTo(PassPanel, seconds: 0);
        nextBtn.Clicked = () => carousel.GoTo(BoardPanel, seconds: 0);
    }

    protected override void Refresh()
    {
        passCell.Active = questBattlePassView.Available;
        boardCell.Active = HasBoard;
        carousel.Active = passCell.Active || boardCell.Active;
        controls.Active = carousel.Movable = passCell.Active && boardCell.Active;
        if (PassWaits && !passWasWaiting) carousel.GoTo(PassPanel, seconds: 0);
        passWasWaiting = PassWaits;
        (progressCircle1.Alpha, progressCircle2.Alpha) = activePanel == PassPanel ? (1f, 0.4f) : (0.4f, 1f);
        prevBtn.Active = activePanel != PassPanel;
        nextBtn.Active = activePanel == PassPanel;
    }

    protected override void Update(float dt)
    {
        if (!controls.Active) return;
        if (carousel.Current != activePanel)
        {
            activePanel = carousel.Current;
            delay = 0;
            RefreshSoon();
        }
        delay += dt;
        if (delay <= AutoScrollDelay || passWasWaiting && activePanel == PassPanel || Covers(Canvas!.Input.Pointer)) return;
        delay = 0;
        carousel.GoTo(activePanel == PassPanel ? BoardPanel : PassPanel, ScrollSeconds);
    }

    static Element Cell(Element panel) => Stack().Size(ResourceHudPanelCarousel.Step, 96).Hidden().With(panel);
    static Box Dot() => new Box(new(Skin.White, Skin.White, Skin.Ink, 4, 10)).Size(20);
    static Button Arrow(string icon) => new Button(Skin.Chip with { FaceAlpha = 0.85f }).Fill().With(Icon(icon, 44).At(Top, 0, 12));

    /// <summary>
    /// Larger than a panel, to leave room for its badge. Panels are made only once, because the season ticket is introduced only once.
    /// </summary>
    sealed class ResourceHudPanelCarousel : Scroll
    {
        public const float Step = 500;
        const float SlideShare = 0.08f;

        public ResourceHudPanelCarousel()
        {
            Glide.Step = Step;
            ClipFade = 0;
            this.Size(Step, 140).Row(align: Left);
        }

        public int Current => Offset > Step / 2 ? BoardPanel : PassPanel;

        public void GoTo(int panel, float seconds) => ScrollTo(panel * Step, seconds);

        /// <summary>The chat's line lies beside it, so a panel moves only a little, and fades on the way.</summary>
        protected override void Follow()
        {
            base.Follow();
            float distance = Shift.X;
            for (int i = 0; i < Children.Count; i++)
            {
                if (Children[i] is not Element { Active: true } cell) continue;
                cell.Position = new(-distance * (1 - SlideShare), 0);
                cell.Alpha = MathF.Max(0, 1 - MathF.Abs(distance) / (Step / 2));
                cell.Touchable = cell.Alpha > 0;
                distance += Step;
            }
        }
    }
}
