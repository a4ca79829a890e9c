namespace Levels;

/// <summary>
/// A component that scene data can put on an object. Its public fields are its settings; each object gets a copy of the one in the data, so
/// what it changes while it runs must not be made in a field's initializer. Other objects are referred to by their names.
/// </summary>
public abstract class SceneBehaviour : BodyPart
{
    public Vector3 Position => Body.WorldPosition;
    public string Name => Node.Name;

    public SceneBehaviour Copy() => (SceneBehaviour)MemberwiseClone();

    /// <summary>The nearest object of that name: among its own parts first, then further and further out.</summary>
    internal Node? FindNode(string name)
    {
        for (var around = Node; around != null; around = around.Parent)
            if ((around.Name == name ? around : around.RecursiveFindChild(name)) is { } found) return found;
        return null;
    }

    /// <summary>The field with the name is marked [InScene], so that the content check finds a misspelt one.</summary>
    protected T? Find<T>(string? name) where T : class => name == null ? null : FindNode(name)?.Get<T>();

    /// <summary>Those that are gone are skipped.</summary>
    protected IEnumerable<T> FindEach<T>(string[] names) where T : Living => names.Select(Find<T>).OfType<T>().Where(found => found.Alive);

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
}
