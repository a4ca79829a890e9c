namespace Battle;

/// <summary>Makes the nodes of an enemy's mind from their data.</summary>
public sealed class EnemyAIStatesResolver : IFSMStateResolver<Enemy>
{
    public FSMEntity Resolve(Enemy owner, FSMStateData data) => data switch
    {
        _ => throw new ArgumentOutOfRangeException(data.GetType().FullName),
    };
}
