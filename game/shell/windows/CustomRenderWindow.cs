namespace UI;

/// <summary>A window that covers the whole screen: while any of them is open, the world behind is not drawn.</summary>
public abstract class CustomRenderWindow : Window
{
    [Inject] readonly View world = null!;

    protected override void OnEnable() => world.Hide(this, true);
    protected override void OnDisable() => world.Hide(this, false);
}
