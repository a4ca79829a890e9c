namespace Moments;

/// <summary>What the command line names is looked up here, by what each thing is called.</summary>
public static class Words
{
    public static T Find<T>(IEnumerable<T> all, string word) where T : notnull
    {
        foreach (var one in all)
            if (one.ToString()!.Equals(word, StringComparison.OrdinalIgnoreCase)) return one;
        throw new UnknownWordException($"there is no \"{word}\" among {string.Join(' ', all)}");
    }
}

/// <summary>A slip of whoever typed it: he is told, and needs no stack trace.</summary>
public sealed class UnknownWordException(string message) : Exception(message);
