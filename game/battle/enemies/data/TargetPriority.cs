namespace Battle;

/// <summary>One entry of a list of whom to chase, aim at or heal; the first entry that finds somebody decides.</summary>
public sealed class TargetPriority
{
    public List<Fraction> targetFractions = [];
    /// <summary>Null: of any tag.</summary>
    public List<EnemyTag>? targetEnemyTags;
}
