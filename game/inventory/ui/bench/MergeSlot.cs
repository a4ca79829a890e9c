namespace UI.Inventory;

/// <summary>A place on the bench: empty, with an item, or with a pale picture of the partner that is wanted there.</summary>
public sealed class MergeSlot : Element
{
    [Inject] readonly GlobalEquipTypeSettings types = null!;

    readonly GameResourceInventoryElementWithLvl element;
    readonly Cell anyItem;

    public MergeSlot(float size)
    {
        this.Size(size).With(
            new Box(new(0x6E3516, 0x8C4820, 0x45200F, 5, 32)).Fill()
                .With(new Text(Skin.Hero.Colored(0xC37236) with { Line = 0x5A2A12 }) { Value = "?" }),
            anyItem = new Cell(size).Faded(0.55f).Hidden(),
            element = new GameResourceInventoryElementWithLvl(size).Hidden());
        element.Clicked = () => { if (ItemData != null) OnClick?.Invoke(); };
    }

    /// <summary>Called only while it holds an item.</summary>
    public Action? OnClick { get; set; }
    public ResourceData? ItemData { get; private set; }

    public void Show(ResourceData item)
    {
        Clear();
        element.Show(item);
        ItemData = item;
        element.Active = true;
        element.Alpha = 1;
    }

    /// <summary>Shows a pale picture of the partner that `rule` asks for: the same item as `main`, or just the sign of its slot.</summary>
    public void ShowWanted(ResourceData main, MergeRule rule)
    {
        Clear();
        var slot = ((IWithEquipTypeDef)main.resource).EquipType;
        var grade = rule.GetLowerItemsGrade(slot);
        element.Active = rule.OnlySameItem;
        element.Alpha = 0.55f;
        anyItem.Active = !rule.OnlySameItem;
        if (rule.OnlySameItem) element.Show(GameResourceInventoryElement.Sample(main.resource, grade));
        else anyItem.Show(types.GetSettingsForEquipType(slot).equipTypeBgIcon, grade, "");
    }

    public void Clear()
    {
        ItemData = null;
        element.Active = false;
        anyItem.Active = false;
    }

    /// <summary>Its item comes flying from a point of the canvas.</summary>
    public void AnimateItemFrom(Vector2 point)
    {
        element.StopTweens(complete: true);
        var offset = point - CanvasPosition;
        element.ComeFrom(offset.X, offset.Y, 0.22f, Ease.OutCubic).Then(() => element.Punch(0.12f, 0.25f));
    }
}
