/*
 * Wraps one TestGame that begins in the yard and gives the level tests short calls to build, run
 * and steer a stage. A test may work in that first level with Put, Thing and Stand, or call Play,
 * which packs level data into an episode, loads a battle scene and lets AwaitNextScene wait for
 * the change. Level, Run, Hero and Enemies are looked up at each access, so after a load they give
 * the new ones, while references kept from before belong to the old scene. Dispose ends the game.
 */
using Moments;

namespace Tests.Game.Stages;

/// <summary>Made-up levels in the yard, with a hero who neither shoots nor can be hurt: the test decides who falls.</summary>
sealed class Stage : IDisposable
{
    readonly TestGame game = new(new YardMoment());

    public Tester Tester => game.Tester;
    public Level Level => Get<Level>();
    public ILevelScenario Scenario => Level.LevelScenario;
    public BattleRunData Run => Get<BattleRunData>();
    public Player Hero => Get<Player>();
    public EnemiesContainer Enemies => Get<EnemiesContainer>();

    /// <summary>
    /// Counts from the latest AwaitNextScene, which sets it to zero and listens to the new
    /// scenario.
    /// </summary>
    public int Finishes { get; private set; }

    public T Get<T>() where T : class => game.Get<T>();
    public T Def<T>(string id) where T : class => Get<DefinitionsProvider>().Get<T>(id);
    public EnemyTemplate Foe(string name) => Def<EnemyTemplate>(name + "_Enemy");

    /// <summary>
    /// The capacity is a sum of strength and not a number of heads: 3 gives three Fidgets of
    /// strength 1, but a single Snapper of strength 2, with 1 left over.
    /// </summary>
    public static WaveData Wave(int capacity, EnemyTag tag = EnemyTag.Swarm) => new() { WaveCapacity = capacity, EnemyTags = [tag] };
    /// <summary>
    /// The wave starts when no more than this many enemies are left. The condition type keeps its
    /// default, and the number travels as text.
    /// </summary>
    public static LevelStageData WhenLeft(int count, WaveData wave) => new() { ConditionValue = $"{count}", WaveData = wave };
    public static LevelStageData After(string seconds, WaveData wave) =>
        new() { ConditionType = WaveStartConditionType.TimeDelay, ConditionValue = seconds, WaveData = wave };

    /// <summary>
    /// The share is added to a factor of 1, so 0.5 means half as much again, 1 doubles and -0.1
    /// takes a tenth away. Several of them add up: twice 0.5 also doubles.
    /// </summary>
    public static BoosterEffectData MoreHealth(double share) =>
        new ParamModificatorBoosterData
        {
            parameterType = ParamType.MaxHealth, modificationType = ModificatorType.Pct, value = share, maxStackCount = 0,
        };

    /// <summary>Swarms are Fidgets of strength 1, regular ones Snappers of strength 2.</summary>
    public EnemyTemplate[] Foes => [Foe("Fidget"), Foe("Snapper"), Foe("MatronNope")];

    public BattleLevelData Battle(params LevelStageData[] stages) => new() { EnemyTemplates = Foes, LevelStagesData = stages };

    public void Play(BaseLevelData data, Action<BattleRunData>? prepare = null) => Play([data], prepare);

    public void Play(
        BaseLevelData[] levels, Action<BattleRunData>? prepare = null, string scene = BattleScene.Yard, PowerRequirement? power = null)
    {
        // Levels get their save names from their position, L0, L1 and so on, so the same data may
        // be passed twice without sharing a name.
        var episode = new EpisodeConfig
        {
            id = "Test",
            episodeNumber = 4,
            powerRequirement = power,
            levels = [.. levels.Select((data, i) =>
                new EpisodeConfig.LevelData { sceneName = scene, overrideLevelData = data, overrideSaveName = $"L{i}", expReward = 20 })],
        };
        // The end screens look up their titles.
        var id = typeof(Definition).GetProperty(nameof(Definition.Id))!;
        id.SetValue(episode, "E01_Hospital");
        foreach (var level in levels.Where(level => level.Id == "")) id.SetValue(level, "E01_L1");
        Tester.Do(() => Get<SceneLoader>().LoadSceneAfterBattle(new BattleScene(scene), run =>
        {
            // Begin comes before prepare, because a test may take run.Entry, change a copy of it
            // and begin again.
            run.Get<BattleRunData>().Begin(new(EpisodeType.EpisodeDefault, episode));
            prepare?.Invoke(run.Get<BattleRunData>());
        }));
        AwaitNextScene();
    }

