/*
 * Describes a kind of chest as plain data: its pictures, its wait, its price and its rewards, with
 * overrides that answer the base class from them.
 */
namespace Data.GameResources;

/// <summary>A chest that is owned before it is opened.</summary>
public sealed class Chest : GameResourceBase
{
    [Names(Asset.Picture)] public required string icon { get; init; }
    public int rarity { get; init; }
    [Names(Asset.Picture)] public required string chestTop { get; init; }
    [Names(Asset.Picture)] public required string chestBottom { get; init; }
    public SerializedTime timerSec { get; init; }
    /// <summary>
    /// Without a price in the data this is an empty PriceData, not null.
    /// </summary>
    public PriceData costToOpen { get; init; } = new();
    public int rewardCount { get; init; }
    public required ChestRewardList rewardsList { get; init; }

    public override string Icon => icon;
    public override bool ShowInStorage => false;
    public TimeSpan TimeToUnlock => timerSec;
}
