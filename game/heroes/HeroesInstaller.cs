using Data.Locks;
using Meta.AccountProgression;
using Meta.Skins;
using Meta.SkinsProgression;
using UI.AccountProgression;
using UI.Hub;

namespace Heroes;

sealed class HeroesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<AccountProgressionModule, AccountProgressionState>()
        .AddModule<AccountProgressionTreeModule, AccountProgressionTreeModuleState>()
        .AddModule<AccountPerLvlRewardsModule, AccountPerLvlRewardsModuleState>()
        .AddModule<PlayerSkinsModule, PlayerSkinsState, PlayerSkinsStateProvider>()
        .AddModule<SkinsProgressionModule, SkinsProgressionState>()
        .Add<SplitLevelAndEvolveMigration>()
        .Add<AccountSecondLineMigration>()
        .Add<ByAccountLvlLockEvaluator>()
        .Add<ByLvlTreeProgressLockEvaluator>()
        .Add<ByCurrentPlayerSkinLockEvaluator>()
        .Add<BySkinExistLockEvaluator>();

    public override void Hub(ServiceList services) => services
        .Add(new HubEntry(HubSide.Account, 0, () => new AccountProgressBar()))
        .Add(new HubEntry(HubSide.Tabs, 60, () => new HeroesTab()))
        .Add(new HubEntry(HubSide.Tabs, 70, () => new TalentsTab()))
        .Add<AccountLevelRewardsStarter>();
}
