namespace Data.GameResources;

/// <summary>Something that is counted: coins, crystals, cards.</summary>
public class GameResource : GameResourceBase
{
    /// <summary>The grade that its cell shows. Amounts of it have no grade of their own.</summary>
    public Grade Grade { get; init; }
    [Names(Asset.Picture)] public required string icon { get; init; }

    public override string Icon => icon;
    [Names(Asset.Text)] public virtual string TooltipTextDesc => DescLocalizationKey + "_tooltip";
    public override IReadOnlyList<TooltipData> DataList => [new TooltipTextData(TitleLocalizationKey, TooltipTextDesc)];
}

/// <summary>What the levels of a hero are paid with, or a turn at a machine.</summary>
public sealed class TokenResource : GameResource;

/// <summary>What the levels of a slot are paid with.</summary>
public sealed class GadgetDetailResource : GameResource
{
    /// <summary>For the coloured lanes of a pass, where its own icon would get lost.</summary>
    [Names(Asset.Picture)] public string? IconWithWhiteOutline { get; init; }
}

/// <summary>A resource that is taken away when its event ends, and that no letter sends on.</summary>
public interface IEventResource;
