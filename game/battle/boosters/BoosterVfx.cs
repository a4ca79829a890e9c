namespace Battle;

/// <summary>How a booster looks and sounds on its carrier.</summary>
public sealed class BoosterVfx : Definition
{
    /// <summary>Played once, when it appears.</summary>
    [Names(Asset.Effect)] public string? effect { get; init; }
    [Names(Asset.Sound)] public string? sound { get; init; }

    /// <summary>
    /// Played again each time that `every` seconds have passed, while the visual is there. The hero is drawn over the dots of all effects,
    /// so the dots of an effect on the hero are seen only where they fly out from behind.
    /// </summary>
    [Names(Asset.Effect)] public string? loop { get; init; }
    public float every { get; init; } = 0.2f;

    /// <summary>A model that goes with the carrier.</summary>
    [Names(Asset.Shape)] public string? shape { get; init; }
    public string? motion { get; init; }
    [Names(Asset.Clip)] public string? ClipName => shape == null || motion == null ? null : $"{shape} {motion}";

    /// <summary>For the effects and the shape: metres above the carrier's feet, and their scale.</summary>
    public float height { get; init; }
    public float size { get; init; } = 1;

    /// <summary>RRGGBB of the ring on the ground, and of the carrier's own tint.</summary>
    public uint color { get; init; } = 0xFFFFFF;
    public float ringRadius { get; init; }
    public float tint { get; init; }

    /// <summary>Puts it on a carrier, until it is released.</summary>
    public BoosterVisual Show(ObjectPool pool, Unit carrier)
    {
        var visual = Take(pool, default);
        visual.MoveTo(carrier.BoosterEffectsTransform);
        visual.Active = true;
        return visual;
    }

    /// <summary>Shows it for a moment at a place of the scene.</summary>
    public void ShowAt(ObjectPool pool, Vector3 place)
    {
        var visual = Take(pool, place);
        visual.Active = true;
        visual.EndAfter(0);
    }

    BoosterVisual Take(ObjectPool pool, Vector3 place)
    {
        var visual = pool.Get(this, static look => new BoosterVisual(look));
        visual.Position = place + Vector3.UnitY * height;
        return visual;
    }

    protected override void Check(Action<string> fault)
    {
        if (every <= 0) fault("every must be above 0");
    }
}
