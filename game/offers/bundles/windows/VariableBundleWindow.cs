/*
 * A window in which the player fills each place of a bundle from a list of rewards. A tap on a
 * place opens the choose panel, and the reward picked there goes into the view, then into
 * VariableBundleOffersModule, and then a refresh decides whether the purchase button is enabled.
 * On showing, the views are first emptied and then filled again from the saved choices. The views
 * hold the choices while the window is open, and every save is built from them.
 */
namespace UI.BundleOffers;

/// <summary>A bundle that the player packs himself. Each choice is saved at once, and it can be bought when no place is empty.</summary>
public sealed class VariableBundleWindow : StageBundleWindow<VariableBundleOffer>
{
    [Inject] readonly VariableBundleOffersModule choices = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    readonly Rows<VariableItem, VariableItemView> views;
    readonly ChoosePanel choosePanel = new();
    readonly Picture decorImage1 = Icon("gift", 190), decorImage2 = Icon("gift", 190), chestIcon = Icon("gift", 320);

    public VariableBundleWindow()
    {
        views = new(view => view.Clicked = ShowChoosePanel);
        Stage.Holding(decorImage1.At(Center, -260, -40).Turned(12), decorImage2.At(Center, 260, -40).Turned(-12), chestIcon);
        Layout(Well().Wide(Full).Pad(12).With(new Overflow(views.Row(gap: 28).Pad(16), sideways: true).Wide(Full)), PurchaseButton);
        this.With(choosePanel);
    }

    protected override void OnShow()
    {
        base.OnShow();
        Decorate(decorImage1, Offer.DecorIcon1);
        Decorate(decorImage2, Offer.DecorIcon2);
        Decorate(chestIcon, Offer.OverrideChestIcon);
        views.Show(Offer.VariableItems);
        // Has to follow views.Show, because showing an item in a place clears what was chosen
        // there.
        RestoreChoices();
        choosePanel.Close();
    }

    protected override void Refresh()
    {
        // One empty place is enough to keep the purchase disabled.
        PurchaseButton.IsPurchaseEnabled = views.Cells.All(view => view.ChosenItem is not null);
        PurchaseButton.RefreshSoon();
    }

    protected override void HandleBackButton()
    {
        // The first press closes only the open panel, the next one the window.
        if (choosePanel.Active) choosePanel.Close();
        else Close();
    }

    static void Decorate(Picture picture, string? art)
    {
        // Without art the picture is hidden, and its art is emptied so that none stays from an
        // earlier offer.
        picture.Active = art != null;
        picture.Art = art ?? "";
    }

    void RestoreChoices()
    {
        // Goes over a copy, because choices that no longer fit are removed from the saved data
        // within the loop.
        foreach (var choice in choices.GetOverrideData(Offer).Rewards.ToArray())
        {
            // Only places that are still empty match, so two saved choices for the same item id
            // fill two places in turn, and a third is dropped if there are just two.
            var view = views.Cells.FirstOrDefault(view => view.VariableItem.Id == choice.ItemId && view.ChosenItem is null);
            if (view != null && choice.Reward.GetRewardFromSave(definitions) is { } reward) view.ChangeChosenItem(reward);
            else choices.RemoveOverrideData(Offer.Id, choice);
        }
    }

    /// <summary>Scales the rewards only here, so that the same amounts are shown, chosen, saved and given.</summary>
    void ShowChoosePanel(VariableItemView view) =>
        choosePanel.Show(applier.PickScaledRewards(view.VariableItem.RewardsToChoose, RewardSource.BundleOffers),
            reward => ChooseReward(view, reward));

    void ChooseReward(VariableItemView view, ResourceRewardData reward)
    {
        view.ChangeChosenItem(reward);
        view.Punch();
        // The whole list is written anew from all filled places, so a changed choice replaces the
        // former one instead of being added to it.
        var chosen = views.Cells.Where(one => one.ChosenItem is not null);
        choices.SetOverrideRewards(Offer, new()
        {
            Rewards = [.. chosen.Select(one => new VariableChoice(one.VariableItem.Id, one.ChosenItem!.GetRewardForSave()))],
        });
        RefreshSoon();
    }
}

/// <summary>One place of that bundle: a plus while it is empty.</summary>
public sealed class VariableItemView : Element, IShows<VariableItem>
{
    const float CellSize = 200;

    readonly ResourceItemView resourceItemView = new(CellSize);
    readonly Picture equipTypeIcon = Icon("slot_all", 76);
    readonly Element emptyView = new Box(Skin.Card).Fill().With(Icon("plus", 96).Do(plus => plus.Add(new ScaleAnimation(1.15f, 1, 1))));

    /// <summary>
    /// The button is added last and fills the cell, so a tap anywhere on it counts. It reads
    /// Clicked at the time of the tap, which lets the owner set the handler after construction.
    /// </summary>
    public VariableItemView() => this.Size(CellSize).With(
        emptyView,
        resourceItemView,
        equipTypeIcon.At(TopLeft, -14, -14),
        new Button(default) { Clicked = () => Clicked?.Invoke(this) }.Fill());

    public Action<VariableItemView>? Clicked { get; set; }
    public VariableItem VariableItem { get; private set; } = null!;
    public ResourceRewardData? ChosenItem { get; private set; }

    public void Show(VariableItem item)
    {
        VariableItem = item;
        equipTypeIcon.Active = item.EquipTypeIcon != null;
        equipTypeIcon.Art = item.EquipTypeIcon ?? "";
        ChangeChosenItem(null);
    }

    /// <summary>
    /// Null empties the place again: the plus returns and the item's cell is hidden.
    /// </summary>
    public void ChangeChosenItem(ResourceRewardData? reward)
    {
        ChosenItem = reward;
        emptyView.Active = reward is null;
        resourceItemView.Active = reward is not null;
        if (reward is not null) resourceItemView.Setup(reward);
    }
}
