namespace Levels;

/// <summary>
/// Finds what waves and minds name and a built scene does not have. Whoever uses such a name skips it in silence, so a stage might never
/// end. These names are not looked up for good: scenes share waves and minds, and points and enemies come and go while a stage is played.
/// </summary>
public sealed class SceneCheck(Node root, Action<string> fault)
{
    readonly ScenePoint[] points = [.. root.FindAll<ScenePoint>()];
    readonly HashSet<string> enemies = [.. root.FindAll<Enemy>().Select(enemy => enemy.Name)];
    readonly List<FSMDataObject> minds = [];
    readonly List<(string Who, string Enemy)> awaited = [];

    /// <summary>What is played there.</summary>
    public void CheckLevel(BaseLevelData? level)
    {
        level?.CheckIn(this);
        foreach (var enemy in root.FindAll<Enemy>()) AddMind(enemy.Template.aiData);
        for (int i = 0; i < minds.Count; i++)       // whom a mind calls brings another one
            foreach (var node in minds[i].Nodes) node.Data.CheckIn(this, minds[i].Label);
        foreach (var (who, enemy) in awaited)
            if (!enemies.Contains(enemy)) fault($"{who} waits for the end of \"{enemy}\", who never comes");
    }

    public void CheckObject(string name, string who)
    {
        if (root.RecursiveFindChild(name) == null) fault($"{who} names \"{name}\", which is not there");
    }

    /// <summary>Where a wave can put its enemies and objects.</summary>
    public void CheckWave(IReadOnlyList<EnemyTemplate> templates, string? group, int objects, string? objectTag, string? objectGroup)
    {
        var spawnPoints = points.OfType<SpawnPoint>();
        foreach (var tag in templates.Select(enemy => enemy.Tag).Distinct())
            if (!spawnPoints.Any(point => point.IsIn(group) && point.tags.Contains(tag)))
                fault($"a wave has no spawn point for {tag}{In(group)}");
        if (objects > 0
            && !spawnPoints.Any(point => point.IsIn(objectGroup) && (string.IsNullOrEmpty(objectTag) || point.ContainsTag(objectTag))))
            fault($"a wave has no spawn point for its objects \"{objectTag}\"{In(objectGroup)}");
        AddEnemies(templates);
    }

    /// <summary>What appears only later, and looks for its names then.</summary>
    public void CheckThings(IEnumerable<SceneObject> things)
    {
        foreach (var behaviour in things.Distinct().SelectMany(thing => thing.Create().FindAll<SceneBehaviour>()))
            behaviour.FindNamed(fault, root);
    }

    /// <summary>A wave may wait until an object of the scene starts it.</summary>
    public void CheckInvoker(string name)
    {
        if (!root.FindAll<IStartWaveTriggerInvoker>().Any(invoker => invoker.TriggerHandlerName == name))
            fault($"a wave waits for \"{name}\", which is not there or starts none");
    }

    /// <summary>They will appear, and whatever their minds name must be there, too.</summary>
    public void AddEnemies(IEnumerable<EnemyTemplate> templates)
    {
        foreach (var template in templates)
            if (enemies.Add(template.Label)) AddMind(template.aiData);
    }

    public void AddMind(FSMDataObject? mind)
    {
        if (mind != null && !minds.Contains(mind)) minds.Add(mind);
    }

    public void CheckPoints<T>(IEnumerable<string> names, string who) where T : ScenePoint
    {
        foreach (var name in names)
            if (!points.Any(point => point is T && point.Name == name))
                fault($"{who} names the {typeof(T).Name} \"{name}\", which is not there");
    }

    public void CheckGroup<T>(string? group, string who) where T : ScenePoint
    {
        if (!string.IsNullOrEmpty(group) && !points.Any(point => point is T && point.group == group))
            fault($"{who} looks for a {typeof(T).Name}{In(group)}, where there is none");
    }

    public void CheckEnemy(string name, string who)
    {
        if (name != "") awaited.Add((who, name));
    }

    static string In(string? group) => string.IsNullOrEmpty(group) ? "" : $" in the group \"{group}\"";
}
