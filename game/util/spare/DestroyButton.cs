namespace Util;

/// <summary>Makes a press of its button destroy something, if that is still there.</summary>
public sealed class DestroyButton(Node? toDestroy) : Component
{
    protected override void Awake() => ((Button)Node).Pressed += () => toDestroy?.Destroy();
}
