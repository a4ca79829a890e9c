/*
 * Fills the weapon windows with the figures of one weapon. Each Setup of the base class computes
 * Now for the item's level and Next for the level above, then turns the pair into rows that show a
 * change where the two differ. The upgrade window works on an item of the player's and reports
 * upgrades and equips to analytics from the values that the latest Setup left. The tooltip window
 * only passes its data on.
 */
namespace UI.Inventory;

/// <summary>A weapon with its figures in the hero's hands, now and one level higher.</summary>
public abstract class WeaponWindowBase : InventoryItemWithLvlWindowBase
{
    readonly Rows<WeaponCharacteristicView.Figure, WeaponCharacteristicView> rows = new();

    protected WeaponWindowBase() => Details.With(rows.Grid(columns: 2, gap: 12));

    protected WeaponFigures Now { get; private set; }
    protected WeaponFigures Next { get; private set; }

    protected override void Setup()
    {
        base.Setup();
        var weapon = (WeaponDataConfigBase)Definition;
        Now = WeaponFigures.Of(Scope, weapon, Item.Grade, Level);
        // At the top level both are the same, so the texts of each row are equal and the view
        // hides the second one.
        Next = Progression.IsMaxLvl(Item) ? Now : WeaponFigures.Of(Scope, weapon, Item.Grade, Level + 1);
        // A null entry is a row that the weapon does not need. Pellets appear if either level has
        // more than one, so 1 now and 2 next shows the row. Spread and burst go by Now alone, and
        // burst reads Now for both values, so it never shows a change.
        WeaponCharacteristicView.Figure?[] figures =
        [
            Figure("damage", "0.#", f => Math.Round(f.Damage, 1)),
            Figure("rate", "0.0#", f => f.AttacksPerSecond),
            Figure("critical_chance", "0.#'%'", f => f.CriticalChance),
            Figure("critical_damage", "0'%'", f => f.CriticalMultiplier * 100),
            Figure("reach", "0.#' m'", f => f.AttackDistance),
            Math.Max(Now.Projectiles, Next.Projectiles) > 1 ? Figure("pellets", "0", f => Math.Truncate(f.Projectiles)) : null,
            Now.Spread != null ? Figure("spread", "0'°'", f => f.Spread ?? 0) : null,
            Now.ShotsPerBurst != null ? Figure("burst", "0", _ => Math.Truncate(Now.ShotsPerBurst ?? 0)) : null,
        ];
        rows.Show([.. figures.OfType<WeaponCharacteristicView.Figure>()]);
    }

    /// <summary>
    /// Numbers count up only while the same item stays in the window; after a change of item they
    /// are set at once. A critical multiplier of 1.5 reaches this as 150 and is written "150%".
    /// </summary>
    WeaponCharacteristicView.Figure Figure(string name, string format, Func<WeaponFigures, double> read) =>
        new("weapon_figure_" + name, format, read(Now), read(Next), IsAnimated: !ItemJustChanged);
}

/// <summary>A weapon of the player's, to take up, upgrade or recycle.</summary>
public sealed class WeaponUpgradeWindow : WeaponWindowBase
{
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly EquipmentModule equipment = null!;

    public void SetParameters(ResourceData item, bool canEquip) => SetOwnedItem(item, canEquip);

    /// <summary>
    /// Now and Next must still be those of the step just paid, for a Setup at the new level moves
    /// both on. The casts cut decimals, so 12.9 is sent as 12.
    /// </summary>
    protected override void OnUpgraded() => analytics.TrackEvent("weaponUpgraded",
        ("ID", Item.DefId), ("upgradeLevel", Level), ("before", (int)Now.DamagePerSecond), ("after", (int)Next.DamagePerSecond),
        ("currentWeapon", equipment[EquipType.MainWeapon]?.ItemData.DefId ?? ""), ("rarity", Item.Grade.ToString()));

    protected override void OnEquipped() =>
        analytics.TrackEvent("weaponEquipped", ("ID", Item.DefId), ("rarity", Item.Grade.ToString()), ("upgradeLevel", Level));
}

/// <summary>A weapon to look at: a reward, an offer, or somebody else's.</summary>
public sealed class WeaponTooltipWindow : WeaponWindowBase
{
    public void SetParameters(IInventoryData data, SlotsUpgradeState? slotsUpgradeState = null) => SetItem(data, slotsUpgradeState);
}
