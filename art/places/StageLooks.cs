namespace Art;

/// <summary>The light of each stage, by the name that its scene uses.</summary>
public static class StageLooks
{
    public static readonly IReadOnlyDictionary<string, RenderSettings> All = new Dictionary<string, RenderSettings>
    {
        ["day"] = Looks.Day,
        ["afternoon"] = Looks.Day with { globalLightColor = 0xFFE0BC, shadowColor = 0x5E4E8C },
        ["dusk"] = Looks.Day with { globalLightColor = 0xFFD4C4, globalLightPower = 1.05f, shadowColor = 0x5A4A94, skyLightColor = 0x1A1830, rim = 0.55f },
        ["lamplight"] = Looks.Day with { globalLightColor = 0xFFE6CC, globalLightPower = 1.04f, shadowColor = 0x565488 },
        ["night"] = Looks.Night with { globalLightColor = 0xA0AEFF, globalLightPower = 0.72f, shadowColor = 0x38386C },
    };
}
