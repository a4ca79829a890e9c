/*
 * Puts ServicesManager through its start-up, once inside a whole headless game and otherwise on a
 * bare MainLoop. Troubled is a service whose Trouble value picks the point at which it goes wrong,
 * while Tries and the shared started list record its calls. Load stops once the records have been
 * turned into services, so a test that wants them started calls InitializeServices inside loop.Do
 * and then pushes frames to move the waits on.
 */
using IronwakeServer;
using Moments;

namespace Tests.Game.PlatformServices;

public class ServicesManagerTests
{
    /// <summary>
    /// ThrowsAtOnce throws out of the call to Initialize, before there is a task, while ThrowsLater
    /// leaves the exception in a task that was already handed back. The manager has to survive
    /// both.
    /// </summary>
    public enum Trouble { None, Fails, FailsOnce, ThrowsInInject, ThrowsAtOnce, ThrowsLater, NeverAnswers }

    sealed class Troubled(Trouble trouble, List<Troubled>? started = null) : AbstractService
    {
        public int Tries { get; private set; }
        public override bool IsNecessary => true;

        public override void Inject(ServicesManager manager)
        {
            if (trouble == Trouble.ThrowsInInject) throw new InvalidOperationException("broken");
        }

        public override Task<bool> Initialize()
        {
            Tries++;
            started?.Add(this);
            return trouble == Trouble.ThrowsAtOnce ? throw new InvalidOperationException("broken") : Answer();
        }

        async Task<bool> Answer()
        {
            State = ServiceState.Initialization;
            await Scope.WaitReal(trouble == Trouble.NeverAnswers ? float.MaxValue : 0.1f);
            if (trouble == Trouble.ThrowsLater) throw new InvalidOperationException("broken");
            return EndInitialization(trouble == Trouble.None || trouble == Trouble.FailsOnce && Tries > 1);
        }
    }

    /// <summary>
    /// A failed or throwing start is tried three times. A throw in Inject means that Initialize is
    /// not reached, hence 0, and a service that does not answer is given up after its single try.
    /// </summary>
    [Theory]
    [InlineData(Trouble.Fails, 3)]
    [InlineData(Trouble.ThrowsInInject, 0)]
    [InlineData(Trouble.ThrowsAtOnce, 3)]
    [InlineData(Trouble.ThrowsLater, 3)]
    [InlineData(Trouble.NeverAnswers, 1)]
    public void A_service_in_trouble_is_logged_and_the_game_reaches_the_dock_without_it(Trouble trouble, int tries)
    {
        var folders = new GameFolders(
            Path.Combine(AppContext.BaseDirectory, "content"), Directory.CreateTempSubdirectory("ironwake").FullName);
        var content = new GameContent(folders.Content);
        var troubled = new Troubled(trouble);
        var settings = content.Definitions.Get<ServiceBuildSettings>().Settings!;
        // The troubled service goes first, so the shipped ones have to start in spite of it, and
        // Skip(1) below leaves it out.
        ServiceSettings[] records = [new() { ReferenceService = new(() => troubled) }, .. settings.ServiceSettingsList];
        typeof(ServiceSettingsCollection).GetProperty(nameof(settings.ServiceSettingsList))!.SetValue(settings, records);
        List<LogLine> log = [];
        var options = Moment.Options.AtUnlessSet(Moment.OrdinaryDay);
        using (var game = IronwakeGame.Start(new HeadlessPainter(IronwakeGame.Art), folders, options: options, content: content,
            server: new EmbeddedServer(folders.Player, folders.Content) { AlwaysAtOnce = true }))
        {
            game.Loop.Log.Written += log.Add;
            var tester = new Tester(game);
            // The assignment yields true, so each check presses Enter again and then looks at the
            // scene.
            tester.WaitUntil(() => (game.Input.Enter = true) && game.Scenes.Scene is GameScene, seconds: 20);
            tester.Do(tester.Get<SceneLoader>().LoadMeta);
            tester.WaitUntil(() => game.Scenes.Scene is HubScene);

            Assert.Equal((ServiceState.Failed, tries), (troubled.State, troubled.Tries));
            Assert.All(tester.Get<ServicesManager>().Services.Skip(1), service => Assert.Equal(ServiceState.Success, service.State));
            Assert.Contains(log, line => line.Kind != LogKind.Info && line.Text.Contains(nameof(Troubled)));
        }
        Directory.Delete(folders.Player, true);
    }

