/*
 * Draws a piggy bank with its current amount and a bar between its start and full amounts. Show
 * sets pictures and numbers to the starting amount at once, then a delayed sequence moves the bar,
 * the counter and the picture together to the present amount. PiggyBankWindow and
 * PiggyBankProgressView both use it.
 */
namespace UI.PiggyBanks;

/// <summary>A bank's picture, what it holds, and how far that is from full.</summary>
public sealed class PiggyBankGauge : Element
{
    [Inject] readonly PiggyBanksModule banks = null!;

    readonly Picture glow, currentCountIcon, startCountIcon, finishedCountIcon;
    readonly Text currentCountText, startCountText, finishedCountText;
    readonly Bar slider = Progress(Tone.Gold);

    public PiggyBankGauge() => this.Column(gap: 8).With(
        Stack().Size(400).With(
            glow = Icon("rays", 900).Tinted(Skin.Highlight).Faded(0.45f),
            Icon("glow", 620).Tinted(Skin.Highlight).Faded(0.5f),
            Pig = Icon("hub_piggy", 400)),
        Row(gap: 12).With(currentCountIcon = Icon("gem", 100), currentCountText = new Text(Skin.Hero)),
        Row(gap: 16).With(
            Column().Wide(120).With(startCountIcon = Icon("gem", 84), startCountText = Number()),
            slider.Size(500, 64),
            Column().Wide(120).With(finishedCountIcon = Icon("gem", 104), finishedCountText = Number())));

    /// <summary>
    /// Public so that PiggyBankProgressView can start its flying icon from the same place.
    /// </summary>
    public Picture Pig { get; }

    /// <summary>Counts up from `from` to what the bank holds.</summary>
    public void Show(PiggyBank bank, int from, float delay, float fillDuration)
    {
        // This is the open bank's content, whichever `bank` is passed, so callers must pass the
        // active one.
        int now = banks.GetCurrentResCount();
        Pig.Art = bank.piggyBankIcon;
        glow.Art = bank.piggyBankGlow;
        currentCountIcon.Art = bank.resource.Icon;
        startCountIcon.Art = bank.startCountIcon;
        finishedCountIcon.Art = bank.finishedCountIcon;
        startCountText.Value = bank.startCount.Prettify();
        finishedCountText.Value = banks.GetFinishedCount(bank).Prettify();
        // The bar starts at the bank's start count, not at zero: with a start of 100, a full
        // amount of 500 and `from` 200, it stands at 100 / 400 = 0.25.
        slider.Value = banks.GetProgressForSlider(from, bank);
        currentCountText.Value = from.Prettify();
        // A repeated Show must end the running sequence first, or two would drive the same bar and
        // counter.
        this.StopTweens();
        this.Sequence().Wait(delay)
            .Append(slider.DOFillAmount(banks.GetProgressForSlider(now, bank), fillDuration))
            .Join(currentCountText.DOCounter(from, now, fillDuration, count => count.Prettify()))
            .Join(Pig.Punch(0.1f, fillDuration, swings: 3));
    }

    protected override void Awake() => glow.Spin(8);
}
