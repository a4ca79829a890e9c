using Moments;

namespace Tests.Game.Enemies;

/// <summary>The yard, with a hero who holds her fire and stands at (0, 5.5).</summary>
public abstract class EnemyTest : IDisposable
{
    readonly TestGame game = new(new YardMoment());

    protected EnemyTest()
    {
        Tester.HoldFire();
        Tester.Do(() => game.Host.Scenes.Scope.Listen<EnemyKilledEvent>(Kills.Add));
    }

    protected Tester Tester => game.Tester;
    protected Player Hero => Tester.Hero();
    protected EnemiesContainer Container => game.Get<EnemiesContainer>();
    protected List<EnemyKilledEvent> Kills { get; } = [];

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Nodes are numbered from 0, which is the entry.</summary>
    protected static FSMDataObject Mind(params (FSMStateData Data, List<int> To)[] nodes) =>
        new()
        {
            Nodes = [.. nodes.Select(
                (node, i) => new FSMNodeLinkData { Id = i, Data = node.Data, Connections = node.To, IsEntry = i == 0 })],
        };

    /// <summary>Spawns an enemy and waits until it has appeared. Without a mind it just stands there.</summary>
    protected Enemy SpawnReady(string kind, float x = 0, float z = 0, FSMDataObject? mind = null) =>
        Revealed(Tester.Spawn(kind, x, z, mind ?? new()));

    /// <summary>The same, of a kind that the game does not have.</summary>
    protected Enemy SpawnReady(EnemyCharacteristics data, float x = 0, float z = 0, FSMDataObject? mind = null) =>
        SpawnReady(new EnemyTemplate { enemyData = data, shape = "snapper", aiData = mind, burnDelay = 0, burnTime = 0 }, x, z);

    protected Enemy SpawnReady(EnemyTemplate template, float x = 0, float z = 0)
    {
        Enemy enemy = null!;
        Tester.Do(() => enemy = game.Get<EnemyFactory>().Spawn(template, new(x, 0, z)));
        return Revealed(enemy);
    }

    protected bool Hit(Enemy enemy, double damage, int knockBack = 0, bool definitely = false)
    {
        var blow = new Blow(damage, "test", "Player") { From = Hero, KnockBackForce = knockBack, DefinitelyTakeDamageIfAlive = definitely };
        bool taken = false;
        Tester.Do(() => taken = enemy.GetDamage(blow));
        return taken;
    }

    protected static double HealthLost(Unit unit) => unit.Health!.MaxValue - unit.Health.CurrentValue;
    protected float FromHero(Enemy enemy) => Vector3.Distance(enemy.Position, Hero.Position);

    Enemy Revealed(Enemy enemy)
    {
        Tester.WaitUntil(() => enemy.Initialized);
        return enemy;
    }
}
