namespace UI.Profile;

/// <summary>A player's face in its frame. Names that this game does not know give the default ones.</summary>
public sealed class AvatarView : Element
{
    [Inject] readonly GlobalAvatarConfig avatars = null!;
    [Inject] readonly GlobalFrameConfig frames = null!;

    readonly Picture face, frame;
    readonly Element tag;
    readonly Text tagText;

    public AvatarView(float size) => this.Size(size).With(
        frame = Icon("frame_plain", size),
        face = Icon("penny_icon", size * 0.74f).At(Center, 0, size * 0.025f),
        tag = new Box(Skin.Chip with { LineWidth = 3 }).High(36).Pad((7, 0)).At(Bottom, 0, -8).Hidden().With(tagText = Small()));

    /// <summary>True when it shows one of the townsfolk, who are no players.</summary>
    public bool IsTownsperson => tag.Active;

    public void Show(string? avatarName, string? frameId)
    {
        var worn = frames.GetFrame(frameId);
        tag.Active = worn == frames.TownsfolkFrame;
        face.Art = IsTownsperson ? avatars.GetTownsfolkIcon(avatarName) : avatars.GetAvatarData(avatarName).AvatarIcon;
        frame.Art = worn.Icon;
        if (tag.Active) tagText.Say(worn.TitleLocalizationKey);
    }
}
