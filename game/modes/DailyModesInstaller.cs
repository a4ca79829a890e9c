/*
 * Adds the services of these modes to three scopes. The account gets the modules with their states
 * and the mode classes, the hub gets the stations, pages and buttons that lead to them, and a
 * battle gets two services of its own. Modes and daily trial elements are registered under their
 * base types, BattleMode and DailyTrialElement.
 */
namespace Installers;

/// <summary>
/// The modes that are there every day: missions, arena, giga grind, the two challenges and the gem mine; and the Timetable.
/// </summary>
sealed class DailyModesInstaller : Installer
{
    public override void Account(ServiceList services) => services
        .AddModule<MissionsModule, MissionsState>()
        .AddModule<ArenaRushModule, ArenaRushState, ArenaRushStateBuilder>()
        .AddModule<GigaGrindModule, GigaGrindState>()
        .AddModule<GigaGrindTemporaryBoostersModule, GigaGrindTemporaryBoostersState>()
        .AddModule<EndlessChallengeModule, EndlessChallengeState>()
        .AddModule<ChallengeStatisticModule, ChallengeStatisticState>()
        .Add<DailyModesCheats>()
        .AddAs<BattleMode, MissionMode>()
        .AddAs<BattleMode, ArenaRushMode>()
        .AddAs<BattleMode, GigaGrindMode>()
        .AddAs<BattleMode, EndlessChallengeMode>()
        .AddAs<BattleMode, EpisodeChallengeMode>()
        .AddAs<BattleMode, GemFarmMode>();

    /// <summary>
    /// Stations get a function, so a new trigger object is made at each call. The inner door refers
    /// to Overtime_Door by the same text as the Dares_Spot station, so the two must be renamed
    /// together. The last two entries are functions of the hub, because their locks come from
    /// configs that are looked up in its scope.
    /// </summary>
    public override void Hub(ServiceList services) => services
        .Add(new HubStation("Timetable_Spot", () => new OpenTimetableTrigger(), "Timetable_Door"))
        .Add(new HubStation("PostVan_Spot", () => new OpenDailyTrialTrigger(), "Parcels_Door"))
        .Add(new HubStation("Podium_Spot", () => new OpenArenaRushTrigger(), "SportsDay_Door"))
        .Add(new HubStation("Crystals_Spot", () => new GemFarmEnter(), "GlitterCellar_Door"))
        .Add(new HubStation("Broom_Spot", () => new ExtraItemChallengeTrigger(), "SpringCleaning_Door"))
        .Add(new HubStation("Dares_Spot", () => new ChallengeEnter(), "Overtime_Door"))
        .Add(new InnerDoor("DoubleDare_Door", "station_dares_icon", "dares_title", Within: "Overtime_Door"))
        .Add<AfterTheStory>()
        .AddAs<DailyTrialElement, DailyMissionsElement>()
        .AddAs<DailyTrialElement, ArenaRushElement>()
        .Add<GigaGrindPage>()
        .Add<GigaGrindBoostersPage>()
        .Add<ScrapbookPage>()
        .Add(hub => Ability<EpisodeChallengeWindow>(hub, "star", "talents_to_challenge", hub.Get<EpisodeChallengeConfig>().OpenLock))
        .Add(hub => Ability<ArenaRushWindow>(hub, "sport_token", "talents_to_arena", hub.Get<ArenaRushConfig>().OpenLock));

    public override void Battle(ServiceList services) => services.Add<GigaGrindStartBoosters>().Add<ChallengePropertiesReport>();

    /// <summary>
    /// The window manager is looked up only when the button's action runs, whereas the lock is
    /// already resolved by the caller. The type argument alone decides which window opens.
    /// </summary>
    static ButtonAbility Ability<TWindow>(Scope hub, string icon, string textKey, Lock? door) where TWindow : Window, new() =>
        new(icon, textKey, door, () => hub.Get<UiWindowsManager>().Show<TWindow>());
}
