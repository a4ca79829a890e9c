/*
 * Shows the festival's plots with a button that sows them all, and defines the tab that leads
 * here. OnShow hands the pumpkin module to the plots, which do the sowing when the button is
 * pressed. WasFarmUpdated then asks for a refresh, and that only decides whether the button can be
 * pressed.
 */
namespace UI.Festivals;

public sealed class PumpkinFarmWindow : FestivalPage
{
    [Inject] readonly PumpkinFarmModule farm = null!;
    [Inject] readonly HalloweenTabsHelper tabs = null!;

    readonly LandPlots plots = new(OfferColor.Purple);
    readonly Button sowAllButton = Button(Tone.Gold, "farm_sow_all", letters: Skin.Heading).Size(400, 128);

    public PumpkinFarmWindow() => Page("pumpkins_title",
        new HalloweenBattlePassTopView(),
        Column(gap: 16).Fill()
            .With(plots, Row(gap: 24).Wide(Full).Pad(new(24, 0, 0, 0)).With(new GameResourceView("Coins_Res", 270), Space(), sowAllButton)),
        HalloweenTabs.Row());

    protected override void Awake()
    {
        base.Awake();
        sowAllButton.Clicked = plots.SowPumpkins;
        // The event does not say which farm has changed, so another farm's change refreshes this
        // button too.
        Listen<WasFarmUpdated>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        tabs.SaveLastOpenedTab(HalloweenTabType.Farm);
        plots.Show(farm);
    }

    protected override void Refresh() => sowAllButton.Interactable = farm.CanSowPumpkins;
}

sealed class FarmHalloweenTab() : WindowTab<PumpkinFarmWindow>("patch_pumpkin", "farm_tab_plots")
{
    [Inject] readonly PumpkinFarmModule farm = null!;

    protected override bool ShouldShowPoi => farm.ShouldShowPoi;
}
