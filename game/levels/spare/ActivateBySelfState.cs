namespace Levels;

/// <summary>Switches other objects along with its own.</summary>
public sealed class ActivateBySelfState : SceneBehaviour
{
    [InScene] public string[] refOGJs = [];
    public bool OnEnabled, OnDisabled;

    protected override void OnEnable() => SetActive(refOGJs, OnEnabled);
    protected override void OnDisable() => SetActive(refOGJs, OnDisabled);
}
