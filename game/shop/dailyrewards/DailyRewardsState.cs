using Newtonsoft.Json.Linq;

namespace Meta.DailyRewards;

public sealed class DailyRewardsState : StateBase, IWithVersionState
{
    public int Version => 1;

    /// <summary>True at first, because the calendar has no gift for the player's very first day.</summary>
    public bool todayWasClaimed { get; set; } = true;
    public List<int> claimedDays { get; set; } = [];
    public bool todayWasClaimedOldies { get; set; }
    public List<int> claimedDaysOldies { get; set; } = [];
    public TimeMark lastClaimOldies { get; set; }
}

/// <summary>Version 0 had one calendar of seven days, and counted those that were claimed.</summary>
sealed class DailyRewardsMigration : FirstMigration<DailyRewardsState>
{
    public override string Execute(string text)
    {
        var old = JObject.Parse(text);
        return new JObject
        {
            ["Version"] = ToVersion,
            ["todayWasClaimed"] = (bool?)old["TodayWasClaimed"] ?? true,
            ["claimedDays"] = new JArray(Enumerable.Range(1, Math.Clamp((int?)old["ClaimedDays"] ?? 0, 0, 7))),
        }.ToString();
    }
}
