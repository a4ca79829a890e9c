namespace UI.Profile;

/// <summary>A small window about one of the townsfolk on the leaderboards, who are no players: a face, a name and a line.</summary>
public sealed class TownsfolkWindow : PanelWindow
{
    [Inject] readonly GlobalFrameConfig frames = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly AvatarView portrait = new(300);
    readonly Text name = Heading().Plain().Wide(Full), line = Body().Wide(Full);

    public TownsfolkWindow() => Frame("Townsfolk_Frame_title", width: 800).With(
        portrait,
        Well().Wide(Full).Pad(28).Column(gap: 16).With(name, line));

    /// <summary>`englishName`: as the server tells it.</summary>
    public void SetParameters(string englishName, string? avatar)
    {
        portrait.Show(avatar, frames.TownsfolkFrame?.Id);
        name.Value = texts.FolkName(englishName);
        line.Value = texts.FolkLine(englishName);
    }

    protected override void Awake() => CloseOnTapBeside();
}
