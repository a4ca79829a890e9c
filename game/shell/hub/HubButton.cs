namespace UI.Hub;

/// <summary>A feature as a square button with its name; grey while it is locked.</summary>
public abstract class HubButton : HubFeature
{
    public const float Tall = 134;

    readonly Text label;
    CountdownView? countdown;

    protected HubButton(Tone tone, string icon, string nameKey, string? tutorialId = null, MakeTutorial? makeTutorial = null)
        : base(Skin.Button(tone) with { LipHeight = 8, Radius = 30 }, icon, 92, nameKey, tutorialId, makeTutorial) =>
        this.Size(116, Tall).With(
            Face.Size(116).At(Top).With(Sign.At(Top, 0, 6)),
            label = new Text(Skin.Small, nameKey).Wide(128).At(Bottom),
            Padlock.At(TopRight, -14, -14),
            Badge);

    /// <summary>Shows a countdown in place of the name.</summary>
    protected void ShowCountdown(Func<TimeSpan> timeLeft)
    {
        countdown = Add(new CountdownView(letters: Skin.Small, bare: true) { TimeLeft = timeLeft }.At(Bottom));
        ShowName(false);
    }

    /// <summary>For a button whose name and countdown take turns.</summary>
    protected void ShowName(bool show)
    {
        label.Active = show;
        countdown?.Active = !show;
    }

    protected override void ShowOpen(bool open)
    {
        Alpha = IsIntroduced ? 1 : 0;
        Touchable = IsIntroduced;          // it keeps its place, for its icon to fly to
        Face.Grey = !open;
        Padlock.Active = !open;
        Sign.Alpha = open ? 1 : 0.6f;
    }
}

/// <summary>A feature in the bar along the bottom; only a faint padlock until it opens.</summary>
public abstract class HubTab : HubFeature
{
    protected HubTab(string icon, string nameKey, string? tutorialId = null) : base(default, icon, 104, nameKey, tutorialId) =>
        this.Size(Full, 144).With(
            new Box(new(0x26357F, 0x26357F, 0, 0, 2)).Size(4, 104).At(Left, -2),
            Face.Fill().With(Sign.At(Top, 0, 2), new Text(Skin.Small, nameKey).Wide(190).At(Bottom, 0, 8)),
            Padlock.Tinted(0x7C8FDC).Faded(0.55f).Do(padlock => padlock.Grey = true),
            Badge.At(Center, 62, 48));

    protected override void ShowOpen(bool open)
    {
        Face.Alpha = open ? 1 : 0;
        Padlock.Active = !open;
    }
}
