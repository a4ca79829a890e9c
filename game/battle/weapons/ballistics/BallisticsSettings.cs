namespace Battle;

/// <summary>How drops fly to where they come to lie.</summary>
public sealed class BallisticsSettings
{
    /// <summary>False: they lie there at once.</summary>
    public bool doBallisticDrop = true;
    /// <summary>How many times faster than a real one the flight's clock runs.</summary>
    public float dropSpeed = 3;
    public float launchVelocity = 5, dropGravity = 9.81f;
    public int bounceCount = 1;
    public float velocityMultiplierAfterEachBounce = 0.5f;
    /// <summary>By the flight's clock; reaching it counts as a landing.</summary>
    public float maxLifeTime = 5;
    public int spawnDistanceMultiplier = 1;
}