    [Fact]
    public void Background_services_come_last_and_a_necessary_one_is_tried_again_a_step_later()
    {
        List<Troubled> started = [];
        Troubled background = new(Trouble.None, started), shaky = new(Trouble.FailsOnce, started), sound = new(Trouble.None, started);
        var (manager, loop, _) = Load(
            new() { ReferenceService = new(() => background), InitializeInBackground = true },
            new() { ReferenceService = new(() => shaky) },
            new() { ReferenceService = new(() => new Troubled(Trouble.None, started)), IsEnabled = false },
            new() { ReferenceService = new(() => sound) });

        loop.Do(() => manager.InitializeServices());
        for (int i = 0; i < 100; i++) loop.Frame(0.05f);

        Assert.True(manager.IsInitialzied);
        // The first round starts shaky and sound in the order of the records, the second only
        // shaky, whose Tries is then 2. The background service waits for both rounds although its
        // record is first, and a start of the disabled one would show as a fifth entry.
        Assert.Equal([shaky, sound, shaky, background], started);
        Assert.Same(shaky, manager.GetService<IService>());
    }

    [Fact]
    public void Only_classes_of_the_closed_list_are_made()
    {
        // Load allows FinallyInitializedService alone. A real service class outside that list and
        // a framework class each leave an error and no service; the short name of the listed class
        // is enough to find it.
        var (manager, _, errors) = Load(
            new() { ServiceTypeName = typeof(FirebaseService).AssemblyQualifiedName! },
            new() { ServiceTypeName = "System.Diagnostics.Process" },
            new() { ServiceTypeName = nameof(FinallyInitializedService) });

        Assert.IsType<FinallyInitializedService>(Assert.Single(manager.Services));
        Assert.Equal(2, errors.Count(text => text.Contains("Could not resolve service type")));
    }

    [Fact]
    public void Work_that_is_late_or_cancelled_counts_as_the_default_and_a_fault_passes_through()
    {
        var (manager, loop, errors) = Load();
        Task<int>[] work = [Task.FromResult(7), new TaskCompletionSource<int>().Task,
            Task.FromCanceled<int>(new(true)), Task.FromException<int>(new IOException())];
        Task<int>[] bounded = [];
        loop.Do(() => bounded = [.. work.Select(task => task.WithTimeout(manager.Scope, TimeSpan.FromSeconds(2.6)))]);
        // The limit is 2.6 seconds: after a frame of 2.5 the open task must still be waiting, and
        // 2.5 + 0.2 = 2.7 is past it.
        loop.Frame(2.5f);
        Assert.False(bounded[1].IsCompleted);
        loop.Frame(0.2f);
        loop.Frame(0.1f);

        // The faulted task is left out because reading its Result would throw. The -1 tells a task
        // that is still open from one that ended with the default 0.
        Assert.Equal([7, 0, 0], bounded[..3].Select(task => task.IsCompleted ? task.Result : -1));
        Assert.IsType<IOException>(bounded[3].Exception!.InnerException);
        Assert.Equal(["Task timed out after 3s", "Task timed out after 3s"], errors);
    }

    static (ServicesManager Manager, MainLoop Loop, List<string> Errors) Load(params ServiceSettings[] records)
    {
        var loop = new MainLoop();
        var errors = new List<string>();
        loop.Log.Written += line => errors.AddRange(line.Kind == LogKind.Error ? [line.Text] : []);
        var types = new TypeExtension([new(typeof(FinallyInitializedService))], loop.Log);
        var manager = new ServicesManager(Scope.Application(loop, _ => { }), types, loop.Log, new() { ServiceSettingsList = records });
        manager.LoadServices();
        return (manager, loop, errors);
    }
}
