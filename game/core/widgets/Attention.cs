namespace UI;

/// <summary>Motions that say "here is something for you". They go on until they are stopped.</summary>
public static class Attention
{
    /// <summary>Rattles and hops, rests, and does it again: a chest that wants to be opened.</summary>
    public static Tween Rattle(this Element chest, float degrees = 5, float height = 10)
    {
        const float Seconds = 0.5f, Rest = 0.5f;
        return chest.Sequence()
            .Append(chest.Shake(degrees, Seconds, swings: 4))
            .Join(chest.Animate(Seconds, t => chest.Position = chest.Position with { Y = height * 4 * t * (1 - t) }))
            .Wait(Rest).Loop();
    }
}
