/*
 * Lists the temporary boosters as cards, from which the player adds time to them. OnShow gives the
 * rows the module's boosters, and each card keeps only its own booster. Levels, times and
 * availability stay in GigaGrindTemporaryBoostersModule: the card's buttons call the module, and
 * its Refresh reads the results back four times a second.
 */
namespace UI.Modes;

/// <summary>The giga grind's temporary boosters, one below the other.</summary>
public sealed class GigaGrindBoostersWindow : BroomWindow
{
    [Inject] readonly GigaGrindTemporaryBoostersModule boosters = null!;

    readonly Rows<GigaGrindTemporaryBooster, GigaGrindBoosterView> views;

    public GigaGrindBoostersWindow() => Page("grind_boosters_title").With(
        Body("grind_boosters_text").Wide(Full),
        views = new Rows<GigaGrindTemporaryBooster, GigaGrindBoosterView>().Wide(Full).Column(gap: 22));

    protected override void OnShow() => views.Show(boosters.All);
}

/// <summary>One temporary booster: what it does at its level, how long it still lasts, and the way to more time.</summary>
public sealed class GigaGrindBoosterView : Box, IShows<GigaGrindTemporaryBooster>
{
    [Inject] readonly GigaGrindTemporaryBoostersModule boosters = null!;

    readonly Picture icon, glow;
    readonly Text title, description, levelText, progressText;
    readonly Bar progress;
    readonly CountdownView activeTime, freeTimer;
    readonly Button free;
    readonly AdvertisementContainer ad;
    /// <summary>
    /// Refresh and the handlers use it unchecked, so Show has to come before the first Refresh.
    /// </summary>
    GigaGrindTemporaryBooster booster = null!;

    public GigaGrindBoosterView() : base(Skin.Card) => this.Size(Full, 390).With(
        glow = Icon("glow", 380).At(TopLeft, -44, -56).Tinted(Skin.Highlight),
        icon = Icon("feather_duster", 200).At(TopLeft, 46, 34),
        activeTime = new CountdownView().At(BottomLeft, 36, 56),
        Column(gap: 12).Wide(600).At(Right, 32, 4).With(
            title = Heading().Wide(Full),
            description = Body().Wide(Full),
            Row(gap: 16).Wide(Full).With(levelText = Number(), progress = Progress(Tone.Green).Size(Full, 44).With(progressText = Small())),
            free = Button(Tone.Green, "price_free", letters: Skin.Heading).Size(520, 116),
            ad = new AdvertisementContainer().Size(520, 116),
            freeTimer = new CountdownView("grind_free_in", Skin.Small, bare: true)));

    public void Show(GigaGrindTemporaryBooster shown) => booster = shown;

    protected override void Awake()
    {
        // Availability changes with the clock alone, so the card has to ask regularly and can't
        // wait for a tap.
        RefreshEvery = 0.25f;
        activeTime.TimeLeft = () => boosters.GetTimeToEnd(booster);
        freeTimer.TimeLeft = () => boosters.GetTimeToNextFree(booster);
        // Adds time and counts towards the next level; the card shows both at its next regular
        // Refresh.
        ad.Setup("gigagrind_booster", _ => boosters.ActivateByAd(booster));
        free.Clicked = () =>
        {
            // The module checks again that the free one is due, so a tap on a button that is out
            // of date adds no time.
            boosters.ActivateFree(booster);
            icon.Punch(0.3f);
            RefreshSoon();
        };
    }

    protected override void Refresh()
    {
        var level = boosters.GetLvlData(booster);
        var (seen, needed, _) = boosters.LevelProgress(booster);
        icon.Art = booster.Icon;
        title.Say(booster.TitleLocalizationKey);
        // The number is the modifier of one stack times the stacks of the current level: 5 for
        // each and 3 stacks give 15.
        description.Say(booster.DescLocalizationKey,
            ((double)booster.PerStackModifierForDescription * level.BoostersStacksCount).Written());
        levelText.Say("grind_booster_level", level.Level);
        progressText.Value = $"{seen}/{needed}";
        // With 2 seen of 5 the bar stands at 0.4. At the highest level both numbers are equal,
        // which fills it; a need of 0 would divide by zero, so it counts as full too.
        progress.Value = needed > 0 ? (float)seen / needed : 1;

        glow.Active = activeTime.Active = boosters.IsActive(booster);
        // The free button and the advertisement take turns: while a free activation is due, the
        // advertisement and the countdown to the next free one are hidden.
        free.Active = boosters.FreeAvailable(booster);
        freeTimer.Active = !free.Active;
        ad.SetActive(!free.Active);
        // Locked while a whole activation would pass the maximum: with 30 minutes for each and at
        // most 2 hours, it opens once 1 hour 30 or less is left. The free button has no such lock,
        // as the module then fills the time up to the maximum.
        ad.SetInteractable(boosters.CanActivateByAd(booster));
    }
}
