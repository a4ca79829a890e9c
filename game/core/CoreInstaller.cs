/*
 * Registers the core services in three lists, one for each lifetime: the application, the account
 * and the scene. AppRoot.OpenAccount opens the account's scope and has the installers fill its
 * list, so what stands there lives and is disposed with that account. What stands in the
 * application's list can be used before an account is open.
 */
namespace Core;

sealed class CoreInstaller : Installer
{
    /// <summary>
    /// OpenAccount takes LocalSaveProvider and StatesSerializer from the application's scope before
    /// the account's scope exists, so neither can move to the account's list.
    /// </summary>
    public override void Application(ServiceList services) => services
        .Add(scope => new SafeFolder(scope.Get<GameFolders>().Player, scope.Get<Log>()))
        .Add<RandomStreams>()
        .Add<PreferencesProvider>()
        .Add<TimeProvider>()
        .Add<GlobalMessageBus>()
        .AddEach<TransientMessageBus>()
        .Add<LocalizationManager>()
        .Add<LocalSaveProvider>()
        .Add<StatesSerializer>()
        .Add<SavesManager>()
        .Add<Haptics>()
        .Add<GameSettingsProvider>()
        .Add<StaticAbGroup>()
        .Add<BundleCache>()
        .Add<ContentServer>()
        .Add<AssetsBundlesLoader>()
        .Add<AssetBundleManifestCache>()
        .Add<BundleResourceManager>()
        .Add<SceneNames>()
        .Add<SceneLoaderScreen>()
        .Add<SaveTroubles>()
        .Add<AppRoot>()
        .Add<InterfaceSounds>()
        .Add<CopiedAddressHint>();

    /// <summary>
    /// OpenAccount asks the new scope for MetaCore before it starts that scope, to carry the saved
    /// clock data over into SavesCounterState.
    /// </summary>
    public override void Account(ServiceList services) => services
        .Add<StatesMigrator>()
        .Add<SavesCounterStatesBuilder>()
        .Add<MetaCore>()
        .Add<SavesManager.AccountSession>()
        .Add<ClockWatch>()
        .AddModule<OpenedWindowsTrackingModule, OpenedWindowsTrackingState>()
        .AddModule<OverrideConfigsModule, OverrideConfigsState>()
        .Add<FrameRateReport>()
        .Add<SceneBundles>()
        .Add<SceneLoader>();

    public override void Scene(ServiceList services) => services
        .Add<UiWindowsManager>()
        .Add<PauseManager>()
        .Add<ScopedMessageBus>()
        .Add<ObjectPool>()
        .Add<ScopedClassPoolManager>()
        .Add<Engine.Physics.Colliders>()
        .Add<Engine.Navigation.Ground>();
}
