namespace Data.Skins;

/// <summary>Boosters that every hero starts a run with.</summary>
public sealed class ForAllSkinsBoostersConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<BoosterConfig> Boosters = [];
}
