namespace Data.Avatars;

/// <summary>The frames that can be drawn around a portrait.</summary>
public sealed class GlobalFrameConfig : Definition, IDefinitionSingle, ILocalizableItem
{
    public required IReadOnlyList<FramePersistentBuffItem> Frames { get; init; }

    /// <summary>Everybody has it.</summary>
    public required FramePersistentBuffItem BaseFrame { get; init; }

    /// <summary>The frame of the townsfolk on the leaderboards, which shows that they are no players.</summary>
    public FramePersistentBuffItem? TownsfolkFrame { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    /// <summary>The base frame for an id that is not known here: it may come from a newer game.</summary>
    public FramePersistentBuffItem GetFrame(string? frameId)
    {
        for (int i = 0; i < Frames.Count; i++)
            if (Frames[i].Id == frameId) return Frames[i];
        return TownsfolkFrame is { } townsfolk && townsfolk.Id == frameId ? townsfolk : BaseFrame;
    }
}
