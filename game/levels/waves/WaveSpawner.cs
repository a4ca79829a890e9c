namespace Levels;

/// <summary>
/// Spends a wave's budget of strength on enemies, the weaker ones more often, and never more at a time than the cap allows.
/// </summary>
public abstract class WaveSpawner
{
    [Inject] protected readonly EnemyFactory factory = null!;
    [Inject] protected readonly SpawnPointManager points = null!;
    [Inject] protected readonly BattleRunData run = null!;
    [Inject] protected readonly PlayerFinder playerFinder = null!;
    [Inject] protected readonly Random random = null!;
    [Inject] readonly EnemiesContainer enemies = null!;
    [Inject] readonly Log log = null!;

    readonly int maxEnemiesCount;

    /// <summary>Whatever is still to be spawned is dropped when `owner` ends.</summary>
    protected WaveSpawner(Node owner, int maxEnemiesCount)
    {
        (Owner, this.maxEnemiesCount) = (owner, maxEnemiesCount);
        owner.Scope.Inject(this);
    }

    protected Node Owner { get; }

    /// <summary>Switched off, it ends the waves that are under way.</summary>
    public bool IsActive { get; set; } = true;

    /// <summary>
    /// `spawn` gets the template and the share of the budget that is used with it, 0 to 1. Gives the rest, into which no template fitted.
    /// </summary>
    protected async Task<int> Spend(int budget, IReadOnlyList<EnemyTemplate> templates, Action<EnemyTemplate, float> spawn)
    {
        for (float initial = budget; budget > 0;)
        {
            while (IsActive && enemies.EnemiesCount >= maxEnemiesCount) await Owner.NextFrame();
            if (!IsActive || GetRandomEnemyTemplate([.. templates.Where(t => t.Strength <= budget)]) is not { } template) break;
            budget -= template.Strength;
            spawn(template, (initial - budget) / initial);
        }
        return budget;
    }

    EnemyTemplate? GetRandomEnemyTemplate(EnemyTemplate[] candidates)
    {
        float left = random.NextSingle() * candidates.Sum(t => 1f / t.Strength);
        return candidates.FirstOrDefault(t => (left -= 1f / t.Strength) < 0) ?? candidates.LastOrDefault();
    }

    /// <summary>A chest needs a point to itself.</summary>
    protected static bool CanUse(SpawnPoint point, EnemyTemplate template) => template.Tag != EnemyTag.Chest || point.EnemiesCount == 0;

    protected void PlaceObject(SceneObject template, SpawnPoint? point, string? objectTag, bool isExtraWave, ISpawnable? flow)
    {
        if (point == null) log.Warn("cannot find point for spawn object with tag " + objectTag);
        else if (template.enemy is { } enemy)
        {
            var unit = factory.Spawn(enemy, point.Position, shouldBeIgnored: isExtraWave);
            flow?.SpawnedUnits.Add(unit);
        }
        else
        {
            var thing = template.Create();
            thing.Position = point.Position;
            Owner.Parent!.Add(thing);
            flow?.SpawnedObjects.Add(thing);
        }
    }
}
