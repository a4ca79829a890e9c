/*
 * Yields name and value pairs one by one, so the balances and equipment are read while the caller
 * goes through the result, not when Describe is called.
 */
namespace Levels;

/// <summary>What the hero brings into a stage, as parameters for analytics.</summary>
sealed class LoadoutReport(
    GameResourcesModule resources, MightModule might, SkinsProgressionModule skins,
    EquipmentModule equipment, SlotsUpgradeModule slots, Player player)
{
    public IEnumerable<(string, object?)> Describe()
    {
        var hero = skins.GetDataForSkin(player.PlayerData);
        yield return ("FuelBalance", resources.CountFuel(out _));
        yield return ("CurrentPower", might.GetCurrentMight().defaultMight);
        yield return ("Hero", $"{player.PlayerData.Id}_{hero.Evolve}_{hero.Level}");
        foreach (var (slot, item) in equipment.Data.Where(pair => !pair.Key.IsExtraType()))
            yield return (slot.ToString(), item?.ItemData is { } data ? $"{data.DefId}_{data.Grade}_{data.Lvl(slots)}" : "NA");
        // Unlocked slots that hold no weapon, extra ones included. Gadget1 lists the ids and
        // Gadget2 the grades of the same slots in the same order, so entries match by position; an
        // empty slot gives "NA;" in both.
        var gadgets = equipment.Data.Where(pair => !pair.Key.IsWeapon() && equipment.IsEquipmentUnlocked(pair.Key)).ToArray();
        yield return ("Gadget1", string.Concat(gadgets.Select(pair => $"{pair.Value?.ItemData.DefId ?? "NA"};")));
        yield return ("Gadget2", string.Concat(gadgets.Select(pair => $"{pair.Value?.ItemData.Grade.ToString() ?? "NA"};")));
    }
}
