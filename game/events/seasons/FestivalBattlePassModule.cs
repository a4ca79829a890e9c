using IronwakeServerShared.Services;

namespace Meta.BattlePass;

public abstract class FestivalBattlePassConfig : BattlePassConfig<PointsBattlePassStep>
{
    public required BattlePassShopData BattlePassShopData { get; init; }
    public required BattlePassShopData SuperBattlePassShopData { get; init; }
}

public abstract class FestivalBattlePassState : BattlePassState
{
    /// <summary>The pass of the current festival, or of the last one. Its levels can still hold rewards when that is over.</summary>
    public string configId { get; set; } = "";
}

/// <summary>
/// A pass whose points are the festival's resource that the player holds. At the end this is taken away, and unclaimed rewards come as a
/// letter.
/// </summary>
public abstract class FestivalBattlePassModule<TState>(
    TState state, PassServices services, FestivalModule festival, GameResourcesModule resources, DefinitionsProvider definitions,
    LocalMailModule mailbox)
    : PointsBattlePassModule<TState>(state, services), IStart, IUnclaimedRewardsToMailModule where TState : FestivalBattlePassState
{
    FestivalBattlePassConfig? config;

    public override BattlePassConfig? BattlePassConfig => config;
    public override int Points => resources.Count(festival.Resource);
    public bool ShouldShowPoi => HasRewardsToClaim;
    protected override bool IsRunning => festival.IsOn && base.IsRunning;

    /// <summary>The pass of the current schedule, if that is this festival's.</summary>
    protected abstract FestivalBattlePassConfig? ScheduledConfig { get; }

    FestivalBattlePassConfig? LastConfig => definitions.TryGet<FestivalBattlePassConfig>(State.configId);

    public override BattlePassGoods GetBPShopData() => new(config!.BattlePassShopData, config.SuperBattlePassShopData);

    public override void ClearBattlePass()
    {
        base.ClearBattlePass();
        resources.TakeAllSilently(festival.Resource);
        TrySetupBattlePassSteps();
    }

    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems) =>
        mailbox.TryWriteUnclaimed(festival.IsOn ? [] : TakeLeftBehind(), out mailItems);

    void IStart.Start()
    {
        festival.OnResourceChanged += UpdateStepsUnlockState;
        festival.OnStarted += TakeScheduledConfig;
        festival.OnDataCleared += UpdateBattlePass;
        Take(LastConfig ?? ScheduledConfig);        // another pass may be on by now, and this one is still to be settled
    }

    void UpdateBattlePass(bool withClear)
    {
        if (withClear)
        {
            mailbox.PostUnclaimed(TakeLeftBehind());
            ClearBattlePass();
        }
        TakeScheduledConfig();
    }

    /// <summary>Takes all unclaimed rewards. If the game was started after the festival's end, the levels must be set up first.</summary>
    List<ResourceRewardData> TakeLeftBehind()
    {
        if (GetActiveSteps().Count == 0 && State.progress.Count > 0) SetupBattlePassSteps();
        return TakeUnclaimed();
    }

    void TakeScheduledConfig() => Take(ScheduledConfig ?? LastConfig);

    void Take(FestivalBattlePassConfig? pass)
    {
        config = pass;
        State.configId = pass?.Id ?? "";
        TrySetupBattlePassSteps();
    }

    void TrySetupBattlePassSteps()
    {
        if (config != null && festival.IsOn) SetupBattlePassSteps();
    }
}
