namespace Battle;

/// <summary>What flies off a unit: for each occasion a list of effects, of which one is picked.</summary>
public sealed class UnitEffects
{
    [Names(Asset.Effect)] public string[] hitEffectTemplates = [], acidHitEffectTemplates = [], spawnTemplates = [];
    /// <summary>The effects of a burst, which hides its body. Null: its body stays to be seen.</summary>
    [Names(Asset.Effect)] public string[]? brutalHitEffect;
    /// <summary>Metres above its feet at which hits show.</summary>
    public float height = 0.8f;
    public float size = 1;
}

/// <summary>Plays a unit's effects, those of hits not too often. `body` is what a burst hides.</summary>
public sealed class UnitEffectPlayer(UnitEffects effects, Model? body = null) : BodyPart, IEffectPlayerForHealth
{
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly View view = null!;
    [Inject] readonly Random random = null!;
    double lastTimeHitPlayed = double.NegativeInfinity;

    /// <summary>Shows the body again, for its next life.</summary>
    public void Enable() => body?.Enabled = true;

    public void PlayHitEffect()
    {
        if (Loop.RealTime - lastTimeHitPlayed < globals.minimalIntervalBetweenHitEffects) return;
        lastTimeHitPlayed = Loop.RealTime;
        Play(effects.hitEffectTemplates, effects.height);
    }

    public void PlayBrutalHitEffect()
    {
        if (effects.brutalHitEffect is not { } burst) return;
        body?.Enabled = false;
        Play(burst, effects.height);
    }

    public void PlayAcidHitEffect() => Play(effects.acidHitEffectTemplates, effects.height);
    public void PlaySpawnEffect() => Play(effects.spawnTemplates, 0);

    void Play(string[] names, float height)
    {
        if (names.Length > 0) view.Effects.Play(random.Pick(names), Body.WorldPosition + Vector3.UnitY * height, size: effects.size);
    }
}
