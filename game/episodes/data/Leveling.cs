using Battle;
using Data.GameResources;

namespace Data.Episodes;

/// <summary>What a difficulty of an episode changes.</summary>
public sealed class Leveling
{
    public sealed class EnemyBooster
    {
        public EnemyTag Tag { get; init; }
        public BoosterEffectData[] Boosters { get; init; } = [];
    }

    public sealed class RewardMult
    {
        public required GameResourceBase GameResourceBase { get; init; }
        public float Multiplier { get; init; } = 1;
    }
}
