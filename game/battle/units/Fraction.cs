namespace Battle;

/// <summary>The side that a unit fights on.</summary>
public enum Fraction { Player = 0, Allies = 1, Enemy = 2, Neutral1 = 3, Neutral2 = 4 }

public static class FractionExtensions
{
    /// <summary>Where the hit colliders of that side lie.</summary>
    public static Layers Layer(this Fraction fraction) => fraction switch
    {
        Fraction.Player => Layers.Player,
        Fraction.Allies => Layers.Allies,
        Fraction.Enemy => Layers.Enemy,
        Fraction.Neutral1 => Layers.Neutrals1,
        Fraction.Neutral2 => Layers.Neutrals2,
        _ => throw new ArgumentOutOfRangeException(nameof(fraction)),
    };
}
