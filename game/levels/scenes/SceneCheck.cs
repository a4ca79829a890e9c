namespace Levels;

/// <summary>
/// Reports what waves and minds name and a built scene does not have. The game skips such a name in silence, so a stage might never end.
/// These names cannot be looked up once for all: scenes share waves and minds, and points and enemies come and go while a stage is played.
/// </summary>
public sealed class SceneCheck(Node root, DefinitionsProvider all, Action<string> fault)
{
    readonly List<SceneBehaviour> behaviours = [.. root.FindAll<SceneBehaviour>()];
    readonly List<FSMDataObject> minds = [];

    IEnumerable<ScenePoint> Points => behaviours.OfType<ScenePoint>();

    /// <summary>Checks what is played there, and the minds of all enemies that can come.</summary>
    public void CheckLevel(BaseLevelData? level)
    {
        level?.CheckAgainst(this);
        foreach (var enemy in root.FindAll<Enemy>()) AddMind(enemy.Template.aiData);
        for (int i = 0; i < minds.Count; i++)       // an enemy that a mind calls can add another mind
            foreach (var node in minds[i].Nodes) node.Data.CheckAgainst(this, minds[i].Label);
    }

    /// <summary>To be called after CheckLevel, because a wave may bring the exit.</summary>
    public void CheckWayOut()
    {
        if (!behaviours.OfType<ExitPoint>().Any()) fault("it has no ExitPoint, so nobody gets out");
    }

    /// <summary>Reports an obstacle that holds the hero from the start. One that is switched off does not count.</summary>
    public void CheckStart(Vector2 hero)
    {
        foreach (var thing in root.FindAll<Collider>().Where(thing => (thing.Layers & Layers.Obstacles) != 0 && IsOn(thing.Node)))
        {
            var start = new Vector3(hero.X, Math.Clamp(thing.Solid.Middle.Y, 0, 1), hero.Y);        // what hangs overhead does not count
            if (thing.Closest(start) == start) fault($"the hero starts within \"{thing.Node.Name}\", and cannot get out");
        }

        static bool IsOn(Node? node) => node == null || node.Active && IsOn(node.Parent);
    }

    public void CheckObject(string name, string who)
    {
        if (root.RecursiveFindChild(name) == null) fault($"{who} names \"{name}\", which is not there");
    }

    /// <summary>Checks that a wave has spawn points for its enemies and objects.</summary>
    public void CheckWave(IReadOnlyList<EnemyTemplate> templates, string? group, int objects, string? objectTag, string? objectGroup)
    {
        var spawnPoints = behaviours.OfType<SpawnPoint>();
        foreach (var tag in templates.Select(enemy => enemy.Tag).Distinct())
            if (!spawnPoints.Any(point => point.IsIn(group) && point.tags.Contains(tag)))
                fault($"a wave has no spawn point for {tag}{In(group)}");
        if (objects > 0
            && !spawnPoints.Any(point => point.IsIn(objectGroup) && (string.IsNullOrEmpty(objectTag) || point.ContainsTag(objectTag))))
            fault($"a wave has no spawn point for its objects \"{objectTag}\"{In(objectGroup)}");
        AddEnemies(templates);
    }

    /// <summary>Adds objects that appear only later. Waves and minds may name them, so this must come before their checks.</summary>
    public void AddThings(IEnumerable<SceneObject> things)
    {
        var later = new Node();         // they may name each other
        foreach (var thing in things.Distinct())
        {
            AddMind(thing.enemy?.aiData);
            later.Add(thing.Create());
        }
        foreach (var behaviour in later.FindAll<SceneBehaviour>())
        {
            behaviour.FindNamed(fault, root);
            behaviours.Add(behaviour);
        }
    }

    /// <summary>A wave may wait until an object of the scene starts it.</summary>
    public void CheckInvoker(string name)
    {
        if (!behaviours.OfType<IStartWaveTriggerInvoker>().Any(invoker => invoker.TriggerHandlerName == name))
            fault($"a wave waits for \"{name}\", which is not there or starts none");
    }

    /// <summary>Notes enemies that will appear: what their minds name must be there, too.</summary>
    public void AddEnemies(IEnumerable<EnemyTemplate> templates)
    {
        foreach (var template in templates) AddMind(template.aiData);
    }

    public void AddMind(FSMDataObject? mind)
    {
        if (mind != null && !minds.Contains(mind)) minds.Add(mind);
    }

    public void CheckPoints<T>(IEnumerable<string> names, string who) where T : ScenePoint
    {
        foreach (var name in names)
            if (!Points.Any(point => point is T && point.Name == name))
                fault($"{who} names the {typeof(T).Name} \"{name}\", which is not there");
    }

    public void CheckGroup<T>(string? group, string who) where T : ScenePoint
    {
        if (!string.IsNullOrEmpty(group) && !Points.Any(point => point is T && point.group == group))
            fault($"{who} looks for a {typeof(T).Name}{In(group)}, where there is none");
    }

    /// <summary>The enemy may stand in the scene or come from any template, because boosters call enemies, too.</summary>
    public void CheckEnemy(string name, string who)
    {
        bool comes = name == "" || all.TryGet<EnemyTemplate>(name) != null || root.FindAll<Enemy>().Any(enemy => enemy.Name == name);
        if (!comes) fault($"{who} waits for the end of \"{name}\", who never comes");
    }

    static string In(string? group) => string.IsNullOrEmpty(group) ? "" : $" in the group \"{group}\"";
}
