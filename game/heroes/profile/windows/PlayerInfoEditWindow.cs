namespace UI.Profile;

/// <summary>The player types his name.</summary>
public sealed class PlayerInfoEditWindow : PanelWindow
{
    [Inject] readonly PlayerInfoModule info = null!;

    readonly TextInput input;

    public PlayerInfoEditWindow() => Frame("profile_name_title", width: 860).With(
        input = new TextInput(Skin.Well, Skin.Title) { MostLetters = 100 }.Size(Full, 136),
        Body("profile_name_rule").Wide(Full),
        Button(Tone.Gold, "profile_name_save", letters: Skin.Heading).Size(480, 136).Do(button => button.Clicked = SaveNewName));

    /// <summary>What every keyboard can type and every font can show: ASCII, without the space and the tilde.</summary>
    public static string CleanInput(string text) =>
        string.Concat(text.Where(letter => letter is > ' ' and < '~').Take(PlayerInfoModule.MAX_NAME_SIZE));

    protected override void Awake() => input.Changed = text => input.Value = CleanInput(text);

    protected override void OnShow()
    {
        input.Hint.Value = info.GetPlayerName();
        input.Value = info.GetPlayerName();
        input.FocusAndSelectAll();
    }

    protected override void HandleEnterKey() => SaveNewName();

    void SaveNewName()
    {
        if (input.Value != "") info.SetPlayerName(input.Value);         // an empty field shows the old name as its hint, and keeps it
        Close();
    }
}
