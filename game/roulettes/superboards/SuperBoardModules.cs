namespace Roulettes;

public readonly record struct OnSuperRouletteCountChanged;

/// <summary>The boards of the supply run, and its super points, which are kept here and not in GameResourcesModule.</summary>
public sealed class PaidRouletteModule : RouletteModuleBase<PaidRouletteState>, IResourceReceiver
{
    public const string HintLockKey = "RouletteShopNotReadyWindow_desc";

    readonly SupplyRunBoards boards;

    /// <summary>Listens from here on, because the supply run may clear a period while the account is still starting.</summary>
    public PaidRouletteModule(PaidRouletteState state, SpinServices services, SupplyRunBoards boards, Scope account) : base(state, services)
    {
        this.boards = boards;
        account.Listen<SupplyRunRoulettesDropped>(_ => ClearAll());
    }

    public bool ShouldShowPoi => GetAffordableRolls(boards.Plain) > 0 || GetAffordableRolls(boards.Super) > 0;

    public int GetSuperRoulettePoints() => State.superRoulettePoints;
    public bool IsPaidWithPoints(PaidRoulette roulette) => roulette.EffectivePrice(Services.Resources).res is SuperRoulettePointsRes;

    public int GetAffordableRolls(PaidRoulette roulette) =>
        IsPaidWithPoints(roulette) ? (int)(State.superRoulettePoints / roulette.openPrice!.count)
            : roulette.AffordableRolls(Services.Resources);

    /// <summary>A negative number spends points. The caller checks that the player has enough.</summary>
    public void AddSuperRoulettePoints(int points)
    {
        State.superRoulettePoints = int.CreateSaturating((long)State.superRoulettePoints + points);
        State.SetChanged();
        Services.Events.Publish(new OnSuperRouletteCountChanged());
    }

    public void ClearSuperPoints()
    {
        State.superRoulettePoints = 0;
        State.SetChanged();
    }

    bool IResourceReceiver.TryReceive(GameResourceBase resource, int count)
    {
        if (resource is not SuperRoulettePointsRes) return false;
        AddSuperRoulettePoints(count);
        return true;
    }

    void ClearAll()
    {
        ClearSuperPoints();
        ClearRoulette(boards.Plain);
        ClearRoulette(boards.Super);
    }
}

public sealed class HalloweenRouletteModule(HalloweenRouletteState state, SpinServices services, HalloweenBoards boards)
    : RouletteModuleBase<HalloweenRouletteState>(state, services)
{
    public bool ShouldShowPoi =>
        boards.Plain.AffordableRolls(Services.Resources) > 0 || boards.Super.AffordableRolls(Services.Resources) > 0;
}
