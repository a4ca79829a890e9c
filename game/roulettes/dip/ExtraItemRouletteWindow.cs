/*
 * Lets the player roll the Lucky Dip and raise its level, offering one of three buttons at a time.
 * A roll goes through StartRolling to the module, which pays and draws, and then to the slot
 * machine, which only plays the result. The machine reports its changes back, and Refresh reads
 * the module again for the buttons, the progress and the guaranteed reward. The page class at the
 * end feeds the tab's marks.
 */
namespace UI.Roulettes;

public sealed class ExtraItemRouletteWindow : BroomWindow, ISpinningWindow
{
    const string Placement = "ExtraItemRoulette";

    [Inject] readonly ExtraItemRouletteModule module = null!;
    [Inject] readonly ShortageOffers offers = null!;

    readonly SlotMachine machine = new(OfferColor.Green, "dip_rules");
    readonly RewardResourceItemView guaranteedReward = new(170);
    readonly Bar progressBar = Progress(Tone.Gold);
    readonly Text lvlCountText = Heading(), progressBarText = Number();
    readonly RollButton rollButton = new(Tone.Gold);
    readonly AdvertisementContainer adContainer = new("wheel_spin", Tone.Gold);
    readonly Button raiseLevelButton;
    readonly Picture glow;

    public ExtraItemRouletteWindow() => Page("dip_title").With(
        Row(gap: 36).Wide(Full).With(Body("dip_teaser").Aligned(Align.Left).Wide(Full), new GameResourceView("Token_Res", 230)),
        machine,
        Card().Wide(Full).Pad(new(28, 24, 28, 33)).Row(gap: 28).With(
            Column(gap: 12).Wide(Full).With(
                lvlCountText.Aligned(Align.Left).Wide(Full),
                progressBar.Size(Full, 60).With(progressBarText.Wide(Full))),
            Stack().Size(170).With(glow = Icon("glow", 340).Tinted(Skin.Highlight), guaranteedReward)),
        Stack().Fill().With(
            rollButton.Wide(520),
            adContainer.Size(520, 140),
            raiseLevelButton = Button(Tone.Green, "dip_raise", letters: Skin.Title).Size(600, 152)));

    protected override void Awake()
    {
        base.Awake();
        machine.Setup(module, Placement);
        machine.Changed = RefreshSoon;
        glow.Add(new ScaleAnimation(0.9f, 1.25f, 0.6f));
        rollButton.Button.Clicked = () => StartRolling(byAd: false);
        // The module checks the roll count itself, so a press that comes too early does nothing.
        raiseLevelButton.Clicked = () => module.TryRaiseLevel();
        adContainer.Setup(Placement, _ => StartRolling(byAd: true));
    }

    protected override void Refresh()
    {
        bool isIdle = !machine.IsRolling;
        // During a spin the choice of buttons stays as it was, though the module has already
        // counted the roll. Otherwise the raise button would appear before the reels stop.
        if (isIdle)
        {
            raiseLevelButton.Active = glow.Active = module.CanRaiseLevel;
            // Raising comes first, then a roll that the player can pay for; the advertisement
            // shows only when neither is possible.
            adContainer.Active = !module.CanRaiseLevel && module.CanRollByAd && !module.CanRoll;
            // Also the fallback when nothing is possible: pressing it then fails to pay and leads
            // to the shop offer.
            rollButton.Active = !raiseLevelButton.Active && !adContainer.Active;
        }
        rollButton.Button.Interactable = raiseLevelButton.Interactable = isIdle;
        adContainer.SetInteractable(isIdle);
        rollButton.Price = module.RollPrice;

        var (rolls, rollsToOpen, level) = module.GetLevelProgress();
        lvlCountText.Say("dip_level", level);
        progressBarText.Value = $"{rolls}/{rollsToOpen}";
        // Refresh can come again while the bar is still moving, so the earlier tween must end
        // before a new one starts.
        progressBar.StopTweens();
        // 3 rolls of 4 fill 0.75; without the cast, whole numbers would divide to 0.
        progressBar.DOFillAmount(Math.Min(1, (float)rolls / rollsToOpen), 0.45f);
        guaranteedReward.UpdateContent(module.Config, module.GetCurrentLevel().GuaranteedReward, ExtraItemRouletteModule.Source);
    }

    /// <summary>After an advertisement the window may have gone: the prize is owed all the same.</summary>
    void StartRolling(bool byAd)
    {
        // By the time this returns true, the roll is paid and counted. A closed window misses only
        // the spin.
        if (!module.TryGetRandomizedReward(byAd, out var spin)) offers.Offer<HeroRouletteShopWindow>();
        else if (Alive && Open) machine.Spin(spin);
    }
}

sealed class ExtraItemRoulettePage(ExtraItemRouletteModule module) : IBroomPage
{
    public int Place => 50;
    public bool ShouldShowPoi => module.ShouldShowPoi;
    /// <summary>
    /// Does not ask whether the advertisement is still there; if that is used too, ShouldShowPoi is
    /// false.
    /// </summary>
    public bool HasOnlyAds => !module.CanRoll && !module.CanRaiseLevel;

    public Tab MakeTab() => new ExtraItemRouletteTab(this);

    sealed class ExtraItemRouletteTab(IBroomPage page) : WindowTab<ExtraItemRouletteWindow>("lucky_box_icon", "dip_tab")
    {
        protected override bool ShouldShowPoi => page.ShouldShowPoi;
        protected override bool HasOnlyAds => page.HasOnlyAds;
    }
}
