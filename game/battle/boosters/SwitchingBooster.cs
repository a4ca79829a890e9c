namespace Battle;

/// <summary>An effect that keeps one set of boosters on its carrier at a time. The last set stays when it stops.</summary>
public abstract class SwitchingBooster<TData>(TData data, BoosterGrant grant)
    : BoosterEffect<TData>(data, grant) where TData : BoosterEffectData
{
    BoostersForTargets[] current = [];

    /// <summary>`current` is set first, because handing out the new boosters may already lead to the next switch.</summary>
    protected void SwitchTo(BoostersForTargets[] groups)
    {
        var previous = current;
        current = groups;
        foreach (var group in previous)
            foreach (var booster in group.boosters) Unit.RemoveEffect(booster);
        foreach (var group in groups)
            if (current == groups) Applier.Process(group, Unit);
    }
}
