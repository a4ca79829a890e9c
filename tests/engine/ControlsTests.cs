/*
 * Checks that Controls.KeyDirection, given a test that reports a single key as held, returns that
 * key's unit vector, with up as positive Y, for letters and arrows alike.
 */
using Desktop;
using Raylib_cs;

namespace Tests.Engine;

public class ControlsTests
{
    [Theory]
    [InlineData(KeyboardKey.W, KeyboardKey.S, KeyboardKey.A, KeyboardKey.D)]
    [InlineData(KeyboardKey.Up, KeyboardKey.Down, KeyboardKey.Left, KeyboardKey.Right)]
    public void Each_key_leads_its_way(KeyboardKey up, KeyboardKey down, KeyboardKey left, KeyboardKey right) => Assert.Equal(
        [Vector2.UnitY, -Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX],
        new[] { up, down, left, right }.Select(held => Controls.KeyDirection(key => key == held)));
}
