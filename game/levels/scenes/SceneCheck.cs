using System.Collections;
using System.Reflection;

namespace Levels;

/// <summary>Finds the names in a scene that lead nowhere. Whoever uses one skips it in silence, so a stage might never end.</summary>
public sealed class SceneCheck(Node root, Action<string> fault)
{
    readonly SpawnPoint[] spawnPoints = [.. root.FindAll<SpawnPoint>()];

    /// <summary>What the scene's objects call each other.</summary>
    public void CheckObjects()
    {
        foreach (var behaviour in root.FindAll<SceneBehaviour>()) CheckMembers(behaviour, behaviour);
    }

    public void CheckObject(string name, string who)
    {
        if (root.RecursiveFindChild(name) == null) fault($"{who} names \"{name}\", which is not there");
    }

    /// <summary>Where a wave can put its enemies and objects.</summary>
    public void CheckWave(IEnumerable<EnemyTemplate> enemies, string? group, int objects, string? objectTag, string? objectGroup)
    {
        foreach (var tag in enemies.Select(enemy => enemy.Tag).Distinct())
            if (!spawnPoints.Any(point => point.IsIn(group) && point.tags.Contains(tag)))
                fault($"a wave has no spawn point for {tag}{In(group)}");
        if (objects > 0
            && !spawnPoints.Any(point => point.IsIn(objectGroup) && (string.IsNullOrEmpty(objectTag) || point.ContainsTag(objectTag))))
            fault($"a wave has no spawn point for its objects \"{objectTag}\"{In(objectGroup)}");
    }

    /// <summary>A wave may wait until an object of the scene starts it.</summary>
    public void CheckInvoker(string name)
    {
        if (!root.FindAll<IStartWaveTriggerInvoker>().Any(invoker => invoker.TriggerHandlerName == name))
            fault($"a wave waits for \"{name}\", which is not there or starts none");
    }

    static string In(string? group) => string.IsNullOrEmpty(group) ? "" : $" in the group \"{group}\"";

    void CheckMembers(object holder, SceneBehaviour owner)
    {
        foreach (var member in holder.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance))
        {
            var named = member.GetCustomAttribute<InSceneAttribute>();
            if (named == null && member is not FieldInfo) continue;
            var value = member is FieldInfo field ? field.GetValue(holder) : ((PropertyInfo)member).GetValue(holder);
            if (named != null)
                foreach (string? name in value as string[] ?? [(string)value!]) Check(name, named, member.Name, owner);
            else if (value is IEnumerable parts and not string)
                foreach (var part in parts.Cast<object?>().Where(IsSetting)) CheckMembers(part!, owner);
        }
    }

    /// <summary>A plain class that is written within a behaviour, such as the leaf of a gate.</summary>
    static bool IsSetting(object? part) => part is not (null or Definition or Living or string) && part.GetType() is { IsClass: true } type
        && type.Assembly == typeof(SceneCheck).Assembly;

    void Check(string? name, InSceneAttribute named, string field, SceneBehaviour owner)
    {
        if (string.IsNullOrEmpty(name) || owner.FindNode(name) is { } found && named.Fits(found)) return;
        fault($"{owner.GetType().Name} of \"{owner.Name}\": {field} names the {named.Wanted} \"{name}\", which is not there");
    }
}
