/*
 * Sells spins of the reels and tracks the cards owned for the offer's hero. A click on the roll
 * button has HeroRouletteModule take the price and draw the result, and the SlotMachine is then
 * given that spin. Refresh derives the header and the buttons from the module, the player's
 * resources and the machine, so a change in one of these has to lead to a refresh. Tasks and the
 * shop have windows of their own, reached by the buttons beside the roll.
 */
namespace UI.Roulettes;

/// <summary>The Duck Pond: reels, and above them how near their hero is to joining, or to his next star.</summary>
public sealed class HeroRouletteBundleWindow : BundleOfferWindowBase<HeroRouletteOffer>, ISpinningWindow
{
    [Inject] readonly HeroRouletteModule module = null!;
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly SkinsProgressionModule progression = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly SlotMachine machine = new(OfferColor.Blue, "pond_rules");
    readonly RollButton rollButton = new(Tone.Gold);
    readonly ResourceItemView heroReward = new(150);
    readonly Bar progressBar = Progress(Tone.Gold);
    readonly Text goalText = Label(), progressBarText = Number();
    readonly Badge questsPoi = new();
    readonly Button openHeroButton, openShopButton, openQuestButton;
    readonly Element heroHeader, rouletteHeader;
    readonly Picture portrait;

    public HeroRouletteBundleWindow() => Frame("wheel_spin", width: 1020).Column(gap: 22).With(
        Row(gap: 16).Wide(Full).With(Timer, Space(), new GameResourceView("Token_Res", 230)),
        Card().Wide(Full).Row(gap: 20).With(
            portrait = Icon("star", 200),
            rouletteHeader = Body("pond_all_stars").Wide(Full),
            heroHeader = Row(gap: 20).Wide(Full).With(
                Column(gap: 10).Wide(Full).With(
                    goalText.Wide(Full),
                    progressBar.Wide(Full).With(progressBarText.Wide(Full)),
                    openHeroButton = Button(Tone.Green, "pond_visit").Size(320, 96)),
                heroReward)),
        machine,
        Row(gap: 40).With(
            Stack().With(openQuestButton = IconButton(Tone.Blue, "hub_notes", 144), questsPoi),
            rollButton.Wide(500),
            openShopButton = IconButton(Tone.Blue, "shop", 144)));

    protected override void Awake()
    {
        base.Awake();
        machine.Setup(module, Offer.Id);
        // Refresh locks the buttons by IsRolling, so a change in the machine has to ask for a new
        // one.
        machine.Changed = RefreshSoon;
        rollButton.Button.Clicked = StartRolling;
        openQuestButton.Clicked = () => windows.Show<HeroRouletteQuestsWindow>();
        openShopButton.Clicked = () => windows.Show<HeroRouletteShopWindow>();
        openHeroButton.Clicked = OpenHero;
        Listen<QuestOrAchievementCompletedEvent>(_ => RefreshSoon());
        Listen<WindowClosed>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        base.OnShow();
        // Starts the counting of tasks if the offer has time left and counting has not begun;
        // after that, further shows change nothing.
        module.OnBundleShowed();
    }

    protected override void Refresh()
    {
        rollButton.Button.Interactable = openQuestButton.Interactable = openShopButton.Interactable = !machine.IsRolling;
        rollButton.Price = module.RollPrice;
        questsPoi.Mark = module.ShouldShowPoi ? "!" : null;

        var hero = Offer.HeroData;
        var cards = Offer.HeroData.CardRes!;
        bool hasJoined = skins.IsUnlocked(hero);
        // A hero who has joined needs the cards in his next evolve price, any other the cards to
        // unlock him; without a next price, or with no such cards in it, this is 0.
        int needed = hasJoined ? (int)(progression.GetNextGeneralEvolvePrice(hero)?.Total(cards) ?? 0) : hero.CardsToUnlock;
        portrait.Art = hero.PortraitImage;
        heroHeader.Active = needed > 0;
        rouletteHeader.Active = needed == 0;
        // Nothing is left to collect, so the other header shows, and the return keeps the division
        // below from meeting a zero.
        if (needed == 0) return;
        int owned = resources.Count(cards);
        goalText.Say(hasJoined ? "pond_next_star" : "pond_joins");
        // With 30 cards of 20 the bar stops at 1, while the text still says 30/20.
        progressBar.Value = Math.Min(1, (float)owned / needed);
        progressBarText.Value = $"{owned}/{needed}";
        openHeroButton.Interactable = owned >= needed && !machine.IsRolling;
        heroReward.Setup(new ResourceRewardData(cards, needed, Grade.Legendary));
    }

    void StartRolling()
    {
        // The price is spent and the result drawn before the reels move; false means that the
        // price was not paid.
        if (module.TryGetRandomizedReward(out var spin)) machine.Spin(spin);
        else windows.Show<HeroRouletteShopWindow>();
    }

    void OpenHero()
    {
        windows.Show<SkinSelectWindow>();
        skins.SelectSkin(Offer.HeroData);
        if (skins.IsUnlocked(Offer.HeroData)) windows.Show<SkinInfoWindow>(w => w.PreviewSkin = Offer.HeroData);
    }
}
