namespace UI.Battles;

/// <summary>The battle stands still for as long as a window of this kind is there.</summary>
public abstract class InGameAutoPauseWindow : Window, IPausable, IBlockingJoystickWindow
{
    [Inject] readonly PauseManager pauses = null!;

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
}
