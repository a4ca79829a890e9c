/*
 * Shows what the features offer as tabs and lines, and holds a pause from OnEnable to OnDisable.
 * Write draws the tabs and the list from a fresh CheatSheet and the fields page and choosing;
 * ShowPage sets those two before it writes, and Run writes again after an action. DebugConsoleKey
 * opens and closes the window by key, and CheatsButton opens it at a given page.
 */
namespace Cheats;

/// <summary>The testers' console: pages of actions and variables. The world stands still while it is open.</summary>
public sealed partial class DebugConsole : PanelWindow, IPausable
{
    public const string FirstPage = "Start";

    [Inject] readonly PauseManager pauses = null!;

    string page = FirstPage;

    /// <summary>The variable whose choices are shown in place of the page.</summary>
    CheatVariable? choosing;

    /// <summary>
    /// Only keeps the name; nothing is drawn until OnShow.
    /// </summary>
    public void SetParameters(string page) => this.page = page;

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    protected override void OnShow() => ShowPage(page);

    void ShowPage(string newPage, CheatVariable? variable = null)
    {
        page = newPage;
        choosing = variable;
        Write();
        list.Offset = 0;
    }

    /// <summary>Writes the page anew, also after each action, because its labels may say how things stand.</summary>
    void Write()
    {
        // A lookup gives an empty sequence for a name that it lacks, so a page that no feature
        // fills is an empty list, not an error.
        var pages = CheatSheet.Of(Scope).Entries.ToLookup(entry => entry.Section);
        tabs.DestroyAllChild();
        // False sorts before true, so the first page leads and the others follow by name.
        foreach (var name in pages.Select(one => one.Key).OrderBy(name => name != FirstPage).ThenBy(name => name))
            tabs.Add(TextButton(name == page ? Tone.Gold : Tone.Blue, name, () => ShowPage(name)));
        list.DestroyAllChild();
        // The old grid went with the list's children; without this, new buttons would be added to
        // it and not be seen.
        buttonGrid = null;
        if (choosing is { } variable)
            foreach (var choice in variable.Choices)
                AddButton(choice == variable.Text ? Tone.Gold : Tone.Blue, choice, () => Choose(variable, choice));
        else
            foreach (var entry in pages[page]) AddEntry(entry);
    }

    void AddEntry(CheatEntry entry)
    {
        if (entry is CheatAction action) AddButton(Tone.Green, action.Label, () => Run(action));
        else AddLine(entry is CheatSetting setting ? Line(setting.Label, Control(setting.Variable)) : Note(entry.Label));
    }

    Element Control(CheatVariable variable)
    {
        // Comes before the test of Choices, which is empty for a plain flag and would lead to a
        // typed field.
        if (variable is CheatVariable<bool> flag) return Switch().Do(toggle =>
        {
            toggle.On = flag.Value;
            toggle.Changed = on => flag.Value = on;
        });
        if (variable.Choices.Count > 0) return TextButton(Tone.Blue, variable.Text, () => ShowPage(page, variable)).Size(ControlWidth, 84);
        var field = Field();
        field.Value = variable.Text;
        field.Changed = text => variable.Text = text;
        // Puts back the value in force when the typed text was refused: a whole number that holds
        // 12 ignores "12x", and Enter shows 12 again.
        field.Entered = _ => field.Value = variable.Text;
        return field;
    }

    void Choose(CheatVariable variable, string choice)
    {
        // Set before the page is written, so that its button already shows the new choice.
        variable.Text = choice;
        ShowPage(page);
    }

    void Run(CheatAction action)
    {
        Loop.Log.Info($"[Cheats] {action.Label}");
        action.Run();
        status.Value = $"Done: {action.Label}";
        // Not ShowPage, which would scroll the list back to the top after each action.
        Write();
    }
}

/// <summary>With `--dev`, F1 opens and closes the console, at the dock and in battles.</summary>
sealed class DebugConsoleKey(BuildMode build, Input input, Scenes scenes) : ITick
{
    public void Tick(float dt)
    {
        if (!input.Console || !build.IsDevelopment || scenes.Scene is not GameScene) return;
        // Looked up at each press, so that the windows are those of the scene that runs now.
        var windows = scenes.Scope.Get<UiWindowsManager>();
        if (windows.IsActive<DebugConsole>()) windows.Hide<DebugConsole>();
        else windows.Show<DebugConsole>();
    }
}

/// <summary>The way into the console for those without a keyboard.</summary>
public sealed class CheatsButton : Element
{
    [Inject] readonly UiWindowsManager windows = null!;

    public CheatsButton() =>
        this.With(DebugConsole.TextButton(
            Tone.Red, "Cheats", () => windows.Show<DebugConsole>(w => w.SetParameters(CheatsPanel.Page))).Wide(300));
}
