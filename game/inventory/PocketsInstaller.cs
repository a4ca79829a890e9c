/*
 * Registers the services for extra items and drones in two lists. Account takes the modules with
 * their states and the services that work on them; Hub takes the doors, the drones that follow the
 * hero, and the shop shelf. PocketCheats, registered with the account, adds test actions.
 */
namespace Inventory;

/// <summary>What the hero takes along besides her gear: lucky things and drones.</summary>
sealed class PocketsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<ExtraItemModule, ExtraItemState>()
        .Add<PocketKeySales>()
        .AddModule<ExtraItemsRandomStatsModule, ExtraItemsRandomStatsState>()
        .AddModule<ExtraItemArchiveModule, ExtraItemArchiveState>()
        .Add<ExtraItemSetsModule>()
        .Add<ExtraItemPowers>()
        .Add<ExtraItemDisassembleMergeManager>()
        .Add<AttackDroneKillCountLimitMigration>()
        .AddModule<DroneModule, DroneState>()
        .Add<PocketCheats>();

    public override void Hub(ServiceList services) => services
        .Add<PocketsDoor>()
        .Add(new InnerDoor("Pockets_Door", "pocket", "pockets_title", Within: "Gear_Door"))
        .Add<DroneManager>()
        .Add<DroneShelf>();
}

sealed class PocketCheats(GameResourcesModule resources, GlobalExtraItemConfig items, GlobalDroneConfig drones) : ICheats
{
    /// <summary>
    /// The first action gives one item per kind and main grade, so 10 kinds in 5 grades make 50.
    /// The second covers the drones in OnShelf.
    /// </summary>
    public void Register(CheatSheet sheet) => sheet.Section("Pockets")
        .Action("All Extra Items", () => resources.AddRange(
            from kind in items.AllExtraItemObjects from grade in GradeUtils.MainGrades select new ResourceRewardData(kind, 1, grade)))
        .Action("All Drones", () => resources.AddRange(drones.OnShelf.Select(drone => new ResourceRewardData(drone, 1))));
}
