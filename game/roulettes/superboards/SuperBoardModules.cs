namespace Roulettes;

/// <summary>One of an event's two boards: rolls on the plain one earn the points that pay for the super board.</summary>
public abstract class EventPaidRoulette : PaidRoulette, IDefinitionRoot
{
    public ResourceRewardData? rewardPerRoll { get; init; }

    public override ResourceRewardData? RewardPerRoll => rewardPerRoll;
}

public sealed class SupplyRunPaidRoulette : EventPaidRoulette;

public sealed class HalloweenPaidRoulette : EventPaidRoulette;

public readonly record struct OnSuperRouletteCountChanged;

/// <summary>The boards of the supply run, and its super points, which the ledger hands over instead of keeping them.</summary>
public sealed class PaidRouletteModule : RouletteModuleBase<PaidRouletteState>, IResourceReceiver
{
    public const string HintLockKey = "RouletteShopNotReadyWindow_desc";

    readonly SupplyRunPaidRoulette[] roulettes;

    /// <summary>It listens at once: the supply run may clear a period while the account is still starting.</summary>
    public PaidRouletteModule(PaidRouletteState state, SpinServices services, DefinitionsProvider definitions, Scope account) : base(state, services)
    {
        roulettes = [.. definitions.GetAllOf<SupplyRunPaidRoulette>()];
        account.Listen<SupplyRunRoulettesDropped>(_ => ClearAll());
    }

    public bool ShouldShowPoi
    {
        get
        {
            foreach (var roulette in roulettes)
                if (GetAffordableRolls(roulette) > 0) return true;
            return false;
        }
    }

    public int GetSuperRoulettePoints() => State.superRoulettePoints;
    public bool IsPaidWithPoints(PaidRoulette roulette) => roulette.EffectivePrice(Services.Resources).res is SuperRoulettePointsRes;

    public int GetAffordableRolls(PaidRoulette roulette) =>
        IsPaidWithPoints(roulette) ? (int)(State.superRoulettePoints / roulette.openPrice!.count) : roulette.AffordableRolls(Services.Resources);

    /// <summary>Less than none to spend them; the spender sees to it that they are there.</summary>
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
        foreach (var roulette in roulettes) ClearRoulette(roulette);
    }
}

public sealed class HalloweenRouletteModule(HalloweenRouletteState state, SpinServices services, DefinitionsProvider definitions)
    : RouletteModuleBase<HalloweenRouletteState>(state, services)
{
    readonly HalloweenPaidRoulette[] roulettes = [.. definitions.GetAllOf<HalloweenPaidRoulette>()];

    public bool ShouldShowPoi
    {
        get
        {
            foreach (var roulette in roulettes)
                if (roulette.AffordableRolls(Services.Resources) > 0) return true;
            return false;
        }
    }
}
