/*
 * Lists the card's perks as chips in two columns. The chips are built once in Awake from the
 * card's config, not from the player's membership, so those who have not joined see the same
 * amounts.
 */
namespace UI.MonthlyCards;

/// <summary>The club's perks, as members have them.</summary>
public sealed class MonthlyCardView : Element
{
    [Inject] readonly VIPCardConfig card = null!;

    public MonthlyCardView() => this.Grid(columns: 2, gap: 8);

    protected override void Awake()
    {
        if (card.DisablesAds) AddPerk("no_ads", "club_no_ads", "");
        AddPerk("energy", "club_energy", $"+{card.ExtraMaxEnergy}");
        // The share becomes whole percent and the cast drops the rest: 0.125 is shown as +12%.
        AddPerk("hub_tram", "club_tram_bonus", $"+{(int)(card.PatrolRewardsBonusPercent * 100)}%");
        AddPerk("stopwatch", "club_tram_hours", $"+{((TimeSpan)card.PatrolTimeLimitIncrease).TotalHours.Written()}");
        AddPerk("running_shoe", "club_quick_tram", $"+{card.ExtraQuickPatrols ?? 0}");
        AddPerk("parcel_token", "club_slips", $"+{card.ExtraMissionTickets}");
        AddPerk("finish_flag", "club_stages", $"+{card.ExtraMissionStageCount ?? 0}");
        AddPerk("recycle", "club_refreshes", $"+{card.ExtraMissionRefreshCount ?? 0}");
        AddPerk("trophy", "club_sweep", "");
        // A mode without a configured gift gets no chip, while the missing counts above are shown
        // as +0.
        if (card.SupplyRunDailyReward is { } soup) AddPerk(soup.Icon, "club_soup", $"+{soup.Count}");
        if (card.BossRushDailyReward is { } memos) AddPerk(memos.Icon, "club_memos", $"+{memos.Count}");
    }

    void AddPerk(string icon, string key, string amount) =>
        Add(new Box(Skin.Chip with { Radius = 24 }).Size(438, 86).Pad((14, 0)).Row(gap: 12).With(
        Icon(icon, 68),
        new Text(Skin.Small with { Wrap = true, Align = Align.Left, Size = 30 })
            .Wide(Full).Do(text => text.Say(key, amount.Colorize(Skin.Gain)))));
}
