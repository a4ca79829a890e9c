/*
 * Lets a player try weapons, grades and cards on the dummies and read the damage done. The
 * constructor lays out the panel and the hidden drawer; `Awake` then makes the FiringRange, fills
 * both with cells and begins to listen for damage. Clicks go through `Take`, `Add` and `NextGrade`
 * to the hero, and `Refresh` reads the hero's state back four times a second, so the cells keep no
 * state of their own.
 */
using Art;
using static Art.Kit;

namespace Moments;

/// <summary>Lies over the firing range: weapons to take, cards to add, and what the dummies suffer in a second.</summary>
sealed class FiringRangeWindow : Window
{
    const float MeasuredSeconds = 4;

    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly QuickBuffsController cards = null!;
    [Inject] readonly SceneLoader scenes = null!;
    /// <summary>
    /// Hits join in the order of game time, so the outdated ones are all at the front and `Refresh`
    /// can stop at the first that is recent enough.
    /// </summary>
    readonly Queue<(double Time, double Damage)> hits = [];
    readonly List<(Cell Cell, WeaponDataConfigBase Weapon)> weaponCells = [];
    readonly List<(Cell Cell, QuickBuff Card)> cardCells = [];
    readonly Element weapons, drawer;
    readonly Text name, rate;
    FiringRange range = null!;
    Grade grade;

    public FiringRangeWindow() => this.With(
        Column(gap: 10).Wide(Full).Pad(16).At(Top).With(
            Panel().Wide(Full).Pad(new(20, 20, 20, 28)).Column(gap: 8).With(
                weapons = Row(gap: 2),
                Row(gap: 12).Wide(Full).With(
                    Column(align: Left).Wide(Full).With(name = Label(), rate = Number().Colored(0xFFDE52)),
                    Action(Tone.Blue, "Grade", NextGrade),
                    Action(Tone.Green, "Cards", () => drawer!.Active ^= true), Action(Tone.Red, "Reset", Reset))),
            drawer = Well().Grid(columns: 8, gap: 6).Hidden()));

    protected override Layer Layer => Layer.Hud;

    static Button Action(Tone tone, string words, Action clicked)
    {
        var button = Button(tone).Size(170, 96).With(Label().Do(text => text.Value = words));
        button.Clicked = clicked;
        return button;
    }

    protected override void Awake()
    {
        range = new(Scope);
        RefreshEvery = 0.25f;
        foreach (var weapon in definitions.GetAllOf<WeaponDataConfigBase>().OrderBy(w => w.EquipType))
            weaponCells.Add((weapons.Add(new Cell(99) { Name = weapon.Id, Clicked = () => Take(weapon) }), weapon));
        foreach (var card in definitions.GetAllOf<QuickBuff>())
            cardCells.Add((drawer.Add(new Cell(120) { Name = card.Id, Clicked = () => Add(card) }), card));
        Listen<DamageReceiveEvent>(hit => hits.Enqueue((Loop.GameTime, hit.DamageValue)));
    }

    /// <summary>
    /// The sum is divided by the full four seconds even when fewer have passed: a single hit of 800
    /// reads as 200 a second until it drops out.
    /// </summary>
    protected override void Refresh()
    {
        while (hits.TryPeek(out var hit) && hit.Time < Loop.GameTime - MeasuredSeconds) hits.Dequeue();
        name.Say(range.Hero.WeaponDataConfig.TitleLocalizationKey);
        rate.Value = $"{hits.Sum(hit => hit.Damage) / MeasuredSeconds:0} a second";
        foreach (var (cell, weapon) in weaponCells)
        {
            cell.Show(weapon.Icon, grade, "");
            cell.Alpha = weapon == range.Hero.WeaponDataConfig ? 1 : 0.7f;
        }
        foreach (var (cell, card) in cardCells)
            cell.Show(card.icon, cards.GetLevel(card) > 0 ? 4 : 0, cards.GetLevel(card) is var level and > 0 ? level.Prettify() : "");
    }

    void Take(WeaponDataConfigBase weapon)
    {
        range.Take(weapon, grade);
        // Hits of the weapon before would otherwise count towards the new one's rate for up to
        // four seconds.
        hits.Clear();
    }

    void Add(QuickBuff card)
    {
        if (!cards.IsMaxLvl(card)) cards.Choose(card, range.Hero, range.Hero.BoosterEffectsApplier);
    }

    void NextGrade()
    {
        // Goes through the grades that this weapon has, and from the last back to the first. If it
        // lacks the current grade, `IndexOf` gives -1 and the first is chosen. The weapon is then
        // taken again, as a grade counts only when it is handed over.
        var ladder = range.Hero.WeaponDataConfig.PerGradeSettings.Select(settings => settings.grade).ToList();
        grade = ladder[(ladder.IndexOf(grade) + 1) % ladder.Count];
        Take(range.Hero.WeaponDataConfig);
    }

    void Reset() => scenes.LoadSceneAfterBattle(new FiringRangeScene());
}
