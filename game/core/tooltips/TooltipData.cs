namespace UI;

/// <summary>One entry of a tooltip.</summary>
public abstract record TooltipData;

public sealed record TooltipTextData(
    [property: Names(Asset.Text)] string TooltipTitleLocalizationKey,
    [property: Names(Asset.Text)] string TooltipDescLocalizationKey) : TooltipData;

public sealed record TooltipImageData([property: Names(Asset.Picture)] string TooltipIcon, int TooltipCount) : TooltipData;

/// <summary>Something that can explain itself in a tooltip.</summary>
public interface ITooltipDataList
{
    IReadOnlyList<TooltipData> DataList { get; }
}

public sealed class TooltipDataList(params IReadOnlyList<TooltipData> entries) : ITooltipDataList
{
    public IReadOnlyList<TooltipData> DataList => entries;
}

/// <summary>A part of the interface that has a tooltip.</summary>
public interface ITooltipDataHolder
{
    ITooltipDataList? TooltipDataList { get; }
    bool ShouldShow => true;
}
