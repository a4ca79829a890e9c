namespace UI.MonthlyCards;

/// <summary>The club's perks, as members have them.</summary>
public sealed class MonthlyCardView : Element
{
    [Inject] readonly VIPCardConfig card = null!;

    public MonthlyCardView() => this.Grid(columns: 2, gap: 8);

    protected override void Awake()
    {
        if (card.DisablesAds) Perk("no_ads", "club_no_ads", "");
        Perk("energy", "club_energy", $"+{card.ExtraMaxEnergy}");
        Perk("hub_tram", "club_tram_bonus", $"+{(int)(card.PatrolRewardsBonusPercent * 100)}%");
        Perk("stopwatch", "club_tram_hours", $"+{((TimeSpan)card.PatrolTimeLimitIncrease).TotalHours.Written()}");
        Perk("running_shoe", "club_quick_tram", $"+{card.ExtraQuickPatrols ?? 0}");
        Perk("parcel_token", "club_slips", $"+{card.ExtraMissionTickets}");
        Perk("finish_flag", "club_stages", $"+{card.ExtraMissionStageCount ?? 0}");
        Perk("recycle", "club_refreshes", $"+{card.ExtraMissionRefreshCount ?? 0}");
        Perk("trophy", "club_sweep", "");
        if (card.SupplyRunDailyReward is { } soup) Perk(soup.Icon, "club_soup", $"+{soup.Count}");
        if (card.BossRushDailyReward is { } memos) Perk(memos.Icon, "club_memos", $"+{memos.Count}");
    }

    void Perk(string icon, string key, string amount) =>
        Add(new Box(Skin.Chip with { Radius = 24 }).Size(438, 86).Pad((14, 0)).Row(gap: 12).With(
        Icon(icon, 68),
        new Text(Skin.Small with { Wrap = true, Align = Align.Left, Size = 30 })
            .Wide(Full).Do(text => text.Say(key, amount.Colorize(Skin.Gain)))));
}
