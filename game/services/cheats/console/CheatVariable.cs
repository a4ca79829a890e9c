namespace Cheats;

/// <summary>Something that a tester sets in the console.</summary>
public abstract class CheatVariable(string label)
{
    public string Label => label;

    /// <summary>The value as it is shown and typed. A text that is no such value changes nothing.</summary>
    public abstract string Text { get; set; }

    /// <summary>The values to choose from; empty for one that is typed.</summary>
    public abstract IReadOnlyList<string> Choices { get; }
}

/// <summary>A whole number, a flag, a text or one of an enumeration. With `choices`, one of those.</summary>
public sealed class CheatVariable<T>(string label, T initial, IReadOnlyList<string>? choices = null)
    : CheatVariable(label) where T : notnull
{
    public event Action<T>? Changed;

    public T Value
    {
        get;
        set
        {
            if (EqualityComparer<T>.Default.Equals(field, value)) return;
            field = value;
            Changed?.Invoke(value);
        }
    } = initial;

    public override IReadOnlyList<string> Choices => choices ?? (typeof(T).IsEnum ? Enum.GetNames(typeof(T)) : []);

    public override string Text
    {
        get => Value.ToString()!;
        set
        {
            if (Parse(value) is T parsed) Value = parsed;
        }
    }

    object? Parse(string text) => Value switch
    {
        int => int.TryParse(text, out int number) ? number : null,
        bool => bool.TryParse(text, out bool flag) ? flag : null,
        Enum => Enum.TryParse(typeof(T), text, out var member) ? member : null,
        _ => text,
    };
}
