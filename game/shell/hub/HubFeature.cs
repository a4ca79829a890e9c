using Data.Locks;
using Meta.Locks;

namespace UI.Hub;

/// <summary>The way from the main screen into a feature. While that is locked it is grey, and a tap says what opens it.</summary>
public abstract class HubFeature : Element
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected HubFeature(BoxStyle face, string icon, float iconSize)
    {
        RefreshEvery = 0.3f;
        Face = new(face) { Clicked = Tap };
        Sign = Icon(icon, iconSize);
    }

    protected Button Face { get; }
    protected Picture Sign { get; }
    protected Picture Padlock { get; } = Icon("lock", 64).Hidden();
    protected Badge Badge { get; } = new();

    /// <summary>False: it is not there at all. Asked a few times a second, like Lock and Mark.</summary>
    public virtual bool Available => true;

    protected virtual Lock? Lock => null;

    /// <summary>What the red mark says; null for none.</summary>
    protected virtual string? Mark => null;

    public bool IsLocked => !locks.IsUnlocked(Lock);
    public bool WantsAttention => Available && !IsLocked && Mark != null;

    protected abstract void Open();

    protected override void Refresh()
    {
        Face.Grey = Padlock.Active = IsLocked;
        Sign.Alpha = Padlock.Active ? 0.6f : 1;
        Badge.Mark = Padlock.Active ? null : Mark;
    }

    void Tap()
    {
        if (!IsLocked) Open();
        else
        {
            Padlock.Shake(14);
            windows.ShowHint(Lock!.DescLocalizationKey);
        }
    }
}
