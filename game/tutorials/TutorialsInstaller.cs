namespace Tutorials;

sealed class TutorialsInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<VisualTutorialsModule, VisualTutorialsState>()
        .Add<DoorCheats>()
        .AddModule<TutorialModule, TutorialState>()
        .Add<Coach>()
        // In this order: the hand shows the first lesson that is due and has a step in the open window.
        .Add<EquipLesson>()
        .Add<InviteLesson>()
        .Add<SlotLevelLesson>()
        .Add<MergeLesson>()
        .Add<HeroLevelLesson>()
        .Add<TalentLesson>()
        .Add<ChestLesson>()
        .Add<BattleLesson>();

    public override void Hub(ServiceList services) => services
        .Add<TutorialController>()
        .Add<VisualTutorialsStarter>()
        .Add<LastRefugeAchievement>()
        .Add<UiTutorialStartWindow>()
        .Add<ErrandsIntroduction>()
        .Add<MetaTutorialStartWindow>();

    public override void Battle(ServiceList services) => services.Add<BattleHints>();
}
