namespace Battle;

/// <summary>How statistics are named to the player.</summary>
public static class ParamUtils
{
    public static string ToPrettyStr(this ParamType type) => type.ToString();
    public static string GetLocalizationKey(this ParamType type) => $"{nameof(ParamType)}_{type}";
    public static string Localize(this ParamType type, ILocalizationManager texts) => texts.Localize(type.GetLocalizationKey());
    public static IEnumerable<string> GetLocalizationKeys() => Enum.GetValues<ParamType>().Select(GetLocalizationKey);
    public static bool DisplayAsPct(this ParamType type) => type is ParamType.DamageReduceDelimiter or ParamType.CriticalHitMultiplier;
}
