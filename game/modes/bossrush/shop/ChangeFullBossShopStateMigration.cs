namespace Meta.BossShop;

/// <summary>The shop once had slots. Nothing of them fits its levels, so it begins anew.</summary>
sealed class ChangeFullBossShopStateMigration(StatesSerializer serializer) : FirstMigration<BossShopState>
{
    public override string Execute(string text) => serializer.Serialize(new BossShopState());
}
