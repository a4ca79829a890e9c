/*
 * Lets the player try on portraits before taking one. A tap on a cell only changes previewed;
 * Select writes it to the profile. OnShow starts from the avatar in use and fills the grid, and
 * Refresh redraws the portrait, its title and the cells' states from previewed, the profile and
 * the locks.
 */
namespace UI.Profile;

/// <summary>The player picks his face. A hero's face can be chosen once that hero has joined.</summary>
public sealed class AvatarEditWindow : PortraitEditWindow
{
    [Inject] readonly GlobalAvatarConfig config = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly Rows<AvatarData, AvatarElement> avatarGrid;
    readonly Text portraitText;
    AvatarData previewed = null!;

    public AvatarEditWindow() : base("profile_avatars")
    {
        Details.With(portraitText = Heading().Aligned(Align.Left).Wide(Full), Body("profile_avatar_desc").Aligned(Align.Left).Wide(Full));
        Choices.With(avatarGrid = new Rows<AvatarData, AvatarElement>(cell => cell.Clicked = () => Preview(cell.Data))
            .Grid(columns: 4, gap: 24));
    }

    /// <summary>
    /// Compares with the resolved avatar, not the stored name, so for a name missing from the
    /// config the default avatar counts as in use.
    /// </summary>
    protected override bool IsInUse => previewed.AvatarName == Info.GetAvatarData().AvatarName;

    protected override void Select() => Info.SetAvatar(previewed.AvatarName);

    protected override void OnShow()
    {
        previewed = Info.GetAvatarData();
        avatarGrid.Show(config.AvatarDataList);         // before they are marked as seen, so that the cells keep their marks for this visit
        Info.MarkNewAvatarWasShown();
    }

    protected override void Refresh()
    {
        base.Refresh();
        Portrait.Show(previewed.AvatarName, Info.GetFrame());
        portraitText.Say(previewed.TitleLocalizationKey);
        foreach (var cell in avatarGrid.Cells)
            cell.ShowState(cell.Data.AvatarName == previewed.AvatarName,
                cell.Data.AvatarName == Info.GetAvatar(), !locks.IsUnlocked(cell.Data.SelectLock));
    }

    void Preview(AvatarData avatar)
    {
        // A locked avatar leaves the preview as it was. The hint needs a hero to name, so a locked
        // avatar without one opens no window.
        if (locks.IsUnlocked(avatar.SelectLock)) previewed = avatar;
        else if (avatar.PlayerData is { } hero)
            Windows.Show<LockedAvatarHintWindow>(w => w.SetParameters("profile_avatar_locked", texts.Localize(hero.TitleLocalizationKey)));
        RefreshSoon();
    }
}

public sealed class AvatarElement : PortraitElement, IShows<AvatarData>
{
    [Inject] readonly PlayerInfoModule info = null!;

    public AvatarData Data { get; private set; } = null!;

    public void Show(AvatarData avatar)
    {
        Data = avatar;
        View.Show(avatar.AvatarName, null);
        // Set only when the cell is filled, not in the window's Refresh. An avatar without a hero
        // gets no mark.
        Poi.Mark = avatar.PlayerData is { } hero && info.ShouldShowPoi(hero) ? "!" : null;
    }
}

/// <summary>Names the hero whose face it is.</summary>
public sealed class LockedAvatarHintWindow : TemporaryPopupWindow;
