using Newtonsoft.Json.Linq;

namespace Moments;

/// <summary>Something that an author has changed. `File`: of the content, with a * for the language.</summary>
public abstract record Edit(string File)
{
    public abstract void ApplyTo(string content);

    public bool IsBlamedBy(Engine.Content.Fault fault) =>
        FilesOf(File).Any(file => file.EndsWith("/" + fault.File, StringComparison.Ordinal));

    protected static string[] FilesOf(string file) => file.Contains('*') ? [file.Replace("*", "en"), file.Replace("*", "de")] : [file];

    protected static void Rewrite(string path, Action<JObject> change)
    {
        var values = JObject.Parse(System.IO.File.ReadAllText(path));
        change(values);
        System.IO.File.WriteAllText(path, values.ToString());
    }
}

/// <summary>A value that is changed or left out. `Change` makes the new value from the old one, or null to leave it out.</summary>
public sealed record ChangedValue(string File, string Path, string What, Func<JToken, JToken?> Change) : Edit(File)
{
    public override void ApplyTo(string content)
    {
        foreach (string file in FilesOf(File))
            Rewrite(System.IO.Path.Combine(content, file), values =>
            {
                if (values.SelectToken(Path) is not { } old) return;        // another change has taken it away
                if (Change(old) is { } value) old.Replace(value.DeepClone());
                else old.Parent!.Remove();
            });
    }

    public override string ToString() => $"{File} {Path}: {What}";
}

/// <summary>Copies a definition and its texts. Each list that names the original names the copy right after it.</summary>
public sealed record Copied(string File, string Id) : Edit(File)
{
    /// <summary>An id ends with its kind, as Riveter_Wpn does, so "Copy" stands before that.</summary>
    string Copy => Id.LastIndexOf('_') is var end and > 0 ? Id.Insert(end, "Copy") : Id + "Copy";

    public override void ApplyTo(string content)
    {
        Rewrite(Path.Combine(content, File), definitions => CopyIn(definitions, Id));
        foreach (string path in FilesNaming(Id, Path.Combine(content, "texts")))
            Rewrite(path, texts =>
            {
                foreach (var text in texts.Properties().ToArray())
                    if (text.Name == Id || text.Name.StartsWith(Id + "_", StringComparison.Ordinal)) CopyIn(texts, text.Name);
            });
        foreach (string path in FilesNaming(Id, Path.Combine(content, "definitions")))
            Rewrite(path, definitions =>
            {
                foreach (var name in definitions.Descendants().Where(value => value.Parent is JArray && $"{value}" == Id).ToArray())
                    name.AddAfterSelf(Copy);
            });
    }

    public override string ToString() => $"{File}: {Id} copied";

    void CopyIn(JObject all, string name)
    {
        if (all.Property(name) is { } known) known.AddAfterSelf(new JProperty(Copy + name[Id.Length..], known.Value.DeepClone()));
    }

    static string[] FilesNaming(string id, string folder) =>
    [
        .. Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories)
            .Where(path => System.IO.File.ReadAllText(path).Contains($"\"{id}")),
    ];
}
