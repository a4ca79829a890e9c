namespace Platform;

/// <summary>
/// Slides in at the top, one achievement after the other. It outlives the scenes and takes no touches. Windows have their titles up there,
/// so it waits until the player has seen the main screen for a moment, and makes way for a window that opens.
/// </summary>
public sealed class AchievementToasts(Canvas canvas, Current<UiWindowsManager> windows) : ITick
{
    const float Calm = 0.4f, BelowHubButtons = 336;

    readonly Queue<LocalAchievement> waiting = [];
    AchievementToast? shown;
    float clearFor;

    public void Show(LocalAchievement achievement) => waiting.Enqueue(achievement);

    void ITick.Tick(float dt)
    {
        clearFor = windows.OrNull is { IsHudOnTop: true } ? clearFor + canvas.Loop.RealDelta : 0;
        if (shown.IsAlive() && clearFor == 0) shown.MakeWay();
        if (!shown.IsAlive() && clearFor > Calm && waiting.TryDequeue(out var next))
            shown = canvas[Sheet.Notices].Add(new AchievementToast(next, top: windows.Value.Top is ResourcesHud ? BelowHubButtons : 24));
    }
}

public sealed class AchievementToast : Box
{
    const float Slide = 0.3f, Stay = 3, Away = 240;

    [Inject] readonly AudioPlayer sounds = null!;

    bool isLeaving;

    public AchievementToast(LocalAchievement achievement, float top) : base(Skin.Panel)
    {
        Touchable = false;
        this.Size(760, 168).Pad(new(24, 12, 32, 24)).Row(gap: 24).At(Top, 0, top).With(
            Well().Size(116).Pad(0).With(Icon(achievement.icon, 96)),
            Column(gap: 4).Wide(Full).With(
                Small("achievement_unlocked").Wide(Full).Colored(Skin.Highlight),
                Heading(achievement.TitleKey).Wide(Full)),
            Icon("trophy", 84));
    }

    public void MakeWay()
    {
        if (isLeaving) return;
        isLeaving = true;
        this.FadeTo(0, 0.12f).Then(Destroy);
    }

    protected override void Start()
    {
        sounds.Play("Unlock_Snd");
        this.Sequence().Append(this.ComeFrom(0, Away, Slide)).Wait(Stay).Append(this.FadeTo(0, Slide)).Then(Destroy);
    }
}
