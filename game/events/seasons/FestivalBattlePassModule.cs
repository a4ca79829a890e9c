namespace Meta.BattlePass;

public abstract class FestivalBattlePassConfig : BattlePassConfig<PointsBattlePassStep>
{
    public required BattlePassShopData BattlePassShopData { get; init; }
    public required BattlePassShopData SuperBattlePassShopData { get; init; }
}

/// <summary>A pass that the festival's resource opens by being held. At the end that goes, and with it all that was not claimed.</summary>
public abstract class FestivalBattlePassModule<TState>(TState state, PassServices services, FestivalModule festival, GameResourcesModule resources)
    : PointsBattlePassModule<TState>(state, services), IStart where TState : BattlePassState
{
    FestivalBattlePassConfig? config;

    public override BattlePassConfig? BattlePassConfig => config;
    public override int Points => resources.Count(festival.Resource);
    public bool ShouldShowPoi => HasRewardsToClaim;

    /// <summary>Of the current schedule, if that is this festival's.</summary>
    protected abstract FestivalBattlePassConfig? ScheduledConfig { get; }

    public override BattlePassGoods GetBPShopData() => new(config!.BattlePassShopData, config.SuperBattlePassShopData);

    public override void ClearBattlePass()
    {
        base.ClearBattlePass();
        resources.TakeAllSilently(festival.Resource);
        TrySetupBattlePassSteps();
    }

    void IStart.Start()
    {
        festival.OnResourceChanged += UpdateStepsUnlockState;
        festival.OnStarted += TakeConfig;
        festival.OnDataCleared += UpdateBattlePass;
        TakeConfig();
    }

    void UpdateBattlePass(bool withClear)
    {
        if (withClear) ClearBattlePass();
        TakeConfig();
    }

    void TakeConfig()
    {
        config = ScheduledConfig;
        TrySetupBattlePassSteps();
    }

    void TrySetupBattlePassSteps()
    {
        if (config != null && festival.IsOn) SetupBattlePassSteps();
    }
}
