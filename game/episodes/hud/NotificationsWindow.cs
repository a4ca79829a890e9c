namespace UI.Battles;

/// <summary>
/// Banners across a battle: a swarm, an airdrop, a boss, a cleared stage. The window exists only while one of them plays.
/// </summary>
public sealed partial class NotificationsWindow : Window
{
    const float LevelFadeTime = 0.25f, LevelShowTime = 1.8f;
    /// <summary>High up, over the far wall: the fight goes on below it. A ring that counts the time stays in sight above it.</summary>
    const float FromTop = 270, FromTopUnderRing = 400;

    /// <summary>The steps of a warning's fade: it blinks twice, stays and goes.</summary>
    static readonly (float Time, float Alpha)[] blinks =
        [(0.15f, 1), (0.25f, 0.55f), (0.25f, 1), (0.25f, 0.55f), (0.25f, 1), (0.6f, 1), (0.3f, 0)];

    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    Sequence? sequence;
    bool isPlaying;

    protected override Layer Layer => Layer.Hud;
    protected override bool IgnoreAsSibling => true;

    /// <summary>Dropped while another warning plays.</summary>
    public void ShowSwarm()
    {
        if (!isPlaying) Warn(swarm, "Swarm_Snd");
    }

    public void ShowAirdrop() => Warn(airdrop, "Airdrop_Snd");

    public void ShowNewLevel(int level)
    {
        levelText.Say("banner_stage_cleared", level);
        Begin(levelCompleted)
            .Append(levelCompleted.FadeTo(1, LevelFadeTime))
            .Append(levelText.Punch(0.25f, 0.4f))
            .Wait(LevelShowTime - 0.9f)
            .Append(levelCompleted.FadeTo(0, LevelFadeTime));
    }

    public void ShowBoss(Battle.EnemyTemplate template)
    {
        isPlaying = true;
        bossFace.Art = template.Icon;
        bossName.Say(template.enemyData.Name);
        Begin(boss).Append(boss.FadeTo(1, LevelFadeTime)).Join(bossFace.Pop())
            .Append(bossName.Punch(0.25f, 0.4f)).Wait(1.3f).Append(boss.FadeTo(0, LevelFadeTime)).InGameTime();
    }

    void Warn(Element banner, string sound)
    {
        isPlaying = true;
        sounds.Play(sound);
        var steps = Begin(banner);
        foreach (var (time, alpha) in blinks) steps.Append(banner.FadeTo(alpha, time));
        steps.InGameTime();
    }

    Sequence Begin(Element banner)
    {
        sequence?.Stop();
        swarm.Active = airdrop.Active = levelCompleted.Active = boss.Active = false;
        banner.Active = true;
        banner.Alpha = 0;
        banner.At(Top, 0, windows.Get<HudScreen>() is { HasCountdownRing: true } ? FromTopUnderRing : FromTop);
        sequence = this.Sequence();
        sequence.Then(Close);
        return sequence;
    }
}
