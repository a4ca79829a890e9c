/*
 * Compares each language folder with "en" and yields a fault, with file and line, for a key whose
 * text fails a check. FaultsIn goes through the keys of both sides, FaultOf settles on at most one
 * fault a key, and only then does PlaceOf search the files for it. The "en" folder takes its turn
 * too, compared with itself, so that its own marks are checked.
 */
using System.Text.RegularExpressions;

namespace Engine.Content;

/// <summary>Looks at the marks in all texts, and compares those of the other languages with the English ones.</summary>
public static partial class Translations
{
    /// <summary>`folder` holds one folder a language. The files are called the same in each.</summary>
    public static IEnumerable<Fault> FaultsIn(string folder)
    {
        var englishFolder = Path.Combine(folder, "en");
        var english = TextTable.Read(englishFolder).Texts;
        foreach (var language in Directory.GetDirectories(folder).Order(StringComparer.Ordinal))
        {
            var texts = TextTable.Read(language).Texts;
            string name = Path.GetFileName(language);
            foreach (var key in english.Keys.Union(texts.Keys))
                if (FaultOf(english.GetValueOrDefault(key), texts.GetValueOrDefault(key), name) is { } wrong)
                {
                    var (file, line) = PlaceOf(key, texts.ContainsKey(key) ? language : englishFolder);
                    yield return new($"{name}/{file}", texts.ContainsKey(key) ? line : 0, $"\"{key}\" {wrong}");
                }
        }
    }

    /// <summary>
    /// The order matters: after the first two cases neither text is null. An empty text passes only
    /// where the English one is empty, too.
    /// </summary>
    static string? FaultOf(string? original, string? text, string language) => (original, text) switch
    {
        (null, _) => "is not there in en",
        (_, null) or ({ Length: > 0 }, "") => $"is not there in {language}",
        _ when FaultOfMarks(text) is { } wrong => wrong,
        _ when Marks(original) != Marks(text) => $"has [{Marks(text)}], but in en [{Marks(original)}]",
        _ when text == original && language != "en" && Word().Count(Mark().Replace(text, "")) > 2 => "is still English",
        _ => null,
    };

    /// <summary>Finds marks that could not be filled in, or drawn in their colour.</summary>
    static string? FaultOfMarks(string text)
    {
        if (WrongMark().IsMatch(text)) return "has a {, } or < that belongs neither to {0} nor to <color=#RRGGBB>";
        int[] numbers = [.. Number().Matches(text).Select(number => int.Parse(number.Groups[1].Value)).Distinct().Order()];
        // {0} and {2} give 0, 2 where 0, 1 is expected, so {2} is reported. A text without numbers
        // matches the empty range.
        if (numbers.SequenceEqual(Enumerable.Range(0, numbers.Length))) return null;
        return $"has a {{{numbers[^1]}}}, but not all numbers before it";
    }

    /// <summary>
    /// Sorted, so that a translation may change the word order: "{1} {0}" equals "{0} {1}", but not
    /// "{0} {0} {1}".
    /// </summary>
    static string Marks(string text) => string.Join(' ', Mark().Matches(text).Select(mark => mark.Value).Order(StringComparer.Ordinal));

    static (string File, int Line) PlaceOf(string key, string language)
    {
        foreach (var path in Directory.GetFiles(language, "*.json"))
            if (Array.FindIndex(File.ReadAllLines(path), line => line.Contains($"\"{key}\":")) is var at and >= 0)
                return (Path.GetFileName(path), at + 1);
        return ("", 0);
    }

    [GeneratedRegex(@"\{[^}]*\}|<[^>]*>")]
    private static partial Regex Mark();

    [GeneratedRegex(@"\{(?!\d(:\w+)?\})|(?<!\{\d(:\w+)?)\}|<(?=[/\p{L}])(?!color=#[0-9A-Fa-f]{6}>|/color>)")]
    private static partial Regex WrongMark();

    [GeneratedRegex(@"\{(\d)")]
    private static partial Regex Number();

    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();
}
