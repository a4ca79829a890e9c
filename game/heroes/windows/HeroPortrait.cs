namespace UI.Skins;

/// <summary>A hero's picture or figure, with whatever the hero has around it in this view.</summary>
public sealed class HeroPortrait : Element
{
    /// <summary>Shares of the portrait's height.</summary>
    const float GlintRing = 0.38f, GlintSize = 0.1f;
    const float SmallestGlint = 52;

    readonly Picture backdrop;
    readonly Element glints;
    PortraitOverride? shown;

    /// <summary>`hero` has a fixed height, and lies in the middle.</summary>
    public HeroPortrait(Element hero) => this.Size(hero.Width, hero.Height).With(
        backdrop = Icon("glow", hero.Height).Hidden(),
        hero,
        glints = Stack().Fill());

    public void Show(PortraitOverride? look)
    {
        if (look == shown) return;
        shown = look;
        backdrop.Active = look?.backdrop != null;
        glints.DestroyAllChild();
        if (look == null) return;
        backdrop.Art = look.backdrop ?? backdrop.Art;
        backdrop.Tint = look.backdropColor;
        backdrop.Width = Height * look.backdropSize;
        for (int i = 0; i < look.glints; i++) glints.Add(Glint(i, look.glints));
    }

    /// <summary>Glints keep to the sides, away from the face and from what is written above and below.</summary>
    Picture Glint(int index, int count)
    {
        float side = index % 2 == 0 ? 1 : -1;
        var (sin, cos) = MathF.SinCos(float.Lerp(-0.8f, 0.9f, (index + 0.5f) / count));
        var glint = Icon("sparkle", MathF.Max(SmallestGlint, Height * GlintSize)).Tinted(0xFFF4C8);
        glint.Add(new ScaleAnimation(0.25f, 1, 1.1f + index * 0.3f));
        return glint.At(Center, side * cos * Height * GlintRing, sin * Height * GlintRing);
    }
}
