/*
 * Fits the shared two-board window to the Halloween event: it supplies the module and the boards,
 * and adds two resource counts to the head. When a plain roll can't be paid it switches to the
 * offers window, and leaving it reopens the last Halloween tab.
 */
namespace UI.Roulettes;

/// <summary>The wheel of Lantern Night.</summary>
public sealed class HalloweenRouletteWindow : EventRouletteWindow
{
    [Inject] readonly HalloweenRouletteModule module = null!;
    [Inject] readonly HalloweenBoards boards = null!;
    [Inject] readonly HalloweenModule halloween = null!;
    [Inject] readonly HalloweenTabsHelper tabs = null!;

    public HalloweenRouletteWindow() : base(new(skulls: 5)) =>
        Head.With(new GameResourceView("Token_Res", 230), new GameResourceView("Crystals_Res", 270));

    protected override IRouletteModule Module => module;
    protected override EventBoards Boards => boards;

    protected override void Awake()
    {
        base.Awake();
        Add(new ClosesWithFestival(halloween));
    }

    protected override void OfferMore() => windows.Switch<HalloweenOffersWindow>(this);

    protected override void Leave()
    {
        Close();
        tabs.OpenLastTabHalloweenWindow();
    }
}
