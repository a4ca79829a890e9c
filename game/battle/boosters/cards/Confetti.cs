/*
 * Throws a burst of coloured scraps: the boxes are built once, invisible, and each throw computes
 * their place, turn and opacity afresh from the elapsed time, so nothing carries over from one
 * throw to the next.
 */
namespace UI.Battles;

/// <summary>Scraps of paper that burst from its place and flutter down.</summary>
sealed class Confetti : Element
{
    const int Count = 44;
    const float Seconds = 2.2f, Drag = 3.2f, Fall = 150;

    static readonly uint[] colors = [0xFFE45C, 0xFF7264, 0x74D4FF, 0xB4F24A, 0xD37BFF, 0xFFFFFF];

    readonly Box[] scraps = [.. Enumerable.Range(0, Count).Select(i => colors[i % colors.Length])
        .Select(color => new Box(new(color, color, Skin.Ink, 3, 6)) { Alpha = 0 }.Size(34, 22).At(Center))];
    Tween? flight;

    public Confetti() => this.With(scraps).Touchable = false;

    public void Throw()
    {
        // A second throw during the first would otherwise leave two tweens writing to the same
        // scraps.
        flight?.Stop();
        flight = this.Animate(Seconds, t =>
        {
            float time = t * Seconds, spread = 1 - MathF.Exp(-Drag * time);
            for (int i = 0; i < Count; i++)
            {
                // By the golden angle they scatter evenly, without looking ordered.
                var (sin, cos) = MathF.SinCos(i * 2.39996f);
                // Runs from about 300 for the first scrap to 638 for the last; the root keeps the
                // outer ones from thinning out.
                float reach = 260 + 380 * MathF.Sqrt((i + 0.5f) / Count);
                var scrap = scraps[i];
                scrap.Position = new Vector2(cos, sin * 0.62f) * reach * spread - Vector2.UnitY * Fall * time * time;
                scrap.Turn = i * 47 + time * 220 * cos;
                scrap.Scale = new(1, MathF.Cos(time * 9 + i));
                // Full for the first three quarters, 1.65 s, then down to 0 at the end.
                scrap.Alpha = MathF.Min(1, (1 - t) * 4);
            }
        });
    }
}
