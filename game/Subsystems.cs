/// <summary>What the game is made of: the one place that names every subsystem.</summary>
static class Subsystems
{
    /// <summary>In the order in which their services are made and start.</summary>
    public static readonly Installer[] All =
    [
        new CoreInstaller(),
        new ServicesInstaller(),
        new ServerInstaller(),
        new Shell.ShellInstaller(),
        new Economy.EconomyInstaller(),
        new Episodes.EpisodesInstaller(),
        new Inventory.InventoryInstaller(),
        new Inventory.PocketsInstaller(),
        new Heroes.HeroesInstaller(),
        new Battle.BoostersInstaller(),
        new Battle.WeaponsInstaller(),
        new Battle.UnitsInstaller(),
        new Battle.EnemiesInstaller(),
        new Levels.LevelsInstaller(),
        new AdsInstaller(),
        new Shop.ShopInstaller(),
        new SocialInstaller(),
        new EventsInstaller(),
        new FestivalsInstaller(),
        new DailyModesInstaller(),
        new ModesInstaller(),
        new QuestsInstaller(),
        new PassesInstaller(),
        new RoulettesInstaller(),
        new OffersInstaller(),
        new Tutorials.TutorialsInstaller(),
        new CheatsInstaller(),
    ];
}
