namespace Platform;

/// <summary>A screen on which notices have room.</summary>
public interface INoticeBoard
{
    /// <summary>From the screen's top to a notice, below all that the player keeps an eye on; null while something lies there.</summary>
    float? NoticeTop { get; }
}

/// <summary>
/// Shows new achievements at the top of the screen, one after the other. They outlive scenes and take no touches. Each waits until a screen
/// with room for it (no window and no fight) has been shown for a moment, and makes way for a window that opens.
/// </summary>
public sealed class AchievementToasts(Canvas canvas, Current<UiWindowsManager> windows) : ITick
{
    const float CalmTime = 0.6f;        // longer than the gap between two pop-ups

    readonly Queue<LocalAchievement> waiting = [];
    AchievementToast? shown;
    float clearFor;

    public void Show(LocalAchievement achievement) => waiting.Enqueue(achievement);

    /// <summary>Shows an unread one again, but not at once: a player who hurries from window to window would only see it flash.</summary>
    public async void ShowLater(LocalAchievement achievement)
    {
        await canvas.WaitReal(30);
        Show(achievement);
    }

    void ITick.Tick(float dt)
    {
        float? top = (windows.OrNull?.Top as INoticeBoard)?.NoticeTop;
        // Also not while the camera moves to a new door: the window that opens there would remove the notice unread.
        clearFor = top != null && windows.OrNull is { IsBlocked: false } ? clearFor + canvas.Loop.RealDelta : 0;
        if (shown.IsAlive() && top == null) shown.MakeWay();
        if (!shown.IsAlive() && clearFor > CalmTime && waiting.TryDequeue(out var next))
            shown = canvas[Sheet.Notices].Add(new AchievementToast(next, top!.Value));
    }
}

public sealed class AchievementToast : Box
{
    const float SlideTime = 0.3f, StayTime = 3, SlideDistance = 240, ReadingTime = 1.8f;

    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly AchievementToasts toasts = null!;

    readonly LocalAchievement achievement;
    bool wasRead, isLeaving;

    public AchievementToast(LocalAchievement achievement, float top) : base(Skin.Panel)
    {
        this.achievement = achievement;
        Touchable = false;
        this.Size(760, 168).Pad(new(24, 12, 32, 24)).Row(gap: 24).At(Top, 0, top).With(
            Well().Size(116).Pad(0).With(Icon(achievement.icon, 96)),
            Column(gap: 4).Wide(Full).With(
                Small("achievement_unlocked").Wide(Full).Colored(Skin.Highlight),
                Heading(achievement.TitleKey).Wide(Full)),
            Icon("trophy", 84));
    }

    /// <summary>Leaves for a window. If the player has not had the time to read it, it comes again.</summary>
    public void MakeWay()
    {
        if (isLeaving) return;
        isLeaving = true;
        if (!wasRead) toasts.ShowLater(achievement);
        this.FadeTo(0, 0.12f).Then(Destroy);
    }

    protected override void Awake()
    {
        sounds.Play("Unlock_Snd");
        this.Sequence().Append(this.ComeFrom(0, SlideDistance, SlideTime)).Wait(StayTime)
            .CallAt(SlideTime + ReadingTime, () => wasRead = true).Append(this.FadeTo(0, SlideTime)).Then(Destroy);
    }
}
