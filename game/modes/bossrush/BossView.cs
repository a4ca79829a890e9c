/*
 * Draws a boss as a banner, and as a list entry with buttons, an arrival countdown and a badge.
 * BossBanner.Show paints whatever it is given. BossView keeps its entry and, on each refresh, asks
 * the module whether the boss is locked, then calls that Show again, so a boss opens in the list
 * without the list being rebuilt.
 */
namespace UI.BossRush;

/// <summary>A boss on the colours of their grade, with name and record. One who is still to come is a shadow.</summary>
public class BossBanner : Box
{
    [Inject] readonly BossIconsConfig icons = null!;

    readonly Picture rays, portrait;
    readonly Element record;
    readonly Text name, recordText;

    public BossBanner() : base(Skin.Card) => this.Size(Full, 350).With(
        new Element { Clips = true }.Fill(8).With(rays = Icon("rays", 900).At(Left, -250).Faded(0.5f)),
        portrait = Icon("skull", 340).At(Left, 24, 10),
        name = Heading().Wide(490).At(TopRight, 28, 28),
        record = new Box(Skin.Chip).High(66).Row(10).Pad(new(12, 0, 28, 0))
            .At(Top, 180, 104).With(Icon("trophy", 60), recordText = Number()));

    public void Show(BossConfig boss, int points, bool isLocked)
    {
        // A locked boss gets face 0 in place of their grade, so the colours don't give the grade
        // away.
        int face = isLocked ? 0 : (int)boss.Grade.MainGrade();
        Style = Skin.Cell(face).Field with { Line = Skin.Ink, LineWidth = 6, Radius = 30 };
        rays.Tint = Skin.GradeColor(face);
        portrait.Art = icons.Of(boss);
        // The dark tint turns the portrait into a silhouette; White shows its own colours again
        // after unlocking.
        portrait.Tint = isLocked ? 0x14143Cu : Skin.White;
        record.Active = rays.Active = !isLocked;
        name.Say(isLocked ? "boss_rush_late" : boss.TitleLocalizationKey);
        recordText.Say("boss_rush_record", points);
    }

    protected override void Awake() => rays.Spin(6);
}

/// <summary>A boss in the list of the meeting.</summary>
public sealed class BossView : BossBanner, IShows<BossConfigWithDelay>
{
    [Inject] readonly BossRushModule module = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button show, rewards;
    readonly CountdownView arrival;
    readonly Badge badge = new();
    /// <summary>
    /// Set by Show, and read by Refresh and the handlers without a null check, so Show must come
    /// first.
    /// </summary>
    BossConfigWithDelay entry = null!;

    public BossView() => this.With(
        Stack().At(Bottom, 180, 34).With(
            show = Button(Tone.Gold, "boss_rush_choose", letters: Skin.Heading).Size(380, 120),
            rewards = Button(Tone.Blue, "boss_rush_rewards", letters: Skin.Heading).Size(380, 120),
            badge),
        arrival = new CountdownView(letters: Skin.Heading).At(Center, 180, -20));

    public void Show(BossConfigWithDelay item)
    {
        // Only stores the entry; the drawing is left to Refresh, which the timer also runs.
        entry = item;
        RefreshSoon();
    }

    protected override void Awake()
    {
        base.Awake();
        RefreshEvery = 0.5f;
        // The lambdas read entry when they are called, not when they are made, so they follow a
        // later Show.
        arrival.TimeLeft = () => module.TryGetLockedTimeLeft(entry, out var left) ? left : TimeSpan.Zero;
        show.Clicked = rewards.Clicked = () => windows.Show<BossRushWindow>(w => w.SetParameters(entry.BossConfig));
    }

    protected override void Refresh()
    {
        var boss = entry.BossConfig;
        bool isLocked = module.TryGetLockedTimeLeft(entry, out _);
        // Runs on every refresh of an open boss, not once at the unlocking.
        if (!isLocked) might.TrySaveBossMight(boss.Id);
        Show(boss, module.GetRecord(boss), isLocked);
        arrival.Active = isLocked;
        // Both buttons open the same window, and at most one is visible: choose outside a rest,
        // rewards during it. A locked boss has neither.
        show.Active = !isLocked && !module.IsResting;
        rewards.Active = !isLocked && module.IsResting;
        badge.Mark = module.HasRewardsWaiting(boss) ? "!" : null;
    }
}
