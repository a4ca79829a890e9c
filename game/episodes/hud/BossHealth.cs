/*
 * Shows the boss in place of the stage track. AddBoss hides the track, reveals the bars and fills
 * them; later changes of health and shield pass through Fill, which turns them into a share and
 * replaces the tween still running on that bar. A health share of zero starts TurnOff, which fades
 * the bars, waits and closes the window, unless AddBoss has raised bossCount in the meantime.
 */
namespace UI.Battles;

/// <summary>
/// The boss's name, health and shield. It takes the place of the stage track, and gives it back a while after the boss is beaten.
/// </summary>
public sealed class BossHealth : Window
{
    const float StartFillSpeed = 0.9f, FillSpeed = 0.1f, AfterDeathDelay = 5;

    [Inject] readonly UiWindowsManager windows = null!;

    readonly Element bars;
    readonly Bar health, shield;
    readonly Text nameText;
    readonly Picture face;
    Tween? healthFill, shieldFill, fade;
    int bossCount;
    /// <summary>
    /// Set from a boss's end until the next AddBoss, so that further reports of zero health do not
    /// start TurnOff again.
    /// </summary>
    bool leaving;

    public BossHealth()
    {
        Touchable = false;
        this.With(bars = Stack().Size(800, 130).At(TopRight, 32, 128).Hidden().With(
            shield = Progress(Tone.Blue).Size(660, 32).At(Right, 30, -42).Hidden(),
            health = Progress(Tone.Red).Size(730, 64).At(Right).With(nameText = Label().Wide(600)),
            new Box(Skin.Button(Tone.Red) with { Radius = 62, LipHeight = 8 })
                .Size(124).At(Left).With(face = Icon("skull", 116).At(Center, 0, 6))));
    }

    protected override Layer Layer => Layer.Hud;
    protected override bool IgnoreAsSibling => true;

    public void AddBoss(Enemy boss, double currentHealth, double maxHealth, double currentShield, double maxShield)
    {
        // Only now, because the stage track is of use during the waves before the boss.
        windows.Get<HudScreen>()?.HideProgressBar();
        if (!bars.Active) bars.Pop();
        // A boss may come while the bars still fade for the one before. That fade has to stop
        // before the alpha is restored, or it would go on to hide the new boss's bars.
        fade?.Stop();
        bars.Active = true;
        bars.Alpha = 1;
        leaving = false;
        bossCount++;
        nameText.Say(boss.Template.enemyData.Name);
        face.Art = boss.Template.Icon;
        UpdateHealthBar(currentHealth, maxHealth, StartFillSpeed);
        UpdateShieldBar(currentShield, maxShield, StartFillSpeed);
    }

    public void OnHealthChanged(double current, double max) => UpdateHealthBar(current, max, FillSpeed);
    public void OnShieldsChanged(double current, double max) => UpdateShieldBar(current, max, FillSpeed);

    void UpdateHealthBar(double current, double max, float seconds)
    {
        // Fill stands first in the condition so that the bar is updated even when the boss is
        // already leaving.
        if (Fill(health, ref healthFill, current, max, seconds) <= 0 && !leaving) TurnOff();
    }

    void UpdateShieldBar(double current, double max, float seconds) =>
        shield.Active = Fill(shield, ref shieldFill, current, max, seconds) > 0;

    static float Fill(Bar bar, ref Tween? running, double current, double max, float seconds)
    {
        // A maximum of zero counts as empty instead of dividing by it, which also keeps the shield
        // bar hidden for a boss without a shield. 300 of 1200 gives 0.25.
        float share = max <= 0 ? 0 : (float)(current / max);
        running?.Stop();
        running = bar.DOFillAmount(share, seconds).InGameTime();
        return share;
    }

    async void TurnOff()
    {
        leaving = true;
        // Remembers which boss this wait belongs to. If the first falls at count 1 and a second
        // comes within the 5 seconds, the count is 2 afterwards, and the window stays open for it.
        int beaten = bossCount;
        fade = bars.FadeTo(0, 0.4f).Delay(1.5f);
        await WaitGame(AfterDeathDelay);
        if (bossCount != beaten) return;       // another has come meanwhile
        windows.Get<HudScreen>()?.TryShowProgressBar();
        Close();
    }
}
