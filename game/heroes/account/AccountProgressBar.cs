/*
 * Shows the player's portrait, name and account level by polling the modules, with a refresh
 * interval of 0.3. Both buttons built in the constructor open the same profile window. Refresh
 * writes portrait, name and mark on each pass, but touches the level and the bar only when they
 * differ from the pair kept in shown.
 */
namespace UI.AccountProgression;

/// <summary>
/// The player's portrait with the account level, and beside it his name on the bar to the next level. A tap opens his profile.
/// </summary>
public sealed class AccountProgressBar : Element
{
    [Inject] readonly AccountProgressionModule account = null!;
    [Inject] readonly PlayerInfoModule info = null!;
    [Inject] readonly FrameModule frames = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly AvatarView avatar;
    readonly Badge avatarPoi;
    readonly Text level, name;
    readonly Bar progress;
    (int Level, float Progress) shown = (-1, 0);

    public AccountProgressBar()
    {
        RefreshEvery = 0.3f;
        this.Size(440, 150).With(
            new Button(default) { Clicked = ShowProfileWindow }.Size(290, 44).At(BottomLeft, 146, 10).With(
                progress = Progress(Tone.Blue).Fill(),
                name = Small().Plain().Wide(260)),
            // No wider: the coin counter lies beside it.
            new Button(default) { Clicked = ShowProfileWindow }.Size(140, 150).At(TopLeft).With(
                avatar = new AvatarView(140).At(Top),
                new Box(Skin.Chip).Size(Fit, 48).Pad((14, 0)).Row().At(Bottom, 0, -6).With(level = Small().Colored(Skin.Highlight)),
                avatarPoi = new Badge()));
    }

    protected override void Refresh()
    {
        avatar.Show(info.GetAvatar(), info.GetFrame());
        name.Value = info.GetPlayerName();
        avatarPoi.Mark = info.ShouldShowPoi() || frames.ShouldShowPoi() ? "!" : null;
        var now = (Level: account.CurrentLevel, Progress: account.NormalizedProgressToNextLevel);
        // The pair starts with level -1, which differs from a real level, so the first pass gets
        // through and fills in the text and the bar.
        if (now == shown) return;
        // Emptied first so that the bar grows on a new level: from 0.9 on level 3 to 0.2 on level
        // 4 it runs from 0 to 0.2, not backwards.
        if (now.Level != shown.Level) progress.Value = 0;
        level.Say("account_level", now.Level);
        progress.DOFillAmount((shown = now).Progress, 0.45f);
    }

    void ShowProfileWindow() => windows.Show<ProfileWindow>(w => w.SetParameters(new(isYou: true, canEdit: true)));
}
