namespace Battle;

sealed class BoostersInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .Add<ByContainsInAuraLockEvaluator>();

    public override void BattleRun(ServiceList services) => services
        .Add<AuraManager>()
        .Add<PlayerBoosterEffectsHolder>()
        .Add<ExperienceController>()
        .Add<QuickBuffsController>();

    public override void Battle(ServiceList services) => services
        .Add<BoosterEffectsApplier>();
}
