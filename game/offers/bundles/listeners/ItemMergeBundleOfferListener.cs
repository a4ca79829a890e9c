namespace Meta.BundleOffersSystem;

static class WornItems
{
    public static IEnumerable<IInventoryData> Worn(this EquipmentModule equipment) =>
        equipment.Data.OrderBy(slot => slot.Key).Select(slot => slot.Value?.ItemData).OfType<IInventoryData>();
}

/// <summary>Looks for the best item that is one partner short of a merge, when the player leaves his gear or gets a new item.</summary>
sealed class ItemMergeBundleOfferListener : BundleOfferListener<ItemMergeBundleOffer>
{
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly GlobalGradeSettings grades = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly BundleOffersModule bundles = null!;

    /// <summary>The items may have changed since the last search. Fifty packs opened at once cause only one search.</summary>
    bool isDue;
    bool hasLooked;

    public ItemMergeBundleOfferListener(ItemMergeBundleOffer bundle, Action? onReady, EventBroker events) : base(bundle, onReady) =>
        Subscription = events.Listen<GameResourceCountChanged>(change => isDue |= change.Resource is InventoryItemConfigBase);

    public override void Update()
    {
        // Searches again after a battle if the offer was ready before it: the battle may have brought the missing item.
        if (!hasLooked) isDue |= bundles.IsReadyToShow(Bundle);
        hasLooked = true;
        if (windows.IsGearOpen()) isDue |= !IsReady;
        else if (isDue) Check();
    }

    void Check()
    {
        isDue = false;
        if (FindItem() is not { } item)
        {
            MarkAsNotReady();
            bundles.RemoveReadyToShowAdaptiveBundle(Bundle.Id);
            return;
        }
        var setting = SettingFor(item)!;
        string sold = (setting.useItemBlueprint ? BlueprintFor(item)?.Id : null) ?? item.DefId;
        bundles.AddBundleOverride(Bundle, new(setting.overrideInAppId, [new(sold, setting.rewardGrade)], [new(item.DefId, item.Grade)]));
        MarkAsReadyToShow();
    }

    IInventoryData? FindItem()
    {
        var actualGrade = equipment.GetActualGrade();
        List<Pile> piles = [];
        foreach (var item in Candidates())
        {
            if (definitions.TryGet<IWithEquipTypeDef>(item.DefId) is not { IsSItem: false } kind) continue;
            if (piles.Find(pile => Merges(pile.First, item)) is { } found)
            {
                found.Count++;
                continue;
            }
            if (item.Grade.IsLess(actualGrade) || SettingFor(item) == null || kind.EquipType.IsExtraType()) continue;
            piles.Add(new(item, grades.GetSettingsForGrade(item.Grade).GetMergeRule(kind.EquipType).ItemsCount));
        }
        return piles.Find(pile => pile.LacksOne)?.First;
    }

    bool Merges(IInventoryData first, IInventoryData second) =>
        grades.GetSettingsForGrade(first.Grade).ItemsMergeCondition(definitions, first, second);

    /// <summary>All items, the best grade first. Within a grade, the kinds that are worn come first.</summary>
    IEnumerable<IInventoryData> Candidates()
    {
        var worn = equipment.Worn().ToArray();
        return worn.Concat(resources.GetAllUnStackableResources().Select(item => item.ItemData))
            .OrderByDescending(item => item.Grade.GetIndex())
            .ThenByDescending(item => Array.Exists(worn, other => other.DefId == item.DefId));
    }

    /// <summary>Items that merge with each other: `partners` go into the first.</summary>
    sealed class Pile(IInventoryData first, int partners)
    {
        public IInventoryData First => first;
        public int Count { get; set; } = 1;

        /// <summary>True if one more item would allow another merge, after all merges that are possible now.</summary>
        public bool LacksOne => partners is 1 or 2 && Count % (partners + 1) == partners;
    }

    ItemMergeBundleOffer.ItemMergeSetting? SettingFor(IInventoryData item) =>
        Bundle.settings.FirstOrDefault(setting => setting.gradeToTrigger == item.Grade);

    ItemBlueprint? BlueprintFor(IInventoryData item)
    {
        var slot = definitions.Get<IWithEquipTypeDef>(item.DefId).EquipType;
        return definitions.GetAllOf<ItemBlueprint>().FirstOrDefault(blueprint => blueprint.EquipType == slot);
    }
}
