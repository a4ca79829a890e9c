/*
 * Two windows for bundles that complete a merge, and the explanation element they share. Each
 * window puts a MergeExplanation on its stage and fills it in OnShow with the items and the number
 * that the offer brings. MergeExplanation counts the player's matching items, shows three
 * ingredients and the result, and reports whether the player's share is complete.
 */
namespace UI.BundleOffers;

/// <summary>Three items, and what the Glue Bench merges them into. Labels say which the player has and which the offer brings.</summary>
sealed class MergeExplanation : Element
{
    const int ItemsPerMerge = 3;

    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly GlobalGradeSettings grades = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly ResourceItemView[] cells = [new(146), new(146), new(146), new(190)];
    readonly Text[] labels = [Small(), Small(), Small(), Small()];

    public MergeExplanation() =>
        this.Row(gap: 4).With(Place(0), Icon("plus", 36), Place(1), Icon("plus", 36), Place(2), Icon("page_next", 56), Place(3));

    /// <summary>`sold`: how many of the three are in the offer. False: the player lacks some of the others.</summary>
    public bool Show(ResourceRewardData item, ResourceRewardData third, int sold)
    {
        // Capped at the places the offer leaves open, so spare items change nothing. With sold 1
        // and one matching item, owned is 1 of 2: the labels read yours, missing, new, and Show
        // returns false.
        int owned = Math.Min(ItemsPerMerge - sold, CountOf(item));
        var slot = (item.resource as IWithEquipTypeDef)?.EquipType ?? EquipType.None;
        // The last entry is the result: the first item's resource, one step up in grade for its
        // equip type.
        ResourceRewardData[] shown = [item, item, third, new(item, item.grade.Increase(slot))];
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i].Setup(shown[i]);
            // The order of the tests matters: the result comes first, then the offer's places at
            // the end, and only the rest are split into yours and missing.
            labels[i].Say(i == ItemsPerMerge ? "offers_merge_result"
                : i >= ItemsPerMerge - sold ? "offers_merge_new" : i < owned ? "offers_merge_yours" : "offers_merge_missing");
        }
        this.PopInTurn(cells, apart: 0.12f);
        return owned == ItemsPerMerge - sold;
    }

    /// <summary>How many of the player's items can be merged as if they were this item.</summary>
    int CountOf(ResourceRewardData item)
    {
        // The grade's own merge condition decides, with a sample of the item on one side. Worn
        // items count as well as those lying in the inventory.
        var rule = grades.GetSettingsForGrade(item.grade);
        var sample = new BaseInventoryData(item.Id, item.grade);
        return equipment.Worn().Concat(resources.GetAllUnStackableResources().Select(own => own.ItemData))
            .Count(own => rule.ItemsMergeCondition(definitions, sample, own));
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
        Layout(rewards, PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        explanation.Show(Offer.weapon, Offer.weapon, sold: 2);
        rewards.UpdateContents(bundles.GetPreview(Offer));
    }
}

public sealed class ItemMergeBundleWindow : StageBundleWindow<ItemMergeBundleOffer>
{
    readonly MergeExplanation explanation = new();

    public ItemMergeBundleWindow()
    {
        Stage.Holding(explanation);
        Layout(PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        bundles.TryGetAdditionalData(Offer.Id, out var owned);
        // Without a stored item of the player's or a reward in the bundle there is no merge to
        // explain, so the window closes.
        if (owned is not [var item, ..] || bundles.GetRewardsForBundle(Offer) is not [var sold, ..]) Close();
        else if (!explanation.Show(item, sold, sold: 1)) Text.Say("offers_merge_no_pair");
    }
}
