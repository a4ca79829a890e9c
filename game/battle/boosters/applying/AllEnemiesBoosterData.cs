namespace Battle;

/// <summary>
/// Boosters for the enemies that are there and all that come later in the run. The applier hands them out; nobody holds this one.
/// </summary>
public sealed class AllEnemiesBoosterData : BoosterEffectData
{
    public Lock? Lock { get; init; }
    public BoosterEffectData[] forAllBoosters { get; init; } = [];
    public Leveling.EnemyBooster[] byTagBoosters { get; init; } = [];

    internal override BoosterEffect Create(BoosterGrant grant) =>
        throw new ArgumentOutOfRangeException(GetType().FullName, $"{Id} must go through the applier");
}
