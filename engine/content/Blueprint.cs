namespace Engine.Content;

/// <summary>An object that is written in a definition, and made anew for each caller instead of shared.</summary>
public class Blueprint(Func<object> make)
{
    internal object MakeAny() => make();
}

/// <summary>For an object that changes while a game runs, unlike definitions.</summary>
public sealed class Blueprint<T>(Func<object> make) : Blueprint(make) where T : class
{
    public T Make() => (T)MakeAny();
}
