/*
 * Lays out a window about a lucky thing: a header with arrows, a page of properties, a page of set
 * levels, and a summary of the set. Derived classes supply the kind, grade, effects and the way to
 * a neighbour, and add their own buttons to Header and Buttons. Refresh reads all of these and
 * rebuilds the contents. Tabs and arrows only change the state and then ask for a refresh.
 */
namespace UI.Inventory;

/// <summary>A lucky thing at one grade, with a page of properties and one about its set, and arrows to its neighbours.</summary>
public abstract class ExtraItemWindowBase : PanelWindow
{
    [Inject] readonly ExtraItemSetsModule sets = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    /// <summary>Places for what derived windows add.</summary>
    protected readonly Box Header;
    /// <summary>
    /// Created before the constructor body runs, which places it last in the frame. It stays empty
    /// unless a derived class fills it.
    /// </summary>
    protected readonly Element Buttons = Row(gap: 20);

    readonly Picture icon;
    readonly Text gradeText, descText, synergyCountText;
    readonly Button leftArrowBtn, rightArrowBtn;
    readonly Rows<ExtraItemDesc.Effect, ExtraItemDesc> effectsContent = new();
    readonly Rows<ExtraItemDesc.Synergy, ExtraItemDesc> synergyContent = new();
    /// <summary>
    /// False shows the properties. Moving to a neighbour leaves it alone, so the player stays on
    /// the same page.
    /// </summary>
    bool isSynergyTab;

    protected ExtraItemWindowBase() => Frame("item_info", width: 980).Column(20).With(
        Header = new Box(default).Size(Full, 380).With(
            Icon("glow", 440).Faded(0.7f),
            icon = Icon("pocket", 260).At(Center, 0, 20),
            gradeText = Heading().At(Bottom, 0, 14),
            leftArrowBtn = IconButton(Tone.Blue, "page_back").At(Left, 20),
            rightArrowBtn = IconButton(Tone.Blue, "page_next").At(Right, 20)),
        descText = Body().Wide(Full),
        new TabRow(Page("lucky_properties", synergy: false), Page("lucky_set", synergy: true)),
        Well().Size(Full, 368).With(
            new Scroll().Fill().Column(align: Top).With(effectsContent.Wide(Full).Column(12), synergyContent.Wide(Full).Column(12))),
        synergyCountText = Number().Colored(Skin.Pale).Wide(Full),
        Buttons);

    protected override bool StaysWhenClosed => true;
    protected abstract ExtraItemObject Kind { get; }
    protected abstract Grade Grade { get; }
    protected abstract IEnumerable<ExtraItemDesc.Effect> Effects { get; }

    public void SetTab(bool synergy)
    {
        isSynergyTab = synergy;
        RefreshSoon();
    }

    protected override void HandleEnterKey() => Close();

    /// <summary>`step`: -1 or 1.</summary>
    protected abstract bool HasNeighbour(int step);
    protected abstract void MoveToNeighbour(int step);

    protected ExtraItemDesc.Effect Describe(RandomProperty property, int stacks)
    {
        // The total over all stacks: 1.5 per stack at 3 stacks gives 4.5.
        double shown = property.PerStackModifierForDescription * stacks;
        return new(texts.Fill(property.LocalizationKey, shown.Written("F1")), property.InGuaranteedList);
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        leftArrowBtn.Clicked = () => SetNextExtraItem(-1);
        rightArrowBtn.Clicked = () => SetNextExtraItem(1);
        CloseOnTapBeside();
    }

    protected override void Refresh()
    {
        Caption.Say(Kind.TitleLocalizationKey);
        // The colour comes from the main grade, so sub-grades look like the grade that they belong
        // to. The text below still names the exact grade.
        Header.Style = Skin.Cell((int)Grade.MainGrade()).Field with { Radius = 28, Line = Skin.Ink, LineWidth = 5 };
        // Prefers the picture made for this grade and falls back on the general icon of the kind.
        icon.Art = Kind.GetIcon(Grade, out var icons) ? icons.InfoIcon : Kind.Icon;
        gradeText.Say(Grade.GetLocalizationKey());
        descText.Say(Kind.TooltipTextDesc);
        leftArrowBtn.Active = HasNeighbour(-1);
        rightArrowBtn.Active = HasNeighbour(1);

        // Made into an array because it is used three times below: for the rows, the opened levels
        // and the total. The index starts at 0, so 1 is added for the number shown.
        var levels = sets.GetBonuses(Kind.Set)
            .Select((bonus, i) => new ExtraItemDesc.Synergy(bonus.Level.LocalizationKey, bonus.Opened, i + 1, bonus.Level.BonusCount))
            .ToArray();
        // Both lists are filled whichever tab is open, and the two lines after them choose the
        // visible one.
        effectsContent.Show([.. Effects]);
        synergyContent.Show(levels);
        effectsContent.Active = !isSynergyTab;
        synergyContent.Active = isSynergyTab;
        // The text takes four numbers: opened levels, all levels, the bonus that the set has now,
        // and what this thing adds at its grade, or 0 if it has no stats there.
        synergyCountText.Say(
            "lucky_set_state", levels.Count(level => level.Opened), levels.Length,
            sets.CalculateSetBonus(Kind.Set), Kind.StatsAt(Grade)?.SetBonus ?? 0);
    }

    /// <summary>
    /// `Current` is a function, so each tab checks the field when asked. Exactly one of the two
    /// pages matches it.
    /// </summary>
    PageTab Page(string key, bool synergy) => new(null, key) { Current = () => isSynergyTab == synergy, Chosen = () => SetTab(synergy) };

    void SetNextExtraItem(int step)
    {
        // The list may have changed since Refresh last set the arrows, and MoveToNeighbour needs a
        // neighbour to exist.
        if (!HasNeighbour(step)) return;
        MoveToNeighbour(step);
        icon.Pop();
        RefreshSoon();
    }
}
