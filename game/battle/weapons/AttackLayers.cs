/*
 * Maps a side to the collision layers that its attacks test against. Two switches choose among the
 * constants: one gives the side's own mask, the other that of its opponents, and an unlisted side
 * throws. A side's own layer is absent from its own mask, while ObstacleHit is in the mask of
 * every side, which the removal of that bit relies on.
 */
namespace Battle;

/// <summary>What the attacks of each side may hit, obstacles included.</summary>
public static class AttackLayers
{
    public const Layers PlayerFraction = Layers.ObstacleHit | Layers.Enemy;
    public const Layers EnemyFraction = Layers.ObstacleHit | Layers.Player | Layers.Allies | Layers.Neutrals1 | Layers.Neutrals2;
    public const Layers AlliesFraction = PlayerFraction;
    public const Layers NeutralFraction1 = Layers.ObstacleHit | Layers.Player | Layers.Allies | Layers.Enemy | Layers.Neutrals2;
    public const Layers NeutralFraction2 = Layers.ObstacleHit | Layers.Player | Layers.Allies | Layers.Enemy | Layers.Neutrals1;
    public const Layers DropCollisionLayer = Layers.ObstacleHit | Layers.Default;
    public const Layers ObstacleHitMask = Layers.ObstacleHit;

    public static Layers GetMaskForFraction(Fraction f) => f switch
    {
        Fraction.Player => PlayerFraction,
        Fraction.Allies => AlliesFraction,
        Fraction.Enemy => EnemyFraction,
        Fraction.Neutral1 => NeutralFraction1,
        Fraction.Neutral2 => NeutralFraction2,
        _ => throw new ArgumentOutOfRangeException(nameof(f), f, null),
    };

    /// <summary>
    /// XOR flips the bit, so it clears ObstacleHit only because each side's mask has it; a mask
    /// without it would gain it.
    /// </summary>
    public static Layers GetMaskForFractionWithoutObstacleHit(Fraction f) => GetMaskForFraction(f) ^ ObstacleHitMask;

    /// <summary>What the opponents of this side may hit.</summary>
    public static Layers GetMaskForOppositeFraction(Fraction f) => f switch
    {
        Fraction.Player or Fraction.Allies => EnemyFraction,
        Fraction.Enemy => PlayerFraction,
        Fraction.Neutral1 => NeutralFraction2,
        Fraction.Neutral2 => NeutralFraction1,
        _ => throw new ArgumentOutOfRangeException(nameof(f), f, null),
    };

    /// <summary>
    /// An empty list gives None. Player and Enemy together give ObstacleHit, Player, Allies, Enemy
    /// and both Neutrals.
    /// </summary>
    public static Layers GetMaskForFractions(IReadOnlyList<Fraction> fractions)
    {
        var mask = Layers.None;
        for (int i = 0; i < fractions.Count; i++) mask |= GetMaskForOppositeFraction(fractions[i]);
        return mask;
    }
}
