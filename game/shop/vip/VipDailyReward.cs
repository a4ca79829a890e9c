/*
 * A chest button that shows one mode's daily gift, chosen by the type given at construction.
 * Refresh reads the gift and its state from the club; a tap claims it or, if that fails, opens the
 * club's window.
 */
namespace UI.MonthlyCards;

public enum VipDailyRewardType { SupplyRun = 0, BossRush = 1 }

/// <summary>The club's gift of the day in a mode's window. For those who are no members it leads to the club.</summary>
public sealed class VipDailyReward : Element
{
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly VipDailyRewardType type;
    readonly Element vipChest;
    readonly Picture rewardIcon;
    readonly Text rewardCount;
    readonly Badge poi = new();

    public VipDailyReward(VipDailyRewardType type)
    {
        this.type = type;
        this.Size(140).With(vipChest = new Button(Skin.Button(Tone.Gold) with { LipHeight = 9 }) { Clicked = Claim }.Fill().With(
            rewardIcon = Icon("gift", 88).At(Center, 0, 14),
            rewardCount = Number().At(Bottom, 0, 10),
            Icon("hub_club", 60).At(TopLeft, -14, -14),
            poi));
    }

    protected override void Awake() => Listen<VipCardUpdateEvent>(_ => RefreshSoon());

    protected override void Refresh()
    {
        var (reward, canClaim) = type == VipDailyRewardType.BossRush
            ? club.GetBossRushDailyRewardData() : club.GetSupplyRunDailyRewardData();
        // Members see the chest until they have claimed, and non-members see it as an invitation.
        // Without a configured gift it is hidden, so the old icon and count may stay.
        vipChest.Active = reward is not null && (canClaim || !club.IsCardActive);
        poi.Mark = canClaim ? "!" : null;
        if (reward is not null)
        {
            rewardIcon.Art = reward.Icon;
            rewardCount.Value = reward.Count.Prettify();
        }
    }

    void Claim()
    {
        bool claimed = type == VipDailyRewardType.BossRush ? club.TryClaimBossRushDailyRewards() : club.TryClaimSupplyRunDailyRewards();
        // Claiming a mode's gift publishes no VipCardUpdateEvent, so the chest must ask for its
        // own refresh.
        if (claimed) RefreshSoon();
        else windows.Show<MonthlyCardsWindow>();
    }
}
