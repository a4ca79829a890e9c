using Meta.AccountProgression;
using Meta.Skins;

namespace UI.AccountProgression;

/// <summary>The chosen hero's face with the account level on it, and the way to the next level beside it. A tap on the face says how far that is.</summary>
public sealed class AccountProgressBar : Element
{
    [Inject] readonly AccountProgressionModule account = null!;
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    readonly Button face;
    readonly Picture avatar;
    readonly Text level;
    readonly Bar progress;
    (int Level, float Progress) shown = (-1, 0);

    public AccountProgressBar()
    {
        RefreshEvery = 0.3f;
        var (frame, field) = Skin.Cell(4);
        this.Size(440, 150).With(
            progress = Progress(Tone.Blue).Size(290, 38).At(BottomLeft, 146, 14),
            new Box(frame).Size(132).At(TopLeft).With(
                new Box(Skin.Cell(2).Field with { Line = field.Line }).Fill(new(10, 10, 10, 16)),
                avatar = Icon("penny_icon", 118).At(Top, 0, 2)),
            new Box(Skin.Chip).Size(Fit, 48).Pad((14, 0)).Row().At(BottomLeft, 8).With(level = Small().Colored(Skin.Highlight)),
            face = new Button(default).Size(140, 150).At(TopLeft));         // no wider: the coin counter lies beside it
    }

    protected override void Awake() =>
        face.Clicked = () => windows.Show<TemporaryPopupWindow>(w =>
            w.SetParameters(account.ExpToNextLevelLeft > 0 ? "account_next_level" : "account_last_level", account.ExpToNextLevelLeft, account.CurrentLevel + 1));

    protected override void Refresh()
    {
        avatar.Art = skins.GetCurrentSkin().PortraitImage;
        var now = (Level: account.CurrentLevel, Progress: account.NormalizedProgressToNextLevel);
        if (now == shown) return;
        if (now.Level != shown.Level) progress.Value = 0;
        level.Say("account_level", now.Level);
        progress.DOFillAmount((shown = now).Progress, 0.45f);
    }
}
