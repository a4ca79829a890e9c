/*
 * Adds a level to the item window and, for an owned item, the ways to upgrade, exchange and
 * recycle it. SetOwnedItem turns these on, while SetItem alone leaves a view with just the level.
 * Setup asks the progression module for limits, price and refusal at each refresh, and a tap on
 * the upgrade button goes back to the same module through TryUpgrade.
 */
namespace UI.Inventory;

/// <summary>The player is looking at the price of a level or a star.</summary>
public readonly record struct UpgradeWindowShownEvent(IReadOnlyList<PriceData.PriceElement> price);

/// <summary>
/// An item with its level. For one that the player owns also the next level's price, and the buttons to buy it and to recycle.
/// </summary>
public abstract class InventoryItemWithLvlWindowBase : InventoryItemWindowBase
{
    [Inject] readonly CanUpgradeHelper upgrades = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Bar progressSlider;
    readonly Text progressLevelText, upgradeText;
    readonly UpgradeMaterialContainer upgradeMaterialContainer;
    readonly Button upgradeBtn, deconstructBtn, exchangeBtn;
    /// <summary>
    /// Set by SetOwnedItem only. While it is false, Footer, Buttons and the exchange button stay
    /// hidden.
    /// </summary>
    bool owned;

    protected InventoryItemWithLvlWindowBase()
    {
        Beside.With(progressSlider = Progress(Tone.Gold).Size(Full, 60).With(progressLevelText = Number()));
        MightRow.With(Space(), exchangeBtn = IconButton(Tone.Blue, "swap"));
        Footer.With(upgradeMaterialContainer = new UpgradeMaterialContainer());
        Buttons.With(
            upgradeBtn = Button(Tone.Gold).Size(380, 132).With(upgradeText = new Text(Skin.Heading.On(Tone.Gold))),
            deconstructBtn = IconButton(Tone.Blue, "recycle", 132));
        upgradeMaterialContainer.PayButton = upgradeBtn;
    }

    public Element UpgradeButton => upgradeBtn;

    protected ItemProgressionModule Progression => upgrades.ProgressionOf(Item)!;
    /// <summary>
    /// False at the top level, so the base window does not ask for the texts of a level beyond it.
    /// </summary>
    protected override bool ShowsNextLevel => owned && !Progression.IsMaxLvl(Item);

    protected void SetOwnedItem(ResourceData item, bool canEquip)
    {
        // Has to come first: Progression finds its module through Item, which is read from the row
        // stored here.
        SetItem(item, canEquip);
        owned = true;
        if (!Progression.IsMaxLvl(Item)) Publish(new UpgradeWindowShownEvent(Progression.GetNextPrice(Item).price));
    }

    protected override void Awake()
    {
        base.Awake();
        // The row held here was taken before the exchange, so the window closes instead of
        // refreshing with it.
        Listen<ItemExchangedEvent>(_ => Close());
        upgradeBtn.Clicked = UpgradeItem;
        // The row is read at the tap and not captured here, so a window that is reused passes on
        // its current item.
        exchangeBtn.Clicked = () => windows.Show<ExchangeInventoryItemWindow>(w => w.SetParameters(OwnedRow));
        deconstructBtn.Clicked = () => windows.Show<RecycleWindow>(w => w.SetParameters(Item));
    }

    /// <summary>Enter buys a level only if the item cannot be equipped.</summary>
    protected override void HandleEnterKey()
    {
        if (owned && !EquipButton.Active && upgradeBtn.Interactable) upgradeBtn.Click();
        else base.HandleEnterKey();
    }

    protected override void Setup()
    {
        base.Setup();
        int max = Progression.GetMaxLvl(Item);
        progressLevelText.Say("item_level_of", Level, max);
        // Finishes a fill that is still running, so the next one starts from its end value. A new
        // item sets the bar at once, while a bought level slides it: from 3 to 4 of 10 it goes
        // from 0.3 to 0.4. Without the cast to float, 3 / 10 would give 0.
        progressSlider.StopTweens(complete: true);
        if (ItemJustChanged) progressSlider.Value = (float)Level / max;
        else progressSlider.DOFillAmount((float)Level / max, 0.45f);

        Footer.Active = Buttons.Active = owned;
        exchangeBtn.Active = owned && Progression.CanExchange(Item.DefId, Item.Grade)
            && Progression.GetExchangeCandidates(Item.DefId).Count > 0;
        if (!owned) return;
        var refusal = Progression.GetRefusal(Item);
        upgradeMaterialContainer.Setup(Progression.GetNextPrice(Item), NoPriceKey(refusal));
        // Missing resources leave the button tappable, so that UpgradeItem can answer with the
        // exchange window or a hint. Other refusals disable it.
        upgradeBtn.Interactable = refusal is null or UpgradeRefusal.NotEnough;
        upgradeText.Say(refusal == UpgradeRefusal.MaxLevel ? "item_max_level" : "item_upgrade");
        deconstructBtn.Active = ItemProgressionModule.CanDeconstruct(Item);
    }

    /// <summary>Called when the level is bought and the window still shows the old one.</summary>
    protected virtual void OnUpgraded() { }

    /// <summary>
    /// Gives the text to show in place of a price, or null when there is a price, even one that the
    /// player cannot pay. At the top level it is "item_perfect" if the grade cannot rise further,
    /// otherwise "UpgradeRefusal_MaxLevel".
    /// </summary>
    string? NoPriceKey(UpgradeRefusal? refusal) => refusal switch
    {
        UpgradeRefusal.MaxLevel when !Definition.CanRiseFrom(Item.Grade) => "item_perfect",
        UpgradeRefusal.MaxLevel or UpgradeRefusal.NoPrice => $"{nameof(UpgradeRefusal)}_{refusal}",
        _ => null,
    };

    void UpgradeItem()
    {
        if (Progression.TryUpgrade(Item))
        {
            OnUpgraded();
            UpgradeFX();
        }
        else if (!windows.IsActive<ResourceExchangeWindow>())           // that window offers what is missing, and needs no hint
            windows.ShowHint($"{nameof(UpgradeRefusal)}_{Progression.GetRefusal(Item)}");
    }

    void UpgradeFX()
    {
        sounds.Play("Upgrade_Snd");
        Glitter.Burst();
        // Ends a pulse that is still running, so that quick upgrades in a row do not start from a
        // half-grown picture.
        InventoryElement.StopTweens(complete: true);
        InventoryElement.Sequence().Append(InventoryElement.ScaleTo(1.2f, 0.14f)).Append(InventoryElement.ScaleTo(1, 0.4f, Ease.OutBack));
        progressLevelText.Punch(0.5f, 0.5f);
        upgradeMaterialContainer.Punch(0.08f);
    }
}
