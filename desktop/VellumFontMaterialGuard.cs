using SkiaSharp;

namespace Desktop;

/// <summary>
/// Hands out the typefaces of a folder. Texts whose own is missing or damaged are drawn in the default one, and the log says so.
/// </summary>
sealed class VellumFontMaterialGuard(string folder)
{
    const string Prefix = "[VellumFontMaterialGuard]";

    /// <summary>The folder of those that come with the game.</summary>
    public static string Shipped => Path.Combine(AppContext.BaseDirectory, "fonts");

    /// <summary>Kept here because typefaces are read before there is a log.</summary>
    public List<string> Warnings { get; } = [];

    /// <summary>The typeface `name`; if it is missing, `defaultName`; if that is missing, too, the system's own.</summary>
    public SKTypeface Get(string name, string defaultName)
    {
        if (Read(name) is { } own) return own;
        var donor = Read(defaultName);
        Warnings.Add($"{Prefix} font '{name}' replaced with '{(donor == null ? SKTypeface.Default.FamilyName : defaultName)}'");
        return donor ?? SKTypeface.Default;
    }

    public IEnumerable<SKTypeface> AllBut(params string[] names)
    {
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.?tf") : [];
        foreach (var name in files.Select(file => Path.GetFileName(file)).Except(names).Order())
            if (Read(name) is { } type) yield return type;
            else Warnings.Add($"{Prefix} Font '{name}' has no material and cannot be restored");
    }

    SKTypeface? Read(string name) => SKTypeface.FromFile(Path.Combine(folder, name));
}
