/*
 * Registers the services for heroes, account progress and profiles in two scopes. Account adds the
 * modules, paired with their states, and Hub adds the doors, tabs and starters the player meets
 * there. Hub classes such as HeroesDoor take account modules in their constructors, so removing a
 * module from Account also breaks its users in Hub.
 */
namespace Heroes;

sealed class HeroesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<AccountProgressionModule, AccountProgressionState>()
        .AddModule<AccountProgressionTreeModule, AccountProgressionTreeModuleState>()
        .AddModule<AccountPerLvlRewardsModule, AccountPerLvlRewardsModuleState>()
        .AddModule<PlayerSkinsModule, PlayerSkinsState, PlayerSkinsStateProvider>()
        .AddModule<SkinsProgressionModule, SkinsProgressionState>()
        .Add<HeroSales>()
        .AddModule<PlayerInfoModule, PlayerInfoState>()
        .AddModule<FrameModule, FrameState>()
        .Add<ProfileAnnouncer>()
        .Add<ForeignProfiles>()
        .Add<SplitLevelAndEvolveMigration>()
        .Add<AccountSecondLineMigration>();

    public override void Hub(ServiceList services) => services
        .Add(new HubEntry(HubSide.Account, 0, () => new AccountProgressBar()))
        .Add<HeroesDoor>()
        .Add(new InnerDoor("Heroes_Door", "helmet", "heroes_title", Within: "Gear_Door"))
        .Add(new HubStation("Classes_Spot", () => new OpenAccountLevelTreeTrigger(), "Talents_Door"))
        .Add(new HubEntry(HubSide.Tabs, 30, () => new TalentsTab()))
        .Add<SkinShopShelf>()
        .Add<ButtonAbility>(ShopAbility)
        .Add<AccountLevelRewardsStarter>();

    /// <summary>
    /// The lock's door is looked up when this method runs, but the windows manager only when the
    /// action is called.
    /// </summary>
    static ButtonAbility ShopAbility(Scope hub) => new(
        "shop", "talents_shop", new ByDoorLock { door = hub.Get<DefinitionsProvider>().Get<VisualTutorialItem>(MetaShopHelper.Door) },
        () => hub.Get<UiWindowsManager>().Show<MetaShopWindow>().SetScroll(0));
}
