namespace UI;

/// <summary>A window that covers the whole screen: the world behind is drawn only while it fades in or out.</summary>
public abstract class CustomRenderWindow : Window
{
    [Inject] readonly View world = null!;

    protected override void Update(float dt) => world.Hide(this, Alpha == 1);
    protected override void OnDisable() => world.Hide(this, false);
}
