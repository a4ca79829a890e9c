/*
 * Looks up a finished RenderSettings by the name of a stage's light. An entry starts from one of
 * three base looks, Looks.Day, Looks.Night or Looks.Dock, and a with expression copies that base
 * and replaces the members listed, so the others follow the base when it changes. The entry "day"
 * is Looks.Day itself. The table is built once and its entries are shared by whoever reads them.
 */
namespace Art;

/// <summary>The light of each stage, by the name that its scene uses.</summary>
public static class StageLooks
{
    /// <summary>
    /// A name must match exactly, case and spaces included; indexing with an unknown one throws
    /// KeyNotFoundException. The initialiser assigns through the indexer, so a name written twice
    /// does not fail: the later entry silently replaces the earlier. For example, "afternoon" sets
    /// two colours and keeps the power, rim and fog of Looks.Day, while "dock" brings its own fog
    /// and line width but keeps the globalLightPower of Looks.Dock.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, RenderSettings> All = new Dictionary<string, RenderSettings>
    {
        ["day"] = Looks.Day,
        ["morning"] = Looks.Day with { globalLightColor = 0xFFF8D8, globalLightPower = 1.1f, shadowColor = 0x5068A4, rim = 0.5f },
        ["afternoon"] = Looks.Day with { globalLightColor = 0xFFE0BC, shadowColor = 0x5E4E8C },
        ["first light"] = Looks.Day with
        {
            globalLightColor = 0xFFE0C8,
            globalLightPower = 1.02f,
            shadowColor = 0x5C68B4,
            rim = 0.55f,
            fog = (0xC0B8E4, 39, 56),           // begins below the tower's top
        },
        ["dusk"] = Looks.Day with
        {
            globalLightColor = 0xFFD4C4,
            globalLightPower = 1.05f,
            shadowColor = 0x5A4A94,
            skyLightColor = 0x1A1830,
            rim = 0.55f,
        },
        ["lamplight"] = Looks.Day with { globalLightColor = 0xFFE6CC, globalLightPower = 1.04f, shadowColor = 0x565488 },
        ["cold"] = Looks.Day with { globalLightColor = 0xE8F4FF, globalLightPower = 1, shadowColor = 0x4860A8 },
        ["mist"] = Looks.Day with
        {
            globalLightColor = 0xE4ECFF,
            globalLightPower = 1.02f,
            shadowColor = 0x6C78B0,
            skyLightColor = 0x1C2634,
            fog = (0xD4E4F0, 30, 54),
        },
        ["night"] = Looks.Night with { globalLightColor = 0xA0AEFF, globalLightPower = 0.72f, shadowColor = 0x38386C },
        ["fairground"] = Looks.Night with { globalLightColor = 0xE0D0F8, globalLightPower = 0.86f, shadowColor = 0x403C80 },
        ["night lamps"] = Looks.Night with { globalLightColor = 0xF4E0D0, globalLightPower = 0.86f, shadowColor = 0x3E3C74 },
        ["haunted"] = Looks.Night with { globalLightColor = 0xD0DCF0, globalLightPower = 0.86f, shadowColor = 0x443C88, rim = 0.7f },
        ["moonlight"] = Looks.Night with { globalLightColor = 0xCCD8FF, globalLightPower = 0.96f, shadowColor = 0x3C4078 },
        ["dock"] = Looks.Dock with
        {
            globalLightColor = 0xFFE6CC,
            shadowColor = 0x625AA0,
            skyLightColor = 0x181828,
            fog = (0xF0A0A8, 60, 120),
            lineWidth = 0.0021f,
        },
        ["lantern night"] = Looks.Dock with
        {
            globalLightColor = 0xE4C8E8,
            globalLightPower = 0.78f,
            shadowColor = 0x443870,
            skyLightColor = 0x141020,
            fog = (0x4A2A78, 60, 120),
            lineWidth = 0.0021f,
        },
        ["snowed in"] = Looks.Dock with
        {
            globalLightColor = 0xF8F4F0,
            globalLightPower = 1,
            shadowColor = 0x6878B4,
            skyLightColor = 0x141C28,
            fog = (0xD4E0FA, 60, 120),
            lineWidth = 0.0021f,
        },
    };
}
