namespace Levels;

/// <summary>An idle generator as it stands at the dock: it opens its window, and pours out what is taken as pick-ups.</summary>
public sealed class IdleMachine(string configId) : OpenFullScreenInteractionPointBase
{
    const float MinRadiusFromCenter = 1.1f, MaxRadiusFromCenter = 2, SpoutHeight = 1, PourPause = 0.03f, ForceCollectDelay = 0.5f;

    /// <summary>How full it is before the dock points to it.</summary>
    const float ReadyProgress = 0.25f;

    /// <summary>The part of its model that shows while it holds something, if it has one.</summary>
    const string OpenWhenCanGive = "heap";

    [Inject] readonly IdleGeneratorsModule generatorModule = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly ObjectPool pool = null!;
    [Inject] readonly Random random = null!;

    IdleGeneratorConfig Config => field ??= definitions.Get<IdleGeneratorConfig>(configId);
    DockStation Station => (DockStation)Node;

    public override bool HasSomethingReady => CanOpen && generatorModule.NormalizedProgress(configId) >= ReadyProgress;
    protected override bool CanOpen => generatorModule.Opened(configId);

    /// <summary>The machine's station, behind the door that its generator's lock waits for.</summary>
    public static Func<Scope, HubStation> At(string spot, string configId) => hub =>
    {
        var door = (hub.Get<DefinitionsProvider>().Get<IdleGeneratorConfig>(configId).generatorLock as ByDoorLock)?.door;
        return new(spot, () => new IdleMachine(configId), door?.Id);
    };

    /// <summary>The pick-ups for a count, the largest first.</summary>
    public static IEnumerable<GameResourceObjectData> SplitIntoPickUps(IdleGeneratorConfig config, long count) =>
        Enumerable.Repeat(config.hundred, (int)(count / 100))
            .Concat(Enumerable.Repeat(config.ten, (int)(count % 100 / 10)))
            .Concat(Enumerable.Repeat(config.one, (int)(count % 10)));

    public async void Spawn(long count)
    {
        foreach (var kind in SplitIntoPickUps(Config, count))
        {
            var pickUp = (GameResourceObject)pool.Get(kind, static kind => kind.Make());
            var spout = Station.Place + Vector3.UnitY * SpoutHeight;
            var flight = Config.flight;
            var velocity = BallisticsUtils.LaunchVelocity(
                spout, GetLootSpawnPositionInCycle(Position), flight.launchVelocity, flight.dropGravity);
            pickUp.BallisticDrop(spout, velocity, flight, Layers.None);
            pickUp.Payer = units => generatorModule.PickUp(configId, units);
            pickUp.Active = true;
            await Wait(PourPause);
        }
        await Wait(ForceCollectDelay);
        Publish(new ForceCollectResourceEvent());
    }

    public Vector3 GetLootSpawnPositionInCycle(Vector3 centre)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(random.Next(360)));
        return centre + new Vector3(cos, 0, sin) * random.Between(MinRadiusFromCenter, MaxRadiusFromCenter);
    }

    protected override void Awake() => Listen<SceneEnding>(_ => generatorModule.PickUpAll(configId));

    /// <summary>A lock may have opened by something that the module does not hear of, such as a level of the account.</summary>
    protected override void OnEnable() => generatorModule.Check();

    protected override void Update(float dt)
    {
        generatorModule.Tick(configId);
        if (Station.Model.FoundShape?.Find(OpenWhenCanGive) >= 0)
            Station.Model[OpenWhenCanGive].Size = generatorModule.HasItems(configId) ? default : -Vector3.One;
        base.Update(dt);
    }

    protected override void Show()
    {
        ui.Show<IdleGeneratorWindow>(w => w.SetParameters(new(Config, OnTake: Spawn)));
        StopPlayerMove();
    }
}
