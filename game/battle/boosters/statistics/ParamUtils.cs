namespace Battle;

/// <summary>How statistics are named to the player, and which of them count.</summary>
public static class ParamUtils
{
    public static string ToPrettyStr(this ParamType type) => type.ToString();
    public static string GetLocalizationKey(this ParamType type) => $"{nameof(ParamType)}_{type}";
    public static string Localize(this ParamType type, ILocalizationManager texts) => texts.Localize(type.GetLocalizationKey());
    public static IEnumerable<string> GetLocalizationKeys() => Enum.GetValues<ParamType>().Select(GetLocalizationKey);
    public static bool DisplayAsPct(this ParamType type) => type is ParamType.DamageReduceDelimiter or ParamType.CriticalHitMultiplier;

    /// <summary>A change to one of these has no effect in the game, so no booster may promise it.</summary>
    public static bool ChangesNothing(this ParamType type) =>
        type is ParamType.DnaModifier or ParamType.AWBWeaponDamageMultiplier or ParamType.BurstPercentOfShotsToReload;
}
