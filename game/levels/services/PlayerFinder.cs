namespace Levels;

/// <summary>Gives the hero to services that the hero itself needs: as plain dependencies they would be a circle.</summary>
public sealed class PlayerFinder(Lazy<Player> player)
{
    public Player P => player.Value;
}
