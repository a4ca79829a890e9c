namespace Meta.MonthlyCardSystem;

public sealed class VipCardModuleState : StateBase
{
    [Paid] public TimeMark LastPurchaseTime { get; set; }
    public bool ClaimedToday { get; set; }
    public bool SupplyRunDailyRewardClaimedToday { get; set; }
    public bool BossRushDailyRewardClaimedToday { get; set; }
}

/// <summary>The state of the club's former cards, of which a player could have several. It is only read.</summary>
public sealed class MonthlyCardModuleState : StateBase
{
    public Dictionary<string, MonthlyCardData> activeCards { get; set; } = [];

    public sealed record MonthlyCardData(TimeMark purchaseTime, bool claimedToday);
}

/// <summary>Takes over the time that is left on a former card.</summary>
sealed class VipCardStateBuilder(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, DefaultStateProvider<MonthlyCardModuleState> legacy)
    : StateProvider<VipCardModuleState>(migrator, serializer, saves)
{
    protected override VipCardModuleState MakeDefaultState() =>
        new() { LastPurchaseTime = legacy.State.activeCards.Values.Select(card => card.purchaseTime.Time).DefaultIfEmpty().Max() };
}
