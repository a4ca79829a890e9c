namespace UI.Inventory;

/// <summary>
/// One weapon or gadget: what it is, what each grade adds, and the way into its slot. Follows changes of resources and equipment.
/// </summary>
public abstract partial class InventoryItemWindowBase : PanelWindow
{
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly SlotsUpgradeModule slots = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    ResourceData row;
    SlotsUpgradeState? slotLevels;
    bool canEquip, isWeaker;

    public EquipType Slot => Definition.EquipType;
    public Element EquipButton => equipBtn;

    protected override bool StaysWhenClosed => true;

    protected InventoryItemConfigBase Definition => (InventoryItemConfigBase)row.resource;
    protected IInventoryData Item => row.inventoryData!.ItemData;
    protected ResourceData OwnedRow => row;
    protected int Level => Item.Lvl(slots, slotLevels);

    /// <summary>True while the window still has the numbers of the last item, from which the new ones must not count up.</summary>
    protected bool ItemJustChanged { get; private set; }

    /// <summary>The text of the levels also says what the next one gives.</summary>
    protected virtual bool ShowsNextLevel => false;

    bool CanShowEquipButton => canEquip && equipment.CanEquip(Definition.EquipType, Definition)
        && equipment.IsEquipmentUnlocked(Definition.EquipType);

    /// <summary>An item that the player owns.</summary>
    protected void SetItem(ResourceData item, bool mayEquip)
    {
        row = item;
        canEquip = mayEquip;
        slotLevels = null;
        ItemJustChanged = true;
    }

    /// <summary>An item only to look at, with the player's slot levels or somebody else's.</summary>
    protected void SetItem(IInventoryData item, SlotsUpgradeState? levels)
    {
        SetItem(new(definitions.Get<InventoryItemConfigBase>(item.DefId), 1, inventoryData: new(Guid.Empty, item)), mayEquip: false);
        slotLevels = levels;
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<EquipmentChanged>(_ => RefreshSoon());
        equipBtn.Clicked = EquipItem;
        CloseOnTapBeside();
    }

    protected override void HandleEnterKey()
    {
        if (equipBtn.Active && !isWeaker) equipBtn.Click();
        else Close();
    }

    protected sealed override void Refresh()
    {
        Setup();
        ItemJustChanged = false;
    }

    protected virtual void Setup()
    {
        int gradeIndex = (int)Item.Grade.MainGrade();
        header.Style = Skin.Cell(gradeIndex).Field with { Radius = 28, Line = Skin.Ink, LineWidth = 5 };
        InventoryElement.Show(row with { equipped = false });
        Caption.Say(Definition.TitleLocalizationKey);
        gradeText.Say("item_grade_and_slot", texts.Localize(Item.Grade.GetLocalizationKey()),
            texts.Localize($"EquipType_{Definition.EquipType}"));
        descText.Say(Definition.DescLocalizationKey);
        if (ItemJustChanged) mightChip.Forget();
        int might = MightOf(Item);
        mightChip.Show(might);
        CompareWithWorn(might);
        paramsText.Value = PerLevelText();
        gradeTexts.Show(GradeInfoText.LinesOf(Definition, Item.Grade, texts));
        gradeWell.Active = gradeTexts.Cells.Count > 0;
        equipBtn.Active = CanShowEquipButton;
        lockText.Active = canEquip && !equipment.IsEquipmentUnlocked(Definition.EquipType);
        if (lockText.Active) lockText.Say(definitions.Get<InventoryConfig>().GetLock(Definition.EquipType)!.DescLocalizationKey);
    }

    protected virtual void OnEquipped() { }

    /// <summary>Shows the might of the worn item that this one would replace.</summary>
    void CompareWithWorn(int might)
    {
        var worn = CanShowEquipButton ? equipment[Definition.EquipType]?.ItemData : null;
        isWeaker = worn != null && MightOf(worn) > might;
        wornText.Active = worn != null;
        if (worn != null) wornText.Say("item_worn_might", MightOf(worn));
    }

    int MightOf(IInventoryData item) =>
        definitions.Get<InventoryItemConfigBase>(item.DefId).GetPowerForLevel(item.Lvl(slots, slotLevels), item.Grade);

    string PerLevelText()
    {
        var (key, values) = Definition.GetTextsDataForLevel(Level, Item.Grade, texts);
        if (ShowsNextLevel)
            values = [.. values.Zip(Definition.GetTextsDataForLevel(Level + 1, Item.Grade, texts).descriptions, ItemTexts.FormatChange)];
        string text = texts.IsTextEmptyInEnglish(key) ? "" : texts.Localize(key);
        string filled = text.HasDigitPlaceholder() ? texts.Fill(key, [.. values]) : text.TryFormattingAsGadgetInfo([.. values]);
        return filled.FixNewLinesForUiText();
    }

    void EquipItem()
    {
        Close();
        if (equipment.Equip(Definition.EquipType, row.Guid)) OnEquipped();
    }
}
