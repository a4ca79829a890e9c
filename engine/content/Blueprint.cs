namespace Engine.Content;

/// <summary>What is written in this place is made anew for each who asks.</summary>
public class Blueprint(Func<object> make)
{
    internal object MakeAny() => make();
}

/// <summary>For a member that holds what changes while a game runs, as content never does.</summary>
public sealed class Blueprint<T>(Func<object> make) : Blueprint(make) where T : class
{
    public T Make() => (T)MakeAny();
}
