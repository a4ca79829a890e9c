/*
 * Sells the giga grind's rewards pass and its energy. The pass window makes a card for each period
 * on sale and closes when a pass has been bought. The energy window takes its selling from
 * BuyRestorableResourceWindow, and adds the refill rule and a button that leads to the pass window
 * while no pass is active.
 */
namespace UI.Modes;

/// <summary>The rewards pass of the giga grind, for each period that is on sale.</summary>
public sealed class GigaGrindRewardsPassWindow : PanelWindow
{
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly Element offers;

    public GigaGrindRewardsPassWindow()
    {
        Frame("grind_pass", width: 1000).With(
            new ModePoster("lucky_box_icon", "grind_pass_text", 0x128A8A, 0x7FD8A0, height: 300),
            offers = Column(gap: 20).Wide(Full));
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        // The cards are made once, the shortest period first.
        foreach (var item in definitions.GetAllOf<GigaGrindRewardsPassShopData>().OrderBy(item => item.ActivationPeriod.Seconds))
        {
            var days = Heading().Wide(Full);
            var buy = new ByRealShopElement(Tone.Green);
            offers.Add(Card().Wide(Full).Row(gap: 20).With(Icon("calendar", 110), days, buy));
            // Days is the whole days only, so a period of 36 hours would read as 1.
            days.Say("grind_pass_days", ((TimeSpan)item.ActivationPeriod).Days);
            buy.Setup(item);
        }
        Listen<GigaGrindRewardsPassBoughtEvent>(_ => Close());
    }
}

/// <summary>The giga grind's energy, sold like any other, with a way to the pass.</summary>
public sealed class BuyEnergyForGigaGrindWindow : BuyRestorableResourceWindow
{
    [Inject] readonly GigaGrindConfig config = null!;
    [Inject] readonly GigaGrindModule grind = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Text rule;
    readonly Button pass;

    public BuyEnergyForGigaGrindWindow() => ContentPanel.With(
        rule = Small().Wide(Full).Colored(Skin.Pale),
        pass = Button(Tone.Blue, "grind_pass", "lucky_box_icon").Wide(520));

    protected override string Placement => nameof(BuyEnergyForGigaGrindWindow);
    protected override string ResultOfAd => "windowClosed";

    protected override void Awake()
    {
        base.Awake();
        // The resource is fixed here, so whoever opens the window passes no parameters.
        SetParameters(config.Energy);
        pass.Clicked = () => windows.Show<GigaGrindRewardsPassWindow>();
    }

    protected override void Refresh()
    {
        base.Refresh();
        // The settings depend on the locks, so they are read at each Refresh. The interval is
        // written in minutes, with 90 seconds as 1.5.
        var (interval, cap) = config.Energy.GetSettings(locks);
        rule.Say("grind_energy_rule", interval.TotalMinutes.Written(), cap);
        pass.Active = !grind.IsRewardsPassActive;
    }
}
