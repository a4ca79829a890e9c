namespace UI.VisualTutorials;

/// <summary>
/// Introduces the errands. They lie behind the ferry, which has no door of its own, so their icon flies to the ferry's sign.
/// </summary>
sealed class ErrandsIntroduction(Node dock, Canvas canvas) : IStartWindow
{
    public WindowType Type => WindowType.VisualTutorialUI;
    public PopUpRank Rank => PopUpRank.News;
    public bool HasFollowUps => false;
    public bool CanShow => Errands.IsNewUnlock;

    Door Errands => field ??= dock.Add(new Node { Name = "errands" }).Add(new Door(canvas));

    public Task Show() => Errands.ShowTutorialWindow();

    sealed class Door(Canvas canvas) : VisualTutorialElement("Errands_Door")
    {
        [Inject] readonly ILocalizationManager texts = null!;

        public override Node Target => (Node?)canvas.Find<HubBattleButton>() ?? Node;

        public override Task ShowTutorialWindow() => Introduce(texts.Localize("errands_title"), "errand");
    }
}
