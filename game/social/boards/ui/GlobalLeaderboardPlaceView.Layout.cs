/*
 * Builds the two shapes of a place view out of the same elements, so that the code that fills them
 * need not know which one it has. Each constructor sizes and positions the parts and hands them to
 * FadingParts as well as to the view itself.
 */
namespace UI.GlobalLeaderboards;

partial class GlobalLeaderboardPlaceView
{
    const float RowHeight = 132;

    readonly Text placeNumberText = Label(), memberNameText = Label().Plain(), eventResourceCountText = Number();
    readonly Picture cupIcon = Icon("cheer", 46), chestBg = Icon("stage_chest_wood", 96);
    readonly Element score = Row(gap: 8);
    readonly Button chestBtn = new(default);
    /// <summary>
    /// Null on a step of the podium, which has no room for the unit's name, so each use must allow
    /// for that.
    /// </summary>
    readonly Text? scoreText;
    /// <summary>
    /// Created by the constructors because its size differs: 104 in a row, and the height less 150
    /// on the podium, where a step of 400 gets 250.
    /// </summary>
    readonly AvatarView avatar;

    /// <summary>A row.</summary>
    public GlobalLeaderboardPlaceView() => this.Size(Full, RowHeight).With(FadingParts =
    [
        placeNumberText.Wide(84).At(Left, 12, 4),
        avatar = new AvatarView(104).At(Left, 104, 8),
        memberNameText.Aligned(Align.Left).Wide(500).At(TopLeft, 244, 14),
        score.At(BottomLeft, 242, 22).With(cupIcon, eventResourceCountText, scoreText = Small().Colored(Skin.Pale)),
        chestBtn.Size(112).At(Right, 14, 4).With(chestBg),
    ]);

    /// <summary>A step of the podium.</summary>
    public GlobalLeaderboardPlaceView(string medal, float height) => this.Size(Full, height).With(FadingParts =
    [
        avatar = new AvatarView(height - 150).At(Top, 0, 16),
        Stack().Size(92).At(TopLeft, -6, -14).With(Icon(medal, 92), placeNumberText.At(Center, 0, -8)),
        memberNameText.Wide(270).At(Bottom, 0, 72),
        score.At(Bottom, 0, 22).With(cupIcon, eventResourceCountText),
        chestBtn.Size(96).At(TopRight, -8, -18).With(chestBg.Size(84)),
    ]);
}
