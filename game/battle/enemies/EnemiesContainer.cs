namespace Battle;

/// <summary>
/// All units of the scene but the hero, from their spawn to their death, by side. The lists are live: killing changes them.
/// </summary>
public sealed class EnemiesContainer(Scope scope)
{
    readonly List<Enemy> enemies = [], allies = [], chests = [], bosses = [];
    Player? player;

    /// <summary>With the new EnemiesCount.</summary>
    public event Action<int>? OnEnemyCountChanged;
    /// <summary>With its strength, and true when it did not count for the stage.</summary>
    public event Action<int, bool>? OnEnemyRemoved;
    public event Action? OnEnemySpawned;

    public IReadOnlyList<Enemy> GetAvailableEnemies => enemies;
    public IReadOnlyList<Enemy> GetAvailableAllies => allies;
    public IReadOnlyList<Enemy> GetAvailableChests => chests;
    /// <summary>Those that have shown themselves.</summary>
    public IReadOnlyList<Enemy> GetAvailableBosses => bosses;
    /// <summary>Enemies, allies and things, one after the other.</summary>
    public IReadOnlyList<Enemy> GetAllAvailableEnemies => field ??= new JoinedLists(enemies, allies, chests);

    /// <summary>How many the stage still waits for.</summary>
    public int EnemiesCount => Sum(static _ => 1);
    public int CurrentEnemiesStrength => Sum(static enemy => enemy.Strength);

    public void TryAddEnemy(Enemy enemy)
    {
        var list = ListOf(enemy);
        if (!enemy.Enabled || enemy.IsBeaten || list.Contains(enemy)) return;
        list.Add(enemy);
        enemy.OnDead += RemoveEnemy;
        if (enemy.Tag == EnemyTag.Boss)
            if (enemy.Initialized && enemy.IsAlive) OnBossSpawn(enemy); else enemy.OnSpawn += OnBossSpawn;
        if (list != enemies) return;
        OnEnemyCountChanged?.Invoke(EnemiesCount);
        OnEnemySpawned?.Invoke();
    }

    public void RemoveEnemy(Enemy enemy)
    {
        var list = ListOf(enemy);
        enemy.OnDead -= RemoveEnemy;
        enemy.OnSpawn -= OnBossSpawn;
        list.Remove(enemy);
        bosses.Remove(enemy);
        if (list != enemies) return;
        OnEnemyCountChanged?.Invoke(EnemiesCount);
        OnEnemyRemoved?.Invoke(enemy.Strength, !Counts(enemy));
    }

    /// <summary>Whether an enemy or a thing has this name.</summary>
    public bool Exist(string name)
    {
        foreach (var chest in chests) if (chest.Name == name) return true;
        foreach (var enemy in enemies) if (enemy.Name == name) return true;
        return false;
    }

    /// <summary>Whom a weapon of that side may hit. The walk allocates nothing, and units may be killed during it.</summary>
    public Targets EnumerateTargetsByOwnerFraction(Fraction fraction) => fraction switch
    {
        Fraction.Player or Fraction.Allies => new(null, enemies, chests),
        Fraction.Enemy or Fraction.Neutral1 or Fraction.Neutral2 => new(player ??= scope.Get<Player>(), allies, null),
        _ => throw new ArgumentOutOfRangeException(nameof(fraction)),
    };

    /// <summary>True when the stage waits for this enemy to be beaten.</summary>
    public static bool Counts(Enemy enemy) =>
        enemy.IsAliveEnemy && !enemy.KillNotRequiredForLevelCompletion && !enemy.ShouldBeIgnored;

    int Sum(Func<Enemy, int> selector)
    {
        int sum = 0;
        foreach (var enemy in enemies) if (Counts(enemy)) sum += selector(enemy);
        return sum;
    }

    List<Enemy> ListOf(Enemy enemy) =>
        enemy.Tag is < EnemyTag.Regular or > EnemyTag.Drone ? throw new ArgumentOutOfRangeException(nameof(enemy), enemy.Tag, null)
        : enemy.Tag.IsObject() ? chests
        : enemy.Fraction is Fraction.Player or Fraction.Allies ? allies
        : enemies;

    void OnBossSpawn(Enemy boss)
    {
        bosses.Add(boss);
        scope.Publish(new BossSpawnedEvent(boss));
    }

    /// <summary>
    /// The hero if it is a target, then the living of one or two lists, each from its end. The hero's drones are no targets.
    /// </summary>
    public struct Targets(Player? hero, List<Enemy> first, List<Enemy>? second)
    {
        readonly bool sparesDrones = hero != null;
        List<Enemy>? list = first;
        int index = first.Count;

        public Unit Current { get; private set; } = null!;
        public readonly Targets GetEnumerator() => this;

        public bool MoveNext()
        {
            if (hero != null)
            {
                Current = hero;
                hero = null;
                return true;
            }
            for (; list != null; (list, second, index) = (second, null, second?.Count ?? 0))
                while ((index = Math.Min(index, list.Count) - 1) >= 0)
                    if (list[index] is { IsAlive: true } unit && unit != Current && !(sparesDrones && unit.Tag == EnemyTag.Drone))
                    {
                        Current = unit;
                        return true;
                    }
            return false;
        }
    }

    sealed class JoinedLists(List<Enemy> first, List<Enemy> second, List<Enemy> third) : IReadOnlyList<Enemy>
    {
        public int Count => first.Count + second.Count + third.Count;
        public Enemy this[int i] => i < first.Count ? first[i] : (i -= first.Count) < second.Count ? second[i] : third[i - second.Count];
        public IEnumerator<Enemy> GetEnumerator() => first.Concat(second).Concat(third).GetEnumerator();
        System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
