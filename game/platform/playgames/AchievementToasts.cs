namespace Platform;

/// <summary>Slides in at the top, one achievement after the other. It outlives the scenes, lies over all of them and takes no touches.</summary>
public sealed class AchievementToasts(Canvas canvas) : ITick
{
    readonly Queue<LocalAchievement> waiting = [];
    AchievementToast? shown;

    public void Show(LocalAchievement achievement) => waiting.Enqueue(achievement);

    void ITick.Tick(float dt)
    {
        if (!shown.IsAlive() && waiting.TryDequeue(out var next)) shown = canvas.Add(new AchievementToast(next));
    }
}

public sealed class AchievementToast : Box
{
    const float Slide = 0.3f, Stay = 3, Away = 240;

    [Inject] readonly AudioPlayer sounds = null!;

    public AchievementToast(LocalAchievement achievement) : base(Skin.Panel)
    {
        Touchable = false;
        this.Size(760, 168).Pad(new(24, 12, 32, 24)).Row(gap: 24).At(Top, 0, 24).With(
            Well().Size(116).Pad(0).With(Icon(achievement.icon, 96)),
            Column(gap: 4).Wide(Full).With(
                Small("achievement_unlocked").Wide(Full).Colored(Skin.Highlight),
                Heading(achievement.TitleKey).Wide(Full)),
            Icon("trophy", 84));
    }

    protected override void Awake() => Listen<SceneLoaded>(_ => ToFront());

    protected override void Start()
    {
        sounds.Play("Unlock_Snd");
        this.Sequence().Append(this.ComeFrom(0, Away, Slide)).Wait(Stay).Append(this.FadeTo(0, Slide)).Then(Destroy);
    }
}
