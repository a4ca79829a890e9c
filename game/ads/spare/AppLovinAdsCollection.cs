using System.Text.RegularExpressions;

namespace Services.Advertisements.Mediation;

/// <summary>A list of units, for those who edit the data.</summary>
public sealed partial class AppLovinAdsCollection : IdsCollection<AppLovinAdsUnit>
{
    public const string AppIdGroup = "appId", UnitIdGroup = "unitId";

    [GeneratedRegex($@"R-M-(?<{AppIdGroup}>\d+)-(?<{UnitIdGroup}>\d+)")]
    public static partial Regex idRegex { get; }
}
