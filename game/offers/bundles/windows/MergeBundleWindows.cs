namespace UI.BundleOffers;

/// <summary>Three items, and what the Glue Bench makes of the first with them. Under each stands whose it is.</summary>
sealed class MergeExplanation : Element
{
    readonly ResourceItemView[] cells = [new(146), new(146), new(146), new(190)];
    readonly Text[] labels = [Small(), Small(), Small(), Small()];

    public MergeExplanation() =>
        this.Row(gap: 4).With(Place(0), Icon("plus", 36), Place(1), Icon("plus", 36), Place(2), Icon("page_next", 56), Place(3));

    /// <summary>`ownedCount`: how many of the three the player has already.</summary>
    public void Show(ResourceRewardData item, ResourceRewardData third, int ownedCount)
    {
        var slot = (item.resource as IWithEquipTypeDef)?.EquipType ?? EquipType.None;
        ResourceRewardData[] shown = [item, item, third, new(item, item.grade.Increase(slot))];
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i].Setup(shown[i]);
            labels[i].Say(i == 3 ? "offers_merge_result" : i < ownedCount ? "offers_merge_yours" : "offers_merge_new");
        }
        this.PopInTurn(cells, apart: 0.12f);
    }

    Element Place(int i) => Stack().With(cells[i], labels[i].Wide(170).At(Bottom, 0, -46));
}

public sealed class WeaponUpgradeBundleWindow : StageBundleWindow<WeaponUpgradeBundleOffer>
{
    readonly MergeExplanation explanation = new();
    readonly RewardsGridView rewards = RewardsWell();

    public WeaponUpgradeBundleWindow()
    {
        Stage.Holding(explanation);
        Layout(rewards, Timer, PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        explanation.Show(Offer.weapon, Offer.weapon, ownedCount: 1);
        rewards.UpdateContents(bundles.GetRewardsForBundle(Offer));
    }
}

public sealed class ItemMergeBundleWindow : StageBundleWindow<ItemMergeBundleOffer>
{
    readonly MergeExplanation explanation = new();

    public ItemMergeBundleWindow()
    {
        Stage.Holding(explanation);
        Layout(Timer, PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        bundles.TryGetAdditionalData(Offer.Id, out var owned);
        if (owned is [var item, ..] && bundles.GetRewardsForBundle(Offer) is [var sold, ..]) explanation.Show(item, sold, ownedCount: 2);
        else Close();
    }
}
