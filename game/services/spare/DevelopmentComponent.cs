namespace Cheats;

/// <summary>Marks what is there only while a scene is being made: it is gone as soon as the scene is played.</summary>
public sealed class DevelopmentComponent : Component
{
    protected override void Awake() => Node.Destroy();
}
