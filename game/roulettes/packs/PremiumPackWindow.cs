/*
 * Lets the player open packs and shows, as bars, the points that PremiumPackModule counts towards
 * the epic and the legendary reward. The module holds the state and does the buying; the window
 * reads it anew in Refresh, which is asked for after a purchase, a choice, and changes of
 * resources or the club card. PremiumPackShelf puts the same machine on the shop's shelf and opens
 * the window from there.
 */
namespace UI.Roulettes;

/// <summary>Sells one pack or ten, and shows how far the two guarantees are. Members of the club choose their legendary reward.</summary>
public sealed partial class PremiumPackWindow : PanelWindow
{
    const int PacksAtOnce = 10;
    const float SliderSeconds = 1;

    [Inject] readonly PremiumPackModule module = null!;
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly Odds odds = null!;
    [Inject] readonly MetaShopHelper shop = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>A table for each roll of a usual pack, the epic reward, and the legendary reward after the one that is shown.</summary>
    public static IEnumerable<OddsTable> OddsOf(PremiumPackConfig config, Odds odds) =>
    [
        .. config.rewards.Select(setting =>
            OddsTable.Of(setting.Count > 1 ? "box_odds_each" : "box_odds_item", odds.Of(setting, RewardSource.PremiumPackWindow))),
        OddsTable.Of("box_odds_epic", odds.Of(config.epicRewardSet, RewardSource.PremiumPackWindow)),
        OddsTable.Of("box_odds_legendary", odds.Of(config.legendaryRewardSet, RewardSource.PremiumPackWindow)),
    ];

    protected override void Awake()
    {
        CloseOnTapBeside();
        box.Rattle();
        roll1Button.Button.Clicked = () => TryBuy(1);
        rollNButton.Button.Clicked = () => TryBuy(PacksAtOnce);
        infoButton.Clicked = () => windows.ShowOdds("box_rules", OddsOf(module.Config, odds));
        chooseLegendaryRewardBtn.Clicked = SelectLegendaryReward;
        vipInfoCloseBtn.Clicked = HideChoice;
        clubButton.Clicked = () => windows.Show<MonthlyCardsWindow>();
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ =>
        {
            if (club.IsCardActive && vipInfoPanel.Active) HideChoice();
            RefreshSoon();
        });
    }

    protected override void OnShow()
    {
        // An epic threshold may have fallen since the last visit, which makes kept points due
        // without a purchase: 12 points at a new threshold of 5 give 2 epic rewards and leave 2.
        module.ClaimRewardsIfNeeded();
        module.TryMarkAvailableTrySeen();
    }

    protected override void HandleBackButton()
    {
        if (choosePanel.Active) HideChoice();
        else Close();
    }

    protected override void Refresh()
    {
        // If none is kept yet, this call picks a reward and saves it, so the one shown here is the
        // one given when the bar fills.
        var legendary = module.GetLegendaryReward();
        itemView.Setup(legendary);
        miniItemView.Setup(legendary);
        vipCardIcon.Active = !club.IsCardActive;
        descText.Say("box_desc", module.Config.legendaryOpenCount);
        rollNButton.Caption.Say("box_open_many", PacksAtOnce);
        roll1Button.Price = module.GetPrice(1);
        rollNButton.Price = module.GetPrice(PacksAtOnce);
        roll1Button.Marked = module.HasAlternativePrice(1);
        var points = module.GetOpenPoints();
        Slide(epicSlider, epicSliderText, "box_epic", points.Epic, module.GetMinAvailableEpicOpenCount());
        Slide(legendarySlider, legendarySliderText, "box_legendary", points.Legendary, module.Config.legendaryOpenCount);
    }

    static void Slide(Bar slider, Text text, string key, int points, int threshold)
    {
        text.Say(key, points, threshold);
        slider.StopTweens();
        // 30 points of 40 fill 0.75 of the bar; a threshold of 0, as when no epic lock is open,
        // leaves it empty instead of dividing by zero.
        slider.DOFillAmount(threshold > 0 ? (float)points / threshold : 0, SliderSeconds);
    }

    void TryBuy(int packs)
    {
        if (module.TryOpen(packs))
        {
            sounds.Play("Chest_Snd");
            RefreshSoon();
            return;
        }
        Close();
        shop.TryShowCrystals();
    }

    void SelectLegendaryReward()
    {
        // The list opens for everyone; without an active card the club panel opens with it, and
        // HideChoice closes both.
        vipInfoPanel.Active = !club.IsCardActive;
        choosePanel.Show(module.GetLegendaryRewardsList(), chosen =>
        {
            // The module compares by reference, so the object from the list must be passed on as
            // it is.
            module.SelectLegendaryReward(chosen);
            RefreshSoon();
        });
    }

    void HideChoice() => choosePanel.Active = vipInfoPanel.Active = false;
}

sealed class PremiumPackShelf(PremiumPackModule module, UiWindowsManager windows) : IShopShelf
{
    public int Place => 30;
    public string TitleKey => "box_title";
    /// <summary>
    /// Opening the window clears the second reason, through TryMarkAvailableTrySeen, but not the
    /// first.
    /// </summary>
    public bool WantsAttention => module.HasAlternativePrice(1) || module.ShouldShowPoi;

    public Element Make() => new PremiumPackView(this, module.Config.Icon, OfferColor.Purple, "box_teaser", "box_open")
    {
        Price = () => module.GetPrice(1),
        Opened = () => windows.Show<PremiumPackWindow>(),
    };
}
