namespace Meta.Missions;

// What the club's card adds. Without it, the last stage is marked as the club's, but can be played and its chest taken all the same.
partial class MissionsModule : IPurchaseHandler<VIPCardConfig>
{
    public bool HasDisabledRefreshMaxCountPerDayInMonthlyCards =>
        modifiers.SelectMany(modifier => modifier.MaxMissionRefreshCountModifier).Any(extra => !extra.IsActive);

    public bool IsUnlockedByMonthlyCardExtraTickets => ExtraTickets > 0;
    public bool IsUnlockedByMonthlyCardStage => GetCurrentStage() >= OwnStageCount;

    int ExtraTickets => modifiers.Sum(modifier => modifier.MissionTicketsCountPerDayModifier);

    int OwnStageCount =>
        GetMaxStageCount() - modifiers.SelectMany(modifier => modifier.MaxStageCountModifier)
            .Sum(extra => extra.IsActive ? 0 : extra.Count);

    public int GetMissionTicketsCountPerDay() => config.MissionTicketsCountPerDay + ExtraTickets;

    public int GetRefreshMaxCountPerDay() => config.RefreshMaxCountPerDay
        + modifiers.SelectMany(modifier => modifier.MaxMissionRefreshCountModifier).Sum(extra => extra.IsActive ? extra.Count : 0);

    public override bool IsMonthlyCardPoint(int requiredCount) => OwnStageCount < requiredCount;

    public void Handle(VIPCardConfig card, Purchase purchase) => resources.Add(ticket, card.ExtraMissionTickets);
}
