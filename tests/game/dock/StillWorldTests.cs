/*
 * Checks that the view's fingerprint stays the same while the dock is at rest, and changes while a
 * model waves and when the hero moves. The local helper compares fingerprints from before an
 * action and shortly after it.
 */
namespace Tests.Game.Dock;

/// <summary>Without a graphics card, the world behind a window is drawn anew only when its fingerprint changes.</summary>
public sealed class StillWorldTests
{
    [Fact]
    public void The_dock_rests_until_something_happens_there()
    {
        using var game = new TestGame();
        var view = game.Get<View>();
        var hero = game.Get<Battle.Player>();
        var model = hero.FindAll<Model>().First(model => model.ShowsThrough);
        game.Tester.Wait(5);
        Assert.False(Changes(() => { }));
        Assert.True(Changes(() => model.Play("wave")));
        // Nothing new happens here: the wave begun one step earlier is still playing.
        Assert.True(Changes(() => { }));
        game.Tester.Wait(5);
        Assert.False(Changes(() => { }));
        Assert.True(Changes(() => hero.Position += System.Numerics.Vector3.UnitX));

        bool Changes(Action happening)
        {
            int before = view.Fingerprint();
            game.Tester.Do(happening);
            game.Tester.Wait(0.2f);
            return view.Fingerprint() != before;
        }
    }
}
