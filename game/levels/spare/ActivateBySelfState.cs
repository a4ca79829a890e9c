namespace Levels;

/// <summary>Switches other objects on or off when its own is switched on, and when it is switched off.</summary>
public sealed class ActivateBySelfState : SceneBehaviour
{
    [InScene] public string[] refOGJs = [];
    public bool OnEnabled, OnDisabled;

    protected override void OnEnable() => SetActive(refOGJs, OnEnabled);
    protected override void OnDisable() => SetActive(refOGJs, OnDisabled);
}
