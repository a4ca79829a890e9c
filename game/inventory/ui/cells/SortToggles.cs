namespace UI.Inventory;

/// <summary>The tabs above a grid of items: all, then one for each weapon and gadget slot.</summary>
public sealed class SortToggles : Element
{
    [Inject] readonly GlobalEquipTypeSettings types = null!;

    readonly Choice<EquipType> choice = new();

    public SortToggles() => this.Row(gap: 8).High(100);

    public Action? Changed { get; set; }

    /// <summary>None stands for all.</summary>
    public EquipType Current { get => choice.Chosen; set => choice.Chosen = value; }

    /// <summary>Whether the chosen tab lists the items of that slot.</summary>
    public bool Lists(EquipType type) => Current == EquipType.None ? type.IsWeapon() || type.IsDefaultGadget() : type == Current;

    protected override void Awake()
    {
        AddTab(EquipType.None, "slot_all");
        foreach (var type in EquipTypeExtensions.WeaponsAndGadgets) AddTab(type, types.GetSettingsForEquipType(type).equipTypeBgIcon);
        choice.Chosen = EquipType.None;
        choice.Changed = _ => Changed?.Invoke();
    }

    void AddTab(EquipType type, string icon) => Add(choice.Add(type,
        whenOn: new Box(Skin.Button(Tone.Blue) with { LipHeight = 9 }).Fill().With(Icon(icon, 66).At(Center, 0, 4)),
        whenOff: new Box(Skin.Card with { Top = 0x3E52B4, Bottom = 0x33449C })
            .Fill().With(Icon(icon, 56).Tinted(0x9FB4F0).At(Center, 0, 4)))
        .Size(138, 100).Named(type.ToString()));
}
