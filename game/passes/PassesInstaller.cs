/*
 * Registers the pass modules with their states and the shared PassServices they are built from for
 * the account, and the starter and level pass tab for the hub.
 */
namespace Installers;

sealed class PassesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<PassServices>()
        .AddModule<LevelBattlePassModule, BattlePassState>()
        .AddModule<QuestBattlePassModule, QuestBattlePassState>()
        .Add<WiderLevelsMigration>()
        .Add<QuestBattlePassNotifications>();

    public override void Hub(ServiceList services) => services
        .Add<QuestBattlePassStarter>()
        .Add(new HubEntry(HubSide.Tabs, 60, () => new LevelBattlePassButton()));
}
