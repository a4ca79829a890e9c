namespace Meta.Missions;

public sealed class MissionsState : StateBase
{
    public bool wasTicketsGivenOnce { get; set; }

    /// <summary>How the display was last renewed, until that is reported: "daily", "auto" or "ad".</summary>
    public string? updatedMethod { get; set; }
    [Within(0)] public int refreshCountUsed { get; set; }

    /// <summary>How many were passed today. This is also the stage, and the points on the bar.</summary>
    [Within(0)] public int passedMissionsCount { get; set; }

    /// <summary>Required counts, not places in the list.</summary>
    public List<int> claimedRewardIndices { get; set; } = [];

    /// <summary>By episode id.</summary>
    public Dictionary<string, PassedMissionData> missionsForDisplay { get; set; } = [];
}

public sealed class PassedMissionData
{
    public bool wasStarted { get; set; }
    public Grade grade { get; set; }
}
