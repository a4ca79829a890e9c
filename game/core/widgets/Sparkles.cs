/*
 * Hangs its pictures, hidden, on a point without size; Burst then moves them all with one tween
 * that works out place, size and turn afresh from its share t, so no state is left over from an
 * earlier burst.
 */
namespace UI;

/// <summary>A ring of glitter that flies apart from where it hangs.</summary>
public sealed class Sparkles : Element
{
    const float GoldenTurn = 2.4f;          // radians: no two fly the same way

    readonly Picture[] sparks;
    readonly float reach;

    public Sparkles(int count, float reach)
    {
        this.reach = reach;
        Touchable = false;
        sparks = [.. Enumerable.Range(0, count).Select(i => Icon(i % 3 == 0 ? "star" : "sparkle", i % 3 == 0 ? 40 : 76).Hidden())];
        this.Size(0).With(sparks);
    }

    public void Burst(float seconds = 0.7f)
    {
        this.StopTweens();
        this.Animate(seconds, t =>
        {
            // Fast at first, then slowing: at half the time, 1 - 0.5³ = 0.875 of the way is flown.
            float flown = 1 - MathF.Pow(1 - t, 3);
            for (int i = 0; i < sparks.Length; i++)
            {
                // i * 7 % 5 runs through 0, 2, 4, 1, 3, so the sparks reach 0.55, 0.775, 1, 0.6625
                // and 0.8875 of `reach` in turn, and the ring looks uneven without any randomness.
                float distance = reach * (0.55f + 0.45f * (i * 7 % 5) / 4) * flown;
                sparks[i].Position = new(
                    MathF.Cos(i * GoldenTurn) * distance, MathF.Sin(i * GoldenTurn) * distance - reach * 0.15f * t * t);
                sparks[i].Active = t < 1;
                sparks[i].Scale = new(1.3f * (1 - t * t));
                sparks[i].Turn = t * 140;
            }
        });
    }
}
