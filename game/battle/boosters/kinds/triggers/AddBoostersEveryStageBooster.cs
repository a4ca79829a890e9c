/*
 * Waits a frame after activation and after each change of scope, then hands the configured
 * boosters to the carrier. Both entry points share AddNextFrame, so the same checks hold for each.
 */
namespace Battle;

/// <summary>Gives the carrier boosters now, and again at the start of every stage.</summary>
public sealed class AddBoostersEveryStageBoosterData : BoosterEffectData
{
    public BoosterConfig[] Boosters { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.AlwaysNew;
    internal override BoosterEffect Create(BoosterGrant grant) => new AddBoostersEveryStageBooster(this, grant);
}

public sealed class AddBoostersEveryStageBooster(AddBoostersEveryStageBoosterData data, BoosterGrant grant)
    : BoosterEffect<AddBoostersEveryStageBoosterData>(data, grant)
{
    public override float NormalizedTime => 0;

    public override void Activate() => AddNextFrame();
    public override void OnScopeChanged() => AddNextFrame();

    async void AddNextFrame()
    {
        await Unit.NextFrame();
        // Asked again for each entry, since the booster may have been taken away during the wait
        // or by an entry before.
        foreach (var config in EffectData.Boosters)
            if (IsHeld && LocksResolver.IsUnlocked(config.Lock)) Applier.Process(Unit, config.Booster, config.Count);
    }
}
