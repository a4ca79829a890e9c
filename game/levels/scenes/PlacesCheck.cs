namespace Levels;

/// <summary>
/// Finds what an enemy's mind calls places. A mind is played in many scenes and skips what one of them lacks, so only a name that no scene
/// has is misspelt.
/// </summary>
public sealed class PlacesCheck(DefinitionsProvider all, Action<string> fault)
{
    ScenePoint[] Points => field ??= [.. all.GetAllOf<SceneData>().SelectMany(scene => scene.Build(new Node()).FindAll<ScenePoint>())];

    public void CheckNames<T>(IEnumerable<string> names) where T : ScenePoint
    {
        foreach (var name in names)
            if (!Points.Any(point => point is T && point.Name == name)) fault($"no scene has a {typeof(T).Name} \"{name}\"");
    }

    public void CheckGroup<T>(string? group) where T : ScenePoint
    {
        if (!string.IsNullOrEmpty(group) && !Points.Any(point => point is T && point.group == group))
            fault($"no scene has a {typeof(T).Name} in the group \"{group}\"");
    }
}
