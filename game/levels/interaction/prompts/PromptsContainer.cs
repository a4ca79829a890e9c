namespace UI.Prompts;

/// <summary>Holds all prompts of a scene, behind every other window, and uses them again.</summary>
public sealed class PromptsContainer : Window
{
    readonly Dictionary<Type, object> pools = [];

    /// <summary>How far arrows to what is off the screen keep from its edges.</summary>
    public static readonly Edges IndicatorBounds = new(90, 330, 90, 110);

    protected override Layer Layer => Layer.World;

    /// <summary>
    /// A hidden prompt, to be shown. Keep it in a Ref if you may hide it twice, because a hidden prompt is soon used by somebody else.
    /// </summary>
    public new T Get<T>() where T : PromptBase, new()
    {
        if (!pools.TryGetValue(typeof(T), out var pool)) pools[typeof(T)] = pool = new Pool<T>(this, static () => new());
        return ((Pool<T>)pool).Get();
    }
}
