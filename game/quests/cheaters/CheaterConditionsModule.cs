namespace Meta.CheatersMarking;

/// <summary>
/// Tells the server of a player whose daily average of something looks implausible, once in a session. Nothing is shown, and nothing in the
/// game depends on it.
/// </summary>
public sealed partial class CheaterConditionsModule(
    CheaterConditionsState state, CheaterConditionsConfig config, ShopModule shop, ServerManager server, ITimeProvider time,
    Lazy<IReadOnlyList<ILeaderboardPoints>> boards, Scope account) : MetaModuleBase<CheaterConditionsState>(state), IStart, IDailyResettable
{
    public bool WasMarked { get; private set; }

    public int Read(string conditionId) => State.progresses.GetValueOrDefault(conditionId);

    public void Start()
    {
        CountToday();
        foreach (var condition in config.CheaterConditions) Watch(condition);
    }

    void IDailyResettable.Reset() => CountToday();

    void Watch(CheaterConditionBase condition)
    {
        switch (condition)
        {
            case CheaterConditionByResource c:
                Count<GameResourceCountChanged>(c, e => SpendOrEarnResourceTask.Amount(e, c.OperationType, c.GameResources));
                break;
            case CheaterConditionByPremiumPackOpenCount c:
                Count<PremiumPackOpenedEvent>(c, e => e.Count);
                break;
            case CheaterConditionByShopDataBoughtCount c:
                Count<ItemPurchasedEvent>(c, e => c.GetShopDataWithCount(e.ShopData)?.AddCountForSingleBuy ?? 0);
                break;
            case CheaterConditionByLeaderboard c:
                int points = boards.Value.Sum(source => source.GetFullPoints(c.LeaderboardType));
                Check(c, points, GetNumberOfDaysActivityInLeaderboard(c.LeaderboardType));
                break;
            default: throw new NotImplementedException(condition.GetType().FullName);
        }
    }

    /// <summary>The counts are saved only when the state is saved for another reason: losing some is in the player's favour.</summary>
    void Count<TEvent>(CheaterConditionBase condition, Func<TEvent, int> amount)
    {
        account.Listen<TEvent>(e =>
        {
            if (amount(e) is not (> 0 and var more)) return;
            State.progresses[condition.Id] = int.CreateSaturating((long)Read(condition.Id) + more);
            Check(condition, Read(condition.Id), GetNumberOfDaysActivity());
        });
        Check(condition, Read(condition.Id), GetNumberOfDaysActivity());
    }

    void Check(CheaterConditionBase condition, int count, int days)
    {
        float limit = shop.AnyRealPurchase ? condition.RequiredCountForPaidPlayers : condition.RequiredCountForNotPaidPlayers;
        if (!WasMarked && days > 0 && (float)count / days >= limit) MarkAsCheater();
    }

    async void MarkAsCheater()
    {
        WasMarked = true;
        if (!server.IsOnline) await account.Until(() => server.IsOnline);       // the first check comes before the sign-in
        await server.MarkAsCheater(account.EndToken);
    }
}
