/*
 * Adds a shop section to the cheat sheet, whose actions work directly on the shop's modules and
 * the local store.
 */
namespace Shop;

sealed class ShopCheats(LocalStore store, ShopModule shop, VIPCardConfig card, VIPShopModule clubShelf, PiggyBanksModule banks) : ICheats
{
    public void Register(CheatSheet sheet)
    {
        sheet.Section("Shop")
            .Action("Join the club", () => shop.Process(card))
            .Action("Roll the club shelf", clubShelf.RefreshSlots)
            .Action("Fill the piggy bank", FillBank)
            .Action("Next piggy bank", banks.Reset);
        // A value added to StoreBehaviour gets its action here by itself; the choice replaces the
        // one before.
        foreach (var behaviour in Enum.GetValues<StoreBehaviour>()) sheet.Action($"Store: {behaviour}", () => store.Behaviour = behaviour);
    }

    void FillBank()
    {
        banks.AddProgressInBattle(1000);
        banks.CommitProgress(out _);
    }
}
