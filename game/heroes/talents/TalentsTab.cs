namespace Heroes;

/// <summary>The tab that opens the talents, which the player knows as evening classes.</summary>
public sealed class TalentsTab() : HubTab("talent_book", "talents_button", "Talents_Door")
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly AccountProgressionTreeData data = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock? Lock => data.windowLock;
    protected override string? Mark => tree.CanAnyUpgrade ? "!" : null;
    protected override void Open() => windows.Show<AccountProgressionTreeWindow>();
}

/// <summary>The blackboard at the dock, which opens the talents.</summary>
public sealed class OpenAccountLevelTreeTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly AccountProgressionTreeModule progressionTreeModule = null!;

    protected override bool HasPoi => progressionTreeModule.CanAnyUpgrade;

    protected override void Show()
    {
        ui.Show<AccountProgressionTreeWindow>();
        StopPlayerMove();
    }
}
