namespace Battle;

/// <summary>
/// An effect that is handed out so often in a fight that its object is used again. Keep no reference to it once it is no longer held.
/// </summary>
interface IReusableEffect
{
    /// <summary>Forgets its last use; the grant is already the new one.</summary>
    void Reset();
}

/// <summary>The reusable effects of a scene that have ended, by their data.</summary>
sealed class SpentEffects(MainLoop loop)
{
    readonly Dictionary<BoosterEffectData, Queue<(BoosterEffect Effect, int Frame)>> spent = [];

    /// <summary>Never one that ended in this frame: a burn that kills its carrier is still in its own tick when the fire hops on.</summary>
    public BoosterEffect Take(BoosterEffectData data, BoosterGrant grant)
    {
        if (!spent.TryGetValue(data, out var queue) || !queue.TryPeek(out var oldest) || oldest.Frame == loop.FrameNumber)
            return data.Create(grant);
        queue.Dequeue();
        oldest.Effect.Grant = grant;
        ((IReusableEffect)oldest.Effect).Reset();
        return oldest.Effect;
    }

    public void Return(BoosterEffect effect)
    {
        if (effect is not IReusableEffect) return;
        if (!spent.TryGetValue(effect.Data, out var queue)) spent[effect.Data] = queue = [];
        queue.Enqueue((effect, loop.FrameNumber));
    }
}
