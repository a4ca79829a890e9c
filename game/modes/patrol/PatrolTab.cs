namespace UI.Patrol;

public sealed class PatrolTab() : HubTab("hub_tram", "patrol_title", "Tram_Door")
{
    [Inject] readonly PatrolModule patrol = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override Lock Lock => definitions.Get<Meta.VisualTutorials.VisualTutorialItem>("Tram_Door").@lock;
    protected override string? Mark => patrol.CanClaimAnything ? "!" : null;
    protected override void Open() => windows.Show<PatrolWindow>();
}
