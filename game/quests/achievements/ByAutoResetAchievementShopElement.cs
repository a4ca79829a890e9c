/*
 * Fills a shop cell for a reward that is earned by a task instead of bought. Refresh asks
 * AutoResetAchievementsModule for the claims left, the claimability and the progress, and from
 * these switches between timer, claim button and progress bar. The claim button runs the base
 * class's Purchase, and TryPurchase hands the claim to the module. ThankYouShelf builds one row
 * per configured box, putting this element into a ShopCell beside the box's description.
 */
namespace UI.Quests;

/// <summary>
/// Shows the task's progress in place of a price, then the button to claim, and when no claim is left, the time until there is one.
/// </summary>
public sealed class ByAutoResetAchievementShopElement : BaseMetaShopElement<AutoResetAchievement>
{
    [Inject] readonly AutoResetAchievementsModule module = null!;
    [Inject] readonly ResettableModule resets = null!;

    readonly Bar progressBar = Progress(Tone.Gold);
    readonly CountdownView refreshTimer = new();
    readonly Element progress;
    readonly Button purchaseBtn;
    readonly Text counter, packsLeftText;
    (int Current, int Needed, int Left) shown = (-1, -1, -1);

    public ByAutoResetAchievementShopElement()
    {
        this.With(
            progress = Column(gap: 6).Wide(Full).With(progressBar.Wide(Full).With(counter = Number()), packsLeftText = Small()),
            purchaseBtn = Button(Tone.Green, "claim").Fill(),
            refreshTimer);
        purchaseBtn.Clicked = Purchase;
        // Data is read when the timer asks, not here: in the constructor no achievement has been
        // set yet.
        refreshTimer.TimeLeft = () => Data!.ResetType == AutoResetAchievement.ResetMode.Week
            ? resets.GetTimeUntilWeekReset() : resets.GetTimeUntilDayReset();
    }

    public override bool IsSoldOut => Data != null && !module.HasClaimsLeftForToday(Data, out _);

    protected override Task<bool> TryPurchase() => Task.FromResult(module.GetRewards(Data!));

    protected override void Refresh(AutoResetAchievement data)
    {
        // This call also fills left, which the texts below need, so it has to come first. The
        // progress bar shows only when neither the timer nor the button does.
        refreshTimer.Active = !module.HasClaimsLeftForToday(data, out int left);
        purchaseBtn.Active = module.CanGetRewards(data);
        progress.Active = !refreshTimer.Active && !purchaseBtn.Active;
        var (current, needed) = module.GetProgress(data);
        // Texts are rewritten only when one of the three numbers changes. The initial -1 values
        // differ from real progress, so the first call gets through.
        if (shown == (current, needed, left)) return;
        shown = (current, needed, left);
        // Without the cast this would be integer division: 3 of 5 would give 0 instead of 0.6.
        progressBar.Value = (float)current / needed;
        counter.Value = $"{current}/{needed}";
        // A negative maximum hides the line of claims left; 0 still shows it.
        packsLeftText.Active = data.maxClaimsPerDay >= 0;
        packsLeftText.Say("shop_boxes_left", left);
    }
}

/// <summary>The Corner Shop's shelf of boxes that are earned.</summary>
sealed class ThankYouShelf(AutoResetAchievementsModule module, DefinitionsProvider definitions) : IShopShelf
{
    public int Place => 55;
    /// <summary>
    /// Exactly one box gives the shelf that box's own title; none or several give the general one.
    /// </summary>
    public string TitleKey => definitions.GetAllOf<AutoResetAchievement>().Count == 1 ? "ThankYouBox_Shop_title" : "shop_earned";
    public bool WantsAttention => module.CanGetAnyRewards;

    public Element Make() => Column(gap: 20).With([.. definitions.GetAllOf<AutoResetAchievement>().Select(MakeRow)]);

    static Element MakeRow(AutoResetAchievement box) => Row(gap: 36).With(
        new ShopCell(330, button: new ByAutoResetAchievementShopElement()).Do(cell => cell.Show(box)),
        Column(gap: 12).Wide(560).With(Describe(box)));

    /// <summary>Described by its `descriptionKey`, or else by its task and period.</summary>
    static Element[] Describe(AutoResetAchievement box)
    {
        var text = new Text(Skin.Heading with { Wrap = true, Align = Align.Left }).Wide(560);
        text.Say(box.descriptionKey ?? box.task.TitleLocalizationKey, box.task.neededCount.Prettify());
        if (box.descriptionKey != null) return [text];
        string period = box.ResetType == AutoResetAchievement.ResetMode.Week ? "shop_earned_weekly" : "shop_earned_daily";
        return [text, Label(period).Aligned(Align.Left).Wide(560)];
    }
}
