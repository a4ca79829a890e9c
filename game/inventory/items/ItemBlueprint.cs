namespace Data.Inventory;

/// <summary>
/// A joker: it stands in for any item of its slot where a merge does not ask for the same item. It is never worn or merged itself.
/// </summary>
public sealed class ItemBlueprint : GameResourceBase, IUnStackableItem, IWithEquipTypeDef, IMergeItem, IDefinitionRoot
{
    [Names(Asset.Picture)] public required string icon { get; init; }
    public required EquipType EquipType { get; init; }

    public override string Icon => icon;
    public override bool ShowInInventory => false;
    public override IReadOnlyList<TooltipData> DataList => [new TooltipTextData(TitleLocalizationKey, DescLocalizationKey)];

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (all.GetAllOf<ItemBlueprint>().First(joker => joker.EquipType == EquipType) is var first && first != this)
            fault($"{first.Label} is the joker of this slot already: recycling gives one back, and has to know which");
    }

    public IInventoryData ToUnStackableInventoryData(Grade grade) => new BaseInventoryDataWithoutLevel(Id, grade);
    public bool CanMergeTo(Grade grade) => false;
    public string GetGradeDescKey(Grade grade) => "";

    public IReadOnlyList<(string Name, string Value)> GetGradeInfoString(
        Grade grade, EquipType equipType, int lvl, int? nextLvl, ILocalizationManager texts) => [];
}
