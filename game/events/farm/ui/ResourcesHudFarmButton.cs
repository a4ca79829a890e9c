/*
 * Opens the farm window from the hub, is available while the farm has time left, and carries a "!"
 * when the farm, its trader or its offers ask for attention.
 */
namespace UI.Farm;

/// <summary>There while the farm is on. Its name and its time take turns.</summary>
public sealed class ResourcesHudFarmButton() : HubButton(Tone.Green, "hub_farm", "farm_button", "RoofGarden_Door")
{
    const float ChangeTextDelay = 4;

    [Inject] readonly FarmModule farm = null!;
    [Inject] readonly FarmOffersModule offers = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public override bool Available => farm.TimeLeft > TimeSpan.Zero;
    protected override string? Mark => farm.ShouldShowPoi || farm.ShouldShowTraderPoi || offers.ShouldShowPoi ? "!" : null;

    protected override void Open() => windows.Show<FarmWindow>();

    protected override void Awake()
    {
        base.Awake();
        ShowCountdown(() => farm.TimeLeft);
    }

    protected override void Refresh()
    {
        base.Refresh();
        // The switch comes from the clock, with no state: in each 8 seconds the first 4 give false
        // and the rest true. At 13 s, 13 % 8 = 5, so the name is asked for.
        ShowName(Loop.RealTime % (2 * ChangeTextDelay) > ChangeTextDelay);
    }
}
