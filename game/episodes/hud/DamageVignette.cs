/*
 * Sets its alpha in each Update from the hero's share of health, adding a steady part that grows
 * below 0.55 to a throb that is renewed with each heartbeat below 0.3.
 */
namespace UI.Battles;

/// <summary>The screen's edges redden as the hero's health goes. When little is left, they throb to a heartbeat.</summary>
public sealed class DamageVignette : Element
{
    const float ShowsBelow = 0.55f, BeatsBelow = 0.3f, BeatSeconds = 0.9f;

    [Inject] readonly Player player = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    double nextBeat;

    public DamageVignette() => this.Fill().Faded(0).With(Icon("edge_shade", Full).Fill().Tinted(0xF0142E));

    protected override void Update(float dt)
    {
        float health = (float)(player.Health!.CurrentValue / player.Health.MaxValue);
        if (health is > 0 and < BeatsBelow && Loop.GameTime >= nextBeat)
        {
            nextBeat = Loop.GameTime + BeatSeconds;
            sounds.Play("Heartbeat_Snd");
        }
        float throb = MathF.Max(0, (float)(nextBeat - Loop.GameTime) / BeatSeconds);
        // At a share of 0.275 the steady part is 0.5 × 0.4 = 0.2. The throb adds 0.4 on the beat
        // and, being squared, drops quickly: halfway to the next it adds 0.1.
        Alpha = Math.Clamp(1 - health / ShowsBelow, 0, 1) * 0.4f + throb * throb * 0.4f;
    }
}
