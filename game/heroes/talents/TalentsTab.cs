namespace Heroes;

/// <summary>Leads to the evening classes.</summary>
public sealed class TalentsTab() : HubTab("talent_book", "talents_button", "Talents_Door")
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly AccountProgressionTreeData data = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock? Lock => data.windowLock;
    protected override string? Mark => tree.CanAnyUpgrade ? "!" : null;
    protected override void Open() => windows.Show<AccountProgressionTreeWindow>();
}

/// <summary>The blackboard.</summary>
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
