/*
 * Refresh shows the price and level that SetParameters stored, and Buy hands the same pair to the
 * pass, which checks the level and spends the price itself. SetParameters has to come before the
 * first Refresh, as there is no price until then.
 */
namespace UI.BattlePass;

/// <summary>Sells the next level of the season ticket, and shows what that gives in the lanes that the player owns.</summary>
public sealed class ConfirmBuyUnlockWindow : PanelWindow
{
    [Inject] readonly QuestBattlePassModule pass = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Rows<IRewardCellData, ResourceItemView> rewards = new();
    readonly PriceButton confirmBtn = new(Tone.Green);
    IPriceElement priceResource = null!;
    int level;

    public ConfirmBuyUnlockWindow()
    {
        Frame("pass_quest_title", width: 820).With(
            Body("pass_buy_level_text").Wide(Full),
            Well().Wide(Full).Pad(28).With(rewards.Row(gap: 24)),
            confirmBtn.Wide(420));
        CloseOnTapBeside();
        confirmBtn.Clicked = Buy;
    }

    public void SetParameters(IPriceElement priceResource, int level)
    {
        this.priceResource = priceResource;
        this.level = level;
    }

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        Listen<SeasonDataChangedEvent>(e => { if (e.WasSeasonChanged) Close(); });         // a new season has other levels
    }

    protected override void Refresh()
    {
        Caption.Say("pass_buy_level_title", level);
        confirmBtn.Setup(priceResource);
        confirmBtn.Interactable = resources.Has(priceResource);
        // For a level that the pass does not know, the row of rewards stays as it was.
        if (pass.GetBattlePassStep(level) is not { } step) return;
        // Each reward of an owned lane gets its own cell: lanes with one and two rewards make
        // three.
        rewards.Show([.. BattlePassStep.Lanes.Where(pass.IsPurchased).SelectMany(step.GetRewards).Select(pass.GetPreview)]);
    }

    void Buy()
    {
        // False covers each refusal: levels that are not for sale, a level that is no longer the
        // first locked one, and a price that cannot be paid.
        if (pass.TryBuyLevel(level, priceResource)) Close();
        else windows.Show<MetaShopWindow>().SetScroll(0);
    }
}
