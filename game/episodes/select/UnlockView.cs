/*
 * Draws one prize as a card with icon, padlock and, for an episode, its number. Show sets the
 * resting look for open or locked, and the other methods move between looks by changing alpha,
 * scale and position. UnlockGroupView runs them on its cards together: either the locks fall, or
 * the cards are emptied and later filled again.
 */
namespace UI.Episodes;

/// <summary>A prize. An episode shows its number; other prizes have -1.</summary>
public readonly record struct Unlock(string Image, string NameKey, bool Open, int EpisodeNumber = -1);

/// <summary>One prize with its padlock. A tap says what it is.</summary>
public sealed class UnlockView : Button, IShows<Unlock>, ITooltipDataHolder
{
    const float LockedAlpha = 0.7f;

    readonly Picture icon, padlock;
    readonly Text nameText;

    public UnlockView() : base(Skin.Card) => this.Size(168).With(
        icon = Icon("star", 132).At(Center, 0, 6),
        nameText = Small().At(Bottom, 0, 6),
        Stack().Size(68).At(TopRight, -16, -16).With(padlock = Icon("lock", 68))).Add(new ImageTooltipTouchHandler());

    public ITooltipDataList? TooltipDataList { get; private set; }

    public void Show(Unlock unlock)
    {
        icon.Art = unlock.Image;
        icon.Alpha = unlock.Open ? 1 : LockedAlpha;
        padlock.Alpha = unlock.Open ? 0 : 1;
        // An episode number of 0 or more is shown; the default -1 hides the text.
        nameText.Active = unlock.EpisodeNumber >= 0;
        // Undoes FadeIconAndLock, which may have left the text of this card at 0.
        nameText.Alpha = 1;
        nameText.Say("episode_short", unlock.EpisodeNumber);
        TooltipDataList = new TooltipDataList(new TooltipTextData("UnlockInEpisode_title", unlock.NameKey));
    }

    public void FadeIconAndLock() => icon.Alpha = padlock.Alpha = nameText.Alpha = 0;

    /// <summary>
    /// The shake comes first, then the drop, the fades and the icon's punch run side by side. The
    /// padlock lies in a stack of its own, so zero is its resting place; it is put back there once
    /// invisible, ready for the next Show.
    /// </summary>
    public Tween AnimateLockFalling() => this.Sequence()
        .Append(padlock.Shake(20, 0.3f, 5))
        .Append(padlock.MoveTo(new(0, -220), 0.4f, Ease.InQuad))
        .Join(padlock.FadeTo(0, 0.4f, Ease.InQuad)).Join(icon.FadeTo(1, 0.4f)).Join(icon.Punch())
        .Call(() => padlock.Position = Vector2.Zero);

    /// <summary>
    /// Expects a card emptied by FadeIconAndLock. The prize is at once fully visible, then dims to
    /// LockedAlpha while the padlock shrinks from 2.5 times its size onto it.
    /// </summary>
    public Tween AnimateIconAndLockAppear()
    {
        icon.Alpha = 1;
        nameText.Alpha = 1;
        padlock.Alpha = 0;
        padlock.Scale = new(2.5f);
        return this.Sequence()
            .Append(padlock.ScaleTo(1, 0.25f, Ease.InQuad)).Join(padlock.FadeTo(1, 0.25f)).Join(icon.FadeTo(LockedAlpha, 0.25f))
            .Append(padlock.Punch(0.3f, 0.25f));
    }
}
