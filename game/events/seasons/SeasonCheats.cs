/*
 * One cheat adds 50 of each festive resource, which also puts both passes 50 points further.
 */
namespace Meta.SeasonEvent;

sealed class SeasonCheats(
    GameResourcesModule resources, DefinitionsProvider definitions, HalloweenResource lanterns, ChristmasResource flakes)
    : ICheats
{
    const int AddedCount = 50;

    public void Register(CheatSheet sheet) => sheet.Section("Festivals").Action("Festive Resources", () =>
    {
        // `GameResource` is named because the boosters and the two pass resources differ in class.
        foreach (var resource in definitions.GetAllOf<ChristmasBoosterResource>().Concat<GameResource>([lanterns, flakes]))
            resources.Add(resource, AddedCount);
    });
}
