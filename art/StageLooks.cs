namespace Art;

/// <summary>The light of each stage, by the name that its scene uses.</summary>
public static class StageLooks
{
    public static readonly Dictionary<string, RenderSettings> All = new() { ["day"] = Looks.Day, ["night"] = Looks.Night };
}