    public void AwaitNextScene()
    {
        // The present level is remembered before waiting, as Level gives the new one later. Call
        // this while the old level still stands; otherwise the new one is taken for the old, and
        // the wait is for its end.
        var old = Level;
        Tester.WaitUntil(() => !old.Alive && game.Host.Scenes.Scene is BattleScene);
        Finishes = 0;
        Scenario.OnFinished += () => Finishes++;
        // The hero belongs to the scene, so holding fire and invulnerability have to be set again
        // after each load.
        Tester.HoldFire();
        Hero.SetInvulnerability(float.MaxValue);
        Tester.Wait(0.1f);
    }

    /// <summary>All events of a kind from now on.</summary>
    public List<T> Record<T>()
    {
        // The listener hangs on the loop of the host, not on a level, so a list made before Play
        // also receives what happens in the scene loaded by it. The list goes on filling after it
        // is returned.
        var heard = new List<T>();
        game.Host.Loop.Events.Listen<T>(heard.Add);
        return heard;
    }

    /// <summary>Removes so many of the enemies who are there, once they have appeared.</summary>
    public void Beat(int count = int.MaxValue, Func<Enemy, bool>? which = null)
    {
        // The choice is fixed in an array before the wait, so enemies who arrive meanwhile are
        // spared. If fewer are there than asked for, all of them fall.
        var chosen = Enemies.GetAvailableEnemies.Where(which ?? (_ => true)).Take(count).ToArray();
        Tester.WaitUntil(() => chosen.All(enemy => enemy.IsActive));
        Tester.Do(() => Array.ForEach(chosen, enemy => enemy.AutoKill(silently: true)));
        Tester.Wait(0.1f);
    }

    public double HealthOfFirstEnemy()
    {
        var enemy = Enemies.GetAvailableEnemies[0];
        Tester.WaitUntil(() => enemy.IsActive);
        Tester.Wait(0.1f);
        return enemy.Health!.CurrentValue;
    }

    /// <summary>
    /// AwaitNextScene has made the hero invulnerable, so the blow carries a flag to get through all
    /// the same.
    /// </summary>
    public void KnockOutHero() =>
        Tester.Do(() => Hero.GetDamage(new(1e6, "test", null) { DefinitelyTakeDamageIfAlive = true }));

    public void ReviveHero() => Tester.Do(() =>
    {
        // The lose screen comes with a delay after the fall. It is called off before the revival,
        // or it could still open over a living hero.
        Get<WinLoseController>().CancelShowLoseWithDelay();
        Hero.Revive(float.MaxValue, 1);
    });

    /// <summary>The one error so far, for tests that provoke it.</summary>
    public string TakeFault() => Assert.Single(game.TakeFaults()).Text;

    public T Put<T>(T behaviour, float x, float z, string name = "thing") where T : SceneBehaviour
    {
        // The body is in the level before the behaviour is added, so a behaviour finds its node,
        // name and place from the start. The behaviour is returned, and its body can be reached
        // through Node.
        Tester.Do(() => Level.Add(new Body { Name = name, Position = new(x, 0, z) }).Add(behaviour));
        return behaviour;
    }

    /// <summary>An empty object that behaviours can refer to.</summary>
    public Body Thing(string name, bool active = true)
    {
        var thing = new Body { Name = name, Active = active };
        Tester.Do(() => Level.Add(thing));
        return thing;
    }

    /// <summary>
    /// Sets the hero down at once instead of walking, so nothing between the two places is touched.
    /// The time passes at the new place.
    /// </summary>
    public void Stand(float x, float z, float seconds)
    {
        Hero.Position = new(x, 0, z);
        Tester.Wait(seconds);
    }

    public void Dispose() => game.Dispose();
}
