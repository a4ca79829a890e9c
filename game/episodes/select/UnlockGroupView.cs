namespace UI.Episodes;

/// <summary>
/// What winning an episode opens, the next episode last: under padlocks until it is won, and without what the player has already.
/// </summary>
public sealed class UnlockGroupView : Element
{
    public const float Gap = 28;

    [Inject] readonly VisualTutorialsModule doors = null!;

    readonly Text caption;
    readonly Rows<Unlock, UnlockView> views;

    public UnlockGroupView() => this.Size(820, 250).With(
        new Box(Skin.Well with { FaceAlpha = 0.7f }).Size(820, 220).At(Bottom),
        caption = Label().At(Top),
        views = new Rows<Unlock, UnlockView>().Row(Gap).At(Bottom, 0, 22));

    public IReadOnlyList<Unlock> Prizes { get; private set; } = [];

    /// <summary>The row in which the prizes lie.</summary>
    public Element Cards => views;

    public void Setup(EpisodeConfig episode, EpisodeConfig? next, bool open)
    {
        List<Unlock> all = [.. episode.rewardsImages.Zip(episode.rewardsKey, (image, key) => new Unlock(image, key, open))
            .Where(prize => open || !doors.IsKept(prize.NameKey))];
        if (next != null) all.Add(new(next.episodeImage, next.TitleLocalizationKey, open, next.episodeNumber));
        views.Show(Prizes = all);
        SetCaption(open);
    }

    public Sequence AnimateLockFalling() => AnimateAll(view => view.AnimateLockFalling()).Call(() => SetCaption(open: true)).Wait(0.8f);

    /// <summary>Leaves the cards empty, for the prizes to arrive.</summary>
    public void FadeIconsAndLocks()
    {
        foreach (var view in views.Cells) view.FadeIconAndLock();
    }

    public Sequence AnimateIconsAndLocksAppear() => AnimateAll(view => view.AnimateIconAndLockAppear());

    void SetCaption(bool open) =>
        caption.Colored(open ? Skin.Gain : Skin.White).Say(open ? "episode_unlocks_open" : "episode_unlocks_locked");

    Sequence AnimateAll(Func<UnlockView, Tween> motion)
    {
        var all = this.Sequence();
        foreach (var view in views.Cells) all.Insert(0, motion(view));
        return all;
    }
}
