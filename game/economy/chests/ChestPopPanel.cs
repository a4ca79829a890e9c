/*
 * Plays the opening of a chest in two steps. ChestSetupAndAnimate dresses the panel in the
 * pictures and colour of a chest and starts the hopping; Animate ends the hopping and returns the
 * sequence of the burst, which the caller can wait for. The closed picture and the two halves
 * share one element, so squash and hop move them together.
 */
namespace UI.Battles;

/// <summary>A chest that hops with impatience until it is opened, and then bursts.</summary>
public sealed class ChestPopPanel : Element
{
    const float ChestSize = 520;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly Picture rays, glow, closed, top, bottom;
    readonly Element chest;
    readonly Sparkles starParticles = new(count: 22, reach: 560);
    Tween? hopping;

    public ChestPopPanel() => this.Size(ChestSize).With(
        rays = Icon("rays", 1300).Faded(0.45f).Do(light => light.Add(new RotateUI(10))),
        glow = Icon("glow", 1000).Faded(0.6f),
        chest = Stack().Size(ChestSize).With(
            closed = Icon("chest", ChestSize),
            bottom = Icon("chest", ChestSize).At(Center, 0, -ChestSize * 0.15f).Hidden(),
            top = Icon("chest", ChestSize).At(Center, 0, ChestSize * 0.21f).Hidden()),
        starParticles);

    public void ChestSetupAndAnimate(ChestViewSettings look)
    {
        closed.Art = look.ChestIcon;
        top.Art = look.ChestTop;
        bottom.Art = look.ChestBottom;
        rays.Tint = glow.Tint = Skin.GradeColor(look.Rarity);
        // A second setup would otherwise leave two hops pulling at the same chest.
        hopping?.Stop();
        hopping = chest.Rattle(degrees: 6, height: 60);
    }

    /// <summary>Bursts the chest, and fades the whole panel out.</summary>
    public Sequence Animate()
    {
        hopping?.Stop();
        // The hop can be stopped in mid-air and tilted, so the chest is set upright before it is
        // squashed.
        chest.Position = Vector2.Zero;
        chest.Turn = 0;
        sounds.Play("Chest_Snd");
        // The closed picture gives way to the halves at the end of the squash, where the change
        // shows least. The glitter's 0.6 s equal the 0.45 s of the longest joined motions plus the
        // 0.15 s of the fade.
        return this.Sequence()
            .Append(chest.ScaleTo(new Vector2(1.2f, 0.78f), 0.22f))
            .Call(() =>
            {
                closed.Active = false;
                top.Active = true;
                bottom.Active = true;
            })
            .Call(() => starParticles.Burst(seconds: 0.6f))
            .Append(chest.ScaleTo(1.08f, 0.3f, Ease.OutBack))
            .Join(top.MoveTo(new(170, 620), 0.45f)).Join(top.TurnTo(-40, 0.45f))
            .Join(rays.ScaleTo(1.6f, 0.45f)).Join(glow.ScaleTo(1.8f, 0.45f))
            .Append(this.FadeTo(0, 0.15f));
    }
}
