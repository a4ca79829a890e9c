namespace Data.GameResources;

public interface IRewardBaseData
{
    string Id { get; }
    Grade Grade => Grade.Common;
}

/// <summary>What a reward cell shows.</summary>
public interface IRewardCellData : IRewardBaseData
{
    string Icon { get; }
    string? Background => Resource.backgroundSprite;
    uint? BackgroundColor => Resource.backgroundColor;
    int Count { get; }
    string Text => "x" + Count.Prettify();
    GameResourceBase Resource { get; }
    ITooltipDataList? TooltipDataList { get; }
    string? RewardType => null;

    /// <summary>The id of the item that was made when the reward was given.</summary>
    Guid Guid { get; }
}

/// <summary>A reward that stays a surprise: its cell shows another picture.</summary>
public sealed record HiddenRewardData(
    string Icon, int Count, GameResourceBase Resource, ITooltipDataList? TooltipDataList = null,
    Guid Guid = default, Grade Grade = Grade.Common) : IRewardCellData
{
    public string Id => "";
    public string? Background { get; init; }
    public uint? BackgroundColor { get; init; }
}
