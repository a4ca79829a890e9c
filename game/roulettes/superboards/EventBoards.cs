/*
 * Defines an event's pair of boards and the link between them: what a roll on the plain board
 * earns has to be the resource that the super board is priced in, which Check enforces. The sealed
 * classes add no members; they give each event a type of its own to be injected by.
 */
namespace Roulettes;

public abstract class EventPaidRoulette : PaidRoulette
{
    public ResourceRewardData? rewardPerRoll { get; init; }

    public override ResourceRewardData? RewardPerRoll => rewardPerRoll;
}

public sealed class SupplyRunPaidRoulette : EventPaidRoulette;

public sealed class HalloweenPaidRoulette : EventPaidRoulette;

/// <summary>An event's two boards: rolls on the plain one earn the points that pay for the super board.</summary>
public abstract class EventBoards : Definition
{
    public required EventPaidRoulette Plain { get; init; }
    public required EventPaidRoulette Super { get; init; }

    public GameResourceBase Points => Super.openPrice!.res;

    protected override void Check(Action<string> fault)
    {
        if (Plain.rewardPerRoll?.resource != Super.openPrice?.res) fault($"no roll of {Plain.Id} earns what {Super.Id} is paid with");
    }
}

public sealed class SupplyRunBoards : EventBoards, IDefinitionSingle;

public sealed class HalloweenBoards : EventBoards, IDefinitionSingle;
