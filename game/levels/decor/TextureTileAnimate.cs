namespace Levels;

/// <summary>
/// Lets a pattern flow along the way its object looks. Shapes have no textures, so the object itself slides, and jumps back after each
/// tile. So its pattern must repeat with each tile, and its ends must be out of sight.
/// </summary>
public sealed class TextureTileAnimate : SceneBehaviour
{
    /// <summary>Tiles a second; below zero, backwards.</summary>
    public float scrollSpeed = 50;
    /// <summary>Metres.</summary>
    public float tileLength = 1;

    Vector3 rest;
    float offset;

    protected override void Start() => rest = Body.Position;

    protected override void Update(float dt)
    {
        offset = (offset + scrollSpeed * dt) % 1;
        Body.Position = rest + Body.Forward * (offset * tileLength);
    }
}
