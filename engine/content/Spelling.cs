using System.Text.RegularExpressions;

namespace Engine.Content;

/// <summary>
/// Keeps the spelling uniform in content files, so that people can search them. The reader itself takes members in any capitals, and
/// numbers that begin with 0x.
/// </summary>
public static partial class Spelling
{
    /// <summary>
    /// Finds members that are mostly spelt otherwise, and colours that other tools would not take for JSON, in a folder that was read.
    /// </summary>
    public static IEnumerable<Fault> FaultsIn(string folder)
    {
        var names = new List<(string Name, string File, int Line)>();
        var members = ClassSchema.WrittenNames();
        var faults = new List<Fault>();
        foreach (var path in Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories))
        {
            string file = Path.GetRelativePath(folder, path).Replace('\\', '/');
            int line = 0;
            foreach (var text in File.ReadLines(path))
            {
                line++;
                foreach (Match name in Name.Matches(text))
                    if (members.Contains(name.Groups[1].Value)) names.Add((name.Groups[1].Value, file, line));
                if (text.Contains(" 0x")) faults.Add(new(file, line, "a colour is written \"RRGGBB\""));
            }
        }
        foreach (var same in names.GroupBy(one => one.Name, StringComparer.OrdinalIgnoreCase))
        {
            string usual = same.CountBy(one => one.Name).OrderByDescending(spelling => spelling.Value)
                .ThenBy(spelling => spelling.Key, StringComparer.Ordinal).First().Key;
            faults.AddRange(same.Where(one => one.Name != usual)
                .Select(one => new Fault(one.File, one.Line, $"\"{one.Name}\" is spelt \"{usual}\" in other files")));
        }
        return faults;
    }

    /// <summary>Finds files that are not saved as UTF-8, by the first letter that could not be read.</summary>
    public static IEnumerable<Fault> FaultsOfLetters(string content)
    {
        foreach (var path in Directory.GetFiles(content, "*.json", SearchOption.AllDirectories))
        {
            int line = 1 + Array.FindIndex(File.ReadAllLines(path), text => text.Contains('\uFFFD'));
            if (line > 0) yield return new(Path.GetRelativePath(content, path).Replace('\\', '/'), line, "this file is not saved as UTF-8");
        }
    }

    [GeneratedRegex("\"(\\w+)\"\\s*:")] static partial Regex Name { get; }
}
