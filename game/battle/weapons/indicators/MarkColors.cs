namespace Battle;

/// <summary>The colours of marks on the ground. Only what can hurt the hero is pink.</summary>
public static class MarkColors
{
    public const uint Danger = 0xFF3D8B, Friendly = 0xFFC42E, Healing = 0x2EE68C, Neutral = 0x7DF3FF;

    public static uint Of(Fraction attacker) => attacker is Fraction.Player or Fraction.Allies ? Friendly : Danger;
}
