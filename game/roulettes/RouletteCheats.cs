/*
 * Adds cheats that grant 100 of each listed roulette resource, start the carousel's next board
 * through its module's own reset, and add 50 points to the extra item battle pass.
 */
namespace Roulettes;

sealed class RouletteCheats(GameResourcesModule resources, MetaRouletteModule carousel, ExtraItemBattlePassModule rota) : ICheats
{
    static readonly string[] stakes = ["Token_Res", "GoldTicket_Res", "Soup_Res", "Crouton_Res", "Wick_Res"];

    public void Register(CheatSheet sheet) => sheet.Section("Wheels")
        .Action("100 of all that spins", () => Array.ForEach(stakes, id => resources.Add(id, 100)))
        .Action("Next carousel board", carousel.Reset)
        .Action("50 points on the rota", () => rota.AddPoints(50));
}
