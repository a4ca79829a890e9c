using Newtonsoft.Json.Linq;

namespace Meta.NewYearEvents;

public enum FigureColor { None = 0, Yellow = 1, Red = 2, Green = 3, Purple = 4 }

public sealed class FigureData
{
    public FigureColor figureColor { get; set; }
    public bool wasClaimed { get; set; }
}

public sealed class ResourceData
{
    public bool wasClaimed { get; set; }
}

public sealed class SeaBattleState : StateBase, IWithVersionState
{
    public int Version => 1;

    /// <summary>Which cells are open, row by row.</summary>
    public List<bool> seaField { get; set; } = [];
    public List<FigureData> figureDatalist { get; set; } = [];
    public List<ResourceData> resourceList { get; set; } = [];

    /// <summary>-1 while no board is laid out.</summary>
    public int presetNumber { get; set; } = -1;

    /// <summary>Ducks that were found and not yet exchanged.</summary>
    [Within(0)] public int resourceCount { get; set; }
}

/// <summary>Version 0 did not note what was claimed, so its board is given up.</summary>
sealed class SeaBattleMigration : FirstMigration<SeaBattleState>
{
    public override string Execute(string text) =>
        new JObject { ["Version"] = ToVersion, ["resourceCount"] = (int?)JObject.Parse(text)["resourceCount"] ?? 0 }.ToString();
}
