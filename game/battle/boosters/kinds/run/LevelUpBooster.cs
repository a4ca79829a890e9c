namespace Battle;

/// <summary>Gives the hero a level without experience.</summary>
public sealed class LevelUpBoosterData : BoosterEffectData
{
    internal override bool IsHeroOnly => true;
    internal override BoosterEffect Create(BoosterGrant grant) => new LevelUpBooster(this, grant);

    /// <summary>All of them queue on one effect, whichever data they come from.</summary>
    internal override bool TryJoin(BoosterEffectsHolder holder, int stackCount, out BoosterEffect? held)
    {
        held = holder.OwnEffects.Find(static effect => effect is LevelUpBooster);
        held?.Reactivate();
        return held != null;
    }
}

/// <summary>Gives its levels one at a time, in game time, so that each has a window of its own.</summary>
public sealed class LevelUpBooster(LevelUpBoosterData data, BoosterGrant grant) : BoosterEffect<LevelUpBoosterData>(data, grant)
{
    const float SecondsBefore = 0.1f, SecondsAfter = 0.1f;

    int queued;
    float untilNext = SecondsBefore;

    public override void Reactivate() => queued++;

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        untilNext = Math.Max(untilNext - deltaTime, queued > 0 ? 0 : SecondsBefore);
        if (untilNext > 0) return true;
        queued--;
        untilNext = SecondsAfter + SecondsBefore;
        Scope.Get<ExperienceController>().AddBonusLvl();
        return true;
    }
}
