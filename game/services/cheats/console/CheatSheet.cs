namespace Cheats;

/// <summary>
/// A feature's part of the testers' console. Its installer adds it to any scope. The console calls Register each time it writes a page.
/// </summary>
public interface ICheats
{
    void Register(CheatSheet sheet);
}

/// <summary>One line of the console: a button, a variable, or something to read.</summary>
public abstract record CheatEntry(string Section, string Label);
public sealed record CheatAction(string Section, string Label, Action Run) : CheatEntry(Section, Label);
public sealed record CheatSetting(string Section, CheatVariable Variable) : CheatEntry(Section, Variable.Label);
public sealed record CheatNote(string Section, string Label) : CheatEntry(Section, Label);

/// <summary>What the console offers. Its words are for testers, and are not translated.</summary>
public sealed class CheatSheet
{
    readonly List<CheatEntry> entries = [];
    string section = "";

    public IReadOnlyList<CheatEntry> Entries => entries;

    /// <summary>All that the services of a scene, and those around it, offer.</summary>
    public static CheatSheet Of(Scope scene)
    {
        var sheet = new CheatSheet();
        foreach (var cheats in scene.Get<IReadOnlyList<ICheats>>()) cheats.Register(sheet.Section("Game"));
        return sheet;
    }

    /// <summary>The page for what follows. Several features may share one.</summary>
    public CheatSheet Section(string name)
    {
        section = name;
        return this;
    }

    public CheatSheet Action(string label, Action run) => Add(new CheatAction(section, label, run));
    public CheatSheet Variable(CheatVariable variable) => Add(new CheatSetting(section, variable));
    public CheatSheet Note(string text) => Add(new CheatNote(section, text));

    public void Run(string label) => entries.OfType<CheatAction>().First(action => action.Label == label).Run();

    CheatSheet Add(CheatEntry entry)
    {
        entries.Add(entry);
        return this;
    }
}
