/*
 * Places one icon on a circle and plays its coming and going. AnimateDisappearing clears isActive
 * at its start, though the element stays visible until the sequence ends in DoInstantDisappearing,
 * so a colour change or a second call in between does nothing.
 */
namespace UI.Battles;

/// <summary>One bullet of the ring.</summary>
sealed class TimeBulletView : Element
{
    public const float DisappearDuration = 0.3f;

    readonly Picture bulletIcon;
    Tween? motion;
    bool isActive;

    /// <summary>`angle`: degrees from the top, anticlockwise.</summary>
    public TimeBulletView(float angle, float radius)
    {
        // Angle 90 gives sin 1 and cos 0, so the offset is (-radius, 0), left of the centre.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        this.Size(46).At(Center, -sin * radius, cos * radius).Turned(angle).Hidden().With(bulletIcon = Icon("time_bullet", 46));
    }

    /// <summary>Without a delay it is there at once.</summary>
    public void Appear(uint color, float? delay)
    {
        // A vanishing still under way would end by hiding the bullet that has just come back.
        motion?.Stop();
        isActive = true;
        Active = true;
        Alpha = 1;
        bulletIcon.Tint = color;
        Scale = new(delay == null ? 1 : 0);
        if (delay is { } seconds) motion = this.ScaleTo(1, 0.25f, Ease.OutBack).Delay(seconds);
    }

    public void AnimateDisappearing()
    {
        if (!isActive) return;
        motion?.Stop();
        isActive = false;
        bulletIcon.Tint = Skin.White;
        motion = this.Sequence().Append(this.ScaleTo(2, DisappearDuration, Ease.OutQuad))
            .Join(this.FadeTo(0, DisappearDuration)).Call(DoInstantDisappearing);
    }

    public void DoInstantDisappearing() => isActive = Active = false;

    public void ChangeColor(uint color)
    {
        if (isActive) bulletIcon.Tint = color;
    }
}
