namespace Meta.Might;

public sealed class MightState : StateBase
{
    /// <summary>The lagging might as a battle mode first saw it today.</summary>
    public Dictionary<EpisodeType, Might> laggingEpisodeTypeMights { get; set; } = [];
    public Dictionary<MightType, Might> mights { get; set; } = new() { [MightType.Lagging] = default, [MightType.Max] = default };

    /// <summary>The highest might when a boss was first offered, by its id.</summary>
    public Dictionary<string, Might> bossMights { get; set; } = [];
    public List<string> iteratedEpisodes { get; set; } = [];
}

/// <summary>
/// The player's power rating: as it is now, the highest it has been, and one that follows the highest in steps, so that a jump in power
/// does not at once make the enemies harder.
/// </summary>
public sealed class MightModule(MightState state, MightConfig config, MightRating rating)
    : MetaModuleBase<MightState>(state), IDailyResettable, IStart
{
    readonly Dictionary<(MightType, EpisodeType), Might?> stageMights = [];

    Might Lagging => State.mights.GetValueOrDefault(MightType.Lagging);
    Might Max => State.mights.GetValueOrDefault(MightType.Max);

    void IStart.Start()
    {
        if (Lagging.baseMight != 0) return;
        IterateLaggingMight(LaggingMightIterateState.AtStartOfDay);
        IterateLaggingMight(LaggingMightIterateState.AtStartOfDay);
    }

    /// <summary>The player's own, or with states those of somebody else.</summary>
    public Might GetCurrentMight(MightSources states = default) => rating.Rate(states);

    public void UpdateMaxMight() => Store(MightType.Max, Might.Max(Max, GetCurrentMight()));

    public Might GetMaxUpdatedMight()
    {
        UpdateMaxMight();
        return Max;
    }

    public void IterateLaggingMight(LaggingMightIterateState state)
    {
        float part = state switch
        {
            LaggingMightIterateState.AtStartOfDay => config.LaggingPercentAtStartOfDay,
            LaggingMightIterateState.AtStartOfMission => config.LaggingPercentAtStartOfMission,
            LaggingMightIterateState.AtEndOfDefaultEpisode => config.LaggingPercentAtEndODefaultEpisode,
            _ => throw new ArgumentOutOfRangeException(nameof(state)),
        };
        var max = GetMaxUpdatedMight();
        var next = new Might(Step(Lagging.baseMight, max.baseMight), Step(Lagging.defaultMight, max.defaultMight));
        Store(MightType.Lagging, next > max ? max : next);

        int Step(int from, int to) => from + (int)(part * (to - from));
    }

    /// <summary>One step for the first win of each episode.</summary>
    public void TryIterateLaggingMight(string episodeId)
    {
        if (State.iteratedEpisodes.Contains(episodeId)) return;
        State.iteratedEpisodes.Add(episodeId);
        State.SetChanged();
        IterateLaggingMight(LaggingMightIterateState.AtEndOfDefaultEpisode);
    }

    public bool TrySaveLaggingMight(EpisodeType type)
    {
        if (!State.laggingEpisodeTypeMights.TryAdd(type, Lagging)) return false;
        State.SetChanged();
        return true;
    }

    public Might GetLaggingMightForMode(EpisodeType type)
    {
        if (type == EpisodeType.None) return Lagging;
        TrySaveLaggingMight(type);
        return State.laggingEpisodeTypeMights[type];
    }

    /// <summary>Only once for each boss, so that growing stronger during a boss rush does not make its bosses harder.</summary>
    public bool TrySaveBossMight(string bossId)
    {
        if (State.bossMights.ContainsKey(bossId)) return false;
        State.bossMights[bossId] = GetMaxUpdatedMight();
        State.SetChanged();
        return true;
    }

    public Might GetBossMight(string? bossId) => State.bossMights.GetValueOrDefault(bossId ?? "");

    public void ClearBossMight()
    {
        State.bossMights.Clear();
        State.SetChanged();
    }

    public void Reset()
    {
        State.laggingEpisodeTypeMights.Clear();
        State.SetChanged();
        IterateLaggingMight(LaggingMightIterateState.AtStartOfDay);
    }

    /// <summary>
    /// The factor of a modifier that grows with might. Enemies ask with every read of a statistic, so it is rated once a stage.
    /// </summary>
    public float GetEffectByPlayerMight(BattleRunData run, FormulaType formula, bool useBaseMight)
    {
        var key = (run.Entry.mightType, run.episodeType);
        if (!stageMights.TryGetValue(key, out var known)) stageMights[key] = known = ChooseMight(run);
        if (known is not { } might) return 1;
        int scalingMight = Math.Max(run.Entry.leastMight, useBaseMight ? might.baseMight : might.defaultMight);
        return config.UseFormula(scalingMight, formula, rating.DefaultHeroHealth);
    }

    /// <summary>The might is worked out anew when it is next needed.</summary>
    public void BeginStage() => stageMights.Clear();

    Might? ChooseMight(BattleRunData run) => run.Entry.mightType switch
    {
        MightType.Lagging => GetLaggingMightForMode(run.episodeType),
        MightType.Max => GetMaxUpdatedMight(),
        MightType.Current => GetCurrentMight(),
        MightType.BossDependent => GetBossMight(run.Entry.bossId) is var frozen && frozen != default ? frozen : null,
        MightType.None => null,
        _ => throw new ArgumentOutOfRangeException("mightType"),
    };

    void Store(MightType type, Might might)
    {
        if (State.mights.GetValueOrDefault(type) == might) return;
        State.mights[type] = might;
        State.SetChanged();
    }
}

/// <summary>Begins a new stage for the MightModule with every scene, before anything in that scene asks for the might.</summary>
sealed class StageMightReset
{
    public StageMightReset(MightModule might) => might.BeginStage();
}
