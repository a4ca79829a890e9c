/*
 * Shows a battle hint until it has been read and, if it asks for something, followed.
 * SetParameters must come before Awake, which reads the texts from Hint and starts CloseWhenRead.
 * Update counts the time in which the plate could be seen, and CloseWhenRead waits for that count,
 * fades the window out and closes it.
 */
namespace UI.Battles;

/// <summary>One hint on a plate under the HUD, where it hides little of the fight. For steering, a hand shows how.</summary>
public sealed class BattleHintWindow : Window
{
    const float ReadingTime = 4, ShortestTime = 2.5f, BelowTheClock = 530;

    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Element plate, hand;
    readonly Picture icon;
    readonly Text title, words;
    float secondsRead;

    public BattleHintWindow()
    {
        Touchable = false;
        this.With(
            plate = new Box(Skin.Panel with { Radius = 34 }).Row(gap: 20).Wide(940).Pad(new(24, 12, 24, 28)).At(Top, 0, 224).With(
                icon = Icon("star", 112),
                Column(gap: 0).Wide(Full).With(
                    title = Heading().Wide(Full).Colored(Skin.Highlight),
                    words = Body().Wide(Full))),
            Stack().Size(170).At(Center, 40, -865).With(hand = Icon("pointing_hand", 170)));
    }

    public BattleHint Hint { get; private set; } = null!;

    protected override Layer Layer => Layer.Hud;
    protected override bool IgnoreAsSibling => true;

    public void SetParameters(BattleHint hint)
    {
        Hint = hint;
        icon.Art = hint.Icon;
        hand.Active = hint.Key == BattleHints.Move;
    }

    protected override void Awake()
    {
        title.Say(Hint.TitleKey);
        words.Say(Hint.DescKey);
        // Looked up once, at the start: with the timer on screen the plate moves down from 224 to
        // 530.
        if (Canvas!.Find<BulletTimer>() is { ActiveInTree: true }) plate.At(Top, 0, BelowTheClock);
        plate.Pop();
        sounds.Play("Letter_Snd");
        // Draws a lying eight, as the height swings twice for each swing sideways. At t = 0.25 the
        // hand is at (130, 0), at 0.5 at (0, 0), and at 1 back at the start, so the loop has no
        // jump.
        this.Animate(2.4f, t => hand.Position = new(130 * MathF.Sin(t * MathF.Tau), 30 * MathF.Sin(2 * t * MathF.Tau))).Loop();
        CloseWhenRead();
    }

    protected override void Update(float dt)
    {
        plate.Active = !windows.IsActive<NotificationsWindow>();        // a banner takes the same place
        // Time behind a banner doesn't count, so the hint stays longer by as much.
        if (plate.Active) secondsRead += Loop.Delta;
    }

    async void CloseWhenRead()
    {
        if (Hint.Followed != null) await Until(Hint.Followed);
        // A hint followed after 1 second stays until 2.5 have been read; one followed after 10
        // goes at once. One with nothing to follow stays for 4.
        await Until(() => secondsRead >= (Hint.Followed == null ? ReadingTime : ShortestTime));
        await this.FadeTo(0, 0.25f);
        Close();
    }
}
