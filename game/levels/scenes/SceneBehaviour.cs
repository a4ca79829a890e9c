namespace Levels;

/// <summary>
/// A component that scene data can put on an object. Its public fields are its settings. Each object gets a shallow copy of the one in the
/// data, so a list that it changes, or the like, must not be made in a field's initializer. Other objects are referred to by their names.
/// </summary>
public abstract class SceneBehaviour : BodyPart
{
    Dictionary<string, Node?>? nodesByName;

    public Vector3 Position => Body.WorldPosition;
    public string Name => Node.Name;

    /// <summary>Reports what is wrong with its settings by themselves, whatever the scene.</summary>
    protected internal virtual void Check(Action<string> fault) { }

    public SceneBehaviour Copy() => (SceneBehaviour)MemberwiseClone();

    /// <summary>
    /// Looks up all that its settings name, once. When a scene is built, this is called before anything there comes to life; what is
    /// spawned later calls it when it first needs a name. `scene`: where to look as well, for an object that is not in the scene yet.
    /// </summary>
    internal void FindNamed(Action<string> fault, Node? scene = null)
    {
        nodesByName = [];
        foreach (var (field, name, wanted) in SceneLinks.In(this))
        {
            var found = FindNode(name) ?? scene?.RecursiveFindChild(name);
            bool fits = found != null && wanted.Fits(found);
            if (!fits) fault($"{GetType().Name} of \"{Name}\": {field} names the {wanted.Wanted} \"{name}\", which is not there");
            nodesByName[name] = fits ? found : null;
        }
    }

    /// <summary>What the name in a field marked [InScene] stands for, unless that is gone by now.</summary>
    protected T? Find<T>(string? name) where T : class
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (nodesByName == null) FindNamed(Loop.Log.Error);
        if (!nodesByName!.TryGetValue(name, out var found))
            throw new InvalidOperationException($"no field marked [InScene] names \"{name}\"");
        return found is { Alive: true } ? found.Get<T>() : null;
    }

    protected IEnumerable<T> FindEach<T>(string[] names) where T : class => names.Select(Find<T>).OfType<T>();

    protected void SetActive(string[] names, bool active)
    {
        foreach (var found in FindEach<Node>(names)) found.Active = active;
    }

    protected void Switch(string[] on, string[] off)
    {
        SetActive(on, true);
        SetActive(off, false);
    }

    /// <summary>Over the ground: heights do not count.</summary>
    public float DistanceTo(Vector3 place) => ((Position - place) with { Y = 0 }).Length();

    /// <summary>The nearest object of that name: among its own parts first, then further and further out.</summary>
    Node? FindNode(string name)
    {
        for (var around = Node; around != null; around = around.Parent)
            if ((around.Name == name ? around : around.RecursiveFindChild(name)) is { } found) return found;
        return null;
    }
}
