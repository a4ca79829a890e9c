using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.World;

// Effects that go along with a body: what hangs on a muzzle must not be left behind by a hero who runs.
partial class Effects
{
    record struct CarriedEffect(int Play, Ref<Body> Carrier, Vector3 At, double Until);

    readonly List<CarriedEffect> carriedEffects = [];

    /// <summary>
    /// The effect goes along with the carrier, and stays where it is once that is gone. Returns a number for DetachAfter.
    /// </summary>
    public int PlayOn(Body carrier, string effect, Vector3 toward = default)
    {
        var at = carrier.ShownToWorld.Translation;
        int before = plays;
        Play(effect, at, toward);
        if (plays == before) return 0;
        carriedEffects.Add(new(plays, carrier, at, double.MaxValue));
        return plays;
    }

    /// <summary>After so many seconds the effect stays where it then is.</summary>
    public void DetachAfter(int play, float seconds)
    {
        foreach (ref var carried in CollectionsMarshal.AsSpan(carriedEffects))
            if (carried.Play == play) carried.Until = Math.Min(carried.Until, time + seconds);
    }

    void GoWithCarriers()
    {
        for (int i = carriedEffects.Count; i-- > 0;)
        {
            var carried = carriedEffects[i];
            var at = carried.Carrier.Get?.ShownToWorld.Translation;
            if (at != null && time <= carried.Until && Shift(carried.Play, at.Value - carried.At))
                carriedEffects[i] = carried with { At = at.Value };
            else carriedEffects.RemoveAt(i);
        }
    }

    /// <summary>False when nothing of it is left.</summary>
    bool Shift(int play, Vector3 way)
    {
        bool any = false;
        foreach (ref var speck in CollectionsMarshal.AsSpan(specks))
            if (speck.Play == play)
            {
                speck.Place += way;
                any = true;
            }
        foreach (ref var flare in CollectionsMarshal.AsSpan(flares))
            if (flare.Play == play)
            {
                flare.Place += way;
                any = true;
            }
        foreach (ref var shape in CollectionsMarshal.AsSpan(shapes))
            if (shape.Play == play)
            {
                shape.Place.Translation += way;
                any = true;
            }
        return any;
    }
}
