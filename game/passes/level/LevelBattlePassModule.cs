namespace Meta.BattlePass;

/// <summary>The `level` of its steps is the account level that opens them.</summary>
public sealed class LevelBattlePassConfig : BattlePassConfig<BattlePassStep>, IDefinitionSingle
{
    public required BattlePassShopData BattlePassShopData { get; init; }
    public required BattlePassShopData SuperBattlePassShopData { get; init; }
}

/// <summary>The Long Service Card: it grows with the account, and never ends.</summary>
public sealed class LevelBattlePassModule(
    BattlePassState state, PassServices services, LevelBattlePassConfig config, AccountProgressionModule progression, Scope account)
    : BattlePassModuleBase<BattlePassState>(state, services), IStart
{
    public override BattlePassPlaceType Place => BattlePassPlaceType.Level;
    public override RewardSource RewardSource => RewardSource.LevelBattlePass;
    public override BattlePassConfig BattlePassConfig => config;

    public override BattlePassGoods GetBPShopData() => new(config.BattlePassShopData, config.SuperBattlePassShopData);

    void IStart.Start()
    {
        account.Listen<AccountLvlUpEvent>(_ => UpdateStepsUnlockState());
        SetupBattlePassSteps();
    }

    protected override bool IsLevelUnlocked(BattlePassStep step) => progression.CurrentLevel >= step.level;
}
