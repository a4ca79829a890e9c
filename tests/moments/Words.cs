namespace Moments;

/// <summary>Finds the things that the command line names, such as moments and skills.</summary>
public static class Words
{
    public static T Find<T>(IEnumerable<T> all, string word) where T : notnull
    {
        foreach (var one in all)
            if (one.ToString()!.Equals(word, StringComparison.OrdinalIgnoreCase)) return one;
        throw new UnknownWordException($"there is no \"{word}\" among {string.Join(' ', all)}");
    }
}

/// <summary>A word of the command line that names nothing. Only its message is printed, without a stack trace.</summary>
public sealed class UnknownWordException(string message) : Exception(message);
