/*
 * Shows a timetable element as a card that can be tapped. Show must come first: it stores the
 * element and fills in what stays the same, and both Refresh and Tap read that element. Refresh
 * works out the lock, the mark and the waiting time anew on each run, while Tap either refuses
 * with a shake or opens the mode.
 */
namespace UI.Modes;

/// <summary>One line of the Timetable. While its mode is locked, a cover says what opens it, in place of the teaser.</summary>
public sealed class DailyTrialCard : Button, IShows<DailyTrialElement>
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly VisualTutorialsModule doors = null!;
    [Inject] readonly ITexts texts = null!;
    [Inject] readonly ITimeProvider clock = null!;

    readonly Picture picture, padlock;
    readonly Text title, teaser, lockedText;
    readonly ResourceItemView reward;
    readonly Element cover;
    readonly Badge poi = new();

    public DailyTrialCard() : base(Skin.Card)
    {
        // The waiting time and the lock can change while the card is on screen, and the card
        // listens to no event for them, so it refreshes on a timer.
        RefreshEvery = 0.3f;
        Clicked = Tap;
        this.Size(1010, 306).With(
            Icon("glow", 380).At(Left, -24).Faded(0.45f),
            picture = Icon("chest", 290).At(Left, 20, 8),
            Column(gap: 10).At(Left, 326, 6).With(title = Heading().Wide(460), Stack().High(80).With(teaser = Body().Wide(460))),
            reward = new ResourceItemView(170).At(Right, 32, 4),
            cover = new Box(Skin.Dim with { Radius = 30, FaceAlpha = 0.6f }).Fill().With(
                new Box(Skin.Chip).Pad(new(20, 10, 32, 10)).Row(gap: 12).At(Center, 51, -30)
                    .With(padlock = Icon("lock", 56), lockedText = new Text(Skin.Number with { Wrap = true }).Wide(360))),
            poi);
    }

    public DailyTrialElement Element { get; private set; } = null!;

    public void Show(DailyTrialElement element)
    {
        Element = element;
        picture.Art = element.Picture;
        title.Say(element.TitleKey);
        teaser.Say(element.TeaserKey);
        var pay = element.Reward;
        // Set in both directions, so a card that is given another element neither keeps an old
        // reward nor stays without one.
        reward.Active = pay != null;
        if (pay != null) reward.Setup(pay);
    }

    protected override void Refresh()
    {
        bool unlocked = Element.IsUnlocked(locks);
        picture.Grey = cover.Active = !unlocked;
        teaser.Active = unlocked;
        // A locked mode shows no mark, even if its element asks for one.
        poi.Mark = unlocked && Element.ShowsPoi ? "!" : null;
        if (unlocked) return;
        // OpensAt may be null, which makes wait null too. The comparison below is then false, so
        // only the reason is shown and wait.Value is not read. The same happens once the time has
        // passed but the lock still holds.
        var wait = Element.OpensAt - clock.GetTime();
        string reason = texts[Element.LockedKey];
        lockedText.Value = wait > TimeSpan.Zero ? $"{reason}: {texts.Write(wait.Value)}" : reason;
    }

    void Tap()
    {
        // Asks the lock again instead of relying on the cover, which may be as old as the last
        // refresh.
        if (!Element.IsUnlocked(locks))
        {
            padlock.Shake(14);
            return;
        }
        // Only a mode behind a door lock has a door to record; the others go straight to Open.
        if (Element.OpenLock is ByDoorLock { door: var door })
        {
            doors.SaveShown(door.id);           // a player who opens it here needs no introduction
            Publish(new DoorEntered(door.id));
        }
        Element.Open(windows);
    }
}
