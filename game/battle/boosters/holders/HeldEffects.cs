using System.Collections;

namespace Battle;

/// <summary>The effects of one kind in a holder and in those that count with it. Walking it allocates nothing.</summary>
public readonly struct HeldEffects<T>(BoosterEffectsHolder? holder) : IEnumerable<T> where T : BoosterEffect
{
    public Enumerator GetEnumerator() => new(holder);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(BoosterEffectsHolder? holder) : IEnumerator<T>
    {
        List<BoosterEffect>? effects;
        int part, next, count;

        public T Current { get; private set; } = null!;
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (true)
            {
                // The body of the loop may add and remove effects. Added ones are left out.
                while (next < count && next < effects!.Count)
                    if (effects[next++] is T { IsDormant: false } found)
                    {
                        Current = found;
                        return true;
                    }
                if (holder == null || part == holder.HolderCount) return false;
                effects = holder.HolderAt(part++)?.OwnEffects;
                next = 0;
                count = effects?.Count ?? 0;
            }
        }

        public void Reset()
        {
            part = 0;
            next = 0;
            count = 0;
        }

        public readonly void Dispose() { }
    }
}
