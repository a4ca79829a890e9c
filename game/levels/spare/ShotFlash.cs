/*
 * Start plays the whole effect: it adds a Halo, animates its alpha and size up and then down, each
 * awaited in turn, and destroys the node at the end.
 */
namespace Levels;

/// <summary>A glow that flares up, shrinks away and takes its object with it.</summary>
public sealed class ShotFlash : SceneBehaviour
{
    public float size = 1, appearDuration = 0.05f, disappearDuration = 0.15f;
    public float maxSaturation = 1, scaleOnAppear, scaleOnDisappear;

    protected override async void Start()
    {
        var glow = Node.Add(new Halo(0xFFF7C8, size, 0));
        await this.Animate(appearDuration, t =>
        {
            glow.Alpha = maxSaturation * t;
            glow.Size = size * (1 + scaleOnAppear * t);
        });
        await this.Animate(disappearDuration, t =>
        {
            glow.Alpha = maxSaturation * (1 - t);
            // Starts at the size the flare reached, so nothing jumps; a scaleOnDisappear of 1 ends
            // at half of it.
            glow.Size = size * (1 + scaleOnAppear) / (1 + scaleOnDisappear * t);
        });
        Node.Destroy();
    }
}
