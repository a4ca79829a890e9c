using System.Reflection;

namespace Services;

/// <summary>A field that lies within others, for a tool that edits settings. Its path is made in code, never from names in data.</summary>
public sealed class DummyField(IReadOnlyList<FieldInfo> path, Log log)
{
    public string Name { get; } = string.Join('.', path.Select(step => step.Name));
    public Type FieldType => path[^1].FieldType;

    /// <summary>The value of the outermost field; null when the source has no such field.</summary>
    public object? GetValue(object source)
    {
        try { return path[0].GetValue(source); }
        catch (ArgumentException e)
        {
            log.Error(this, e);
            return null;
        }
    }

    /// <summary>
    /// Steps that another class declares are skipped, so the target may be any object on the way. A null on the way ends it.
    /// </summary>
    public void SetValue(object? target, object? value)
    {
        foreach (var step in path.SkipLast(1))
            if (step.DeclaringType == target?.GetType()) target = step.GetValue(target);
        if (path[^1].DeclaringType != target?.GetType()) return;
        try { path[^1].SetValue(target, value); }
        catch (ArgumentException)
        {
            log.Error($"{string.Join(", ", path)} {path[^1]} {value}");
            throw;
        }
    }
}
