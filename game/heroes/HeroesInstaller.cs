using Data.Locks;
using Meta.AccountProgression;
using Meta.Skins;
using Meta.SkinsProgression;

namespace Heroes;

sealed class HeroesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<AccountProgressionModule, AccountProgressionState>()
        .AddModule<AccountProgressionTreeModule, AccountProgressionTreeModuleState>()
        .AddModule<AccountPerLvlRewardsModule, AccountPerLvlRewardsModuleState>()
        .AddModule<PlayerSkinsModule, PlayerSkinsState, PlayerSkinsStateProvider>()
        .AddModule<SkinsProgressionModule, SkinsProgressionState>()
        .Add<ByAccountLvlLockEvaluator>()
        .Add<ByLvlTreeProgressLockEvaluator>()
        .Add<ByCurrentPlayerSkinLockEvaluator>()
        .Add<BySkinExistLockEvaluator>();
}
