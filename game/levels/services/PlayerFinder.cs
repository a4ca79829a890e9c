namespace Levels;

/// <summary>The hero, for services that the hero needs in turn.</summary>
public sealed class PlayerFinder(Lazy<Player> player)
{
    public Player P => player.Value;
}
