namespace Meta.GigaGrind;

public sealed class GigaGrindTemporaryBoostersState : StateBase
{
    /// <summary>By booster id.</summary>
    public Dictionary<string, BoosterData> Data { get; set; } = [];

    public sealed class BoosterData
    {
        public string Id { get; set; } = "";

        /// <summary>The advertisements seen towards the next level.</summary>
        public int TotalAdCount { get; set; }
        public int CurrLvl { get; set; } = 1;
        public DateTime EndOfLifeTime { get; set; }
        public TimeMark LastTimeFreeClaimed { get; set; }
    }
}

/// <summary>Boosters for the giga grind that last for some real time. Advertisements buy that time, and raise their levels.</summary>
public sealed class GigaGrindTemporaryBoostersModule(
    GigaGrindTemporaryBoostersState state, DefinitionsProvider definitions, ITimeProvider time)
    : MetaModuleBase<GigaGrindTemporaryBoostersState>(state)
{
    static readonly GigaGrindTemporaryBoostersState.BoosterData neverUsed = new();

    public IReadOnlyList<GigaGrindTemporaryBooster> All { get; } = [.. definitions.GetAllOf<GigaGrindTemporaryBooster>()];

    public bool CanShowPoi
    {
        get
        {
            for (int i = 0; i < All.Count; i++)
                if (FreeAvailable(All[i]) || CanActivateByAd(All[i])) return true;
            return false;
        }
    }

    public bool AnyFreeAvailable
    {
        get
        {
            for (int i = 0; i < All.Count; i++)
                if (FreeAvailable(All[i])) return true;
            return false;
        }
    }

    /// <summary>A saved level that the game no longer has counts as the highest.</summary>
    public GigaGrindTemporaryBooster.PerLevel GetLvlData(GigaGrindTemporaryBooster booster) =>
        booster.Level(Info(booster).CurrLvl) ?? booster.PerLevelData[^1];

    public GigaGrindTemporaryBooster.PerLevel? GetNextLvlData(GigaGrindTemporaryBooster booster) =>
        booster.Level(Info(booster).CurrLvl + 1);

    public TimeSpan GetTimeToEnd(GigaGrindTemporaryBooster booster) => Until(Info(booster).EndOfLifeTime);
    public TimeSpan GetTimeToNextFree(GigaGrindTemporaryBooster booster) =>
        Info(booster).LastTimeFreeClaimed.Left(booster.FreeResetTime, time);
    public bool FreeAvailable(GigaGrindTemporaryBooster booster) => Info(booster).LastTimeFreeClaimed.IsDue(booster.FreeResetTime, time);

    /// <summary>The whole time of one more activation fits below MaxLifeTime.</summary>
    public bool CanActivateByAd(GigaGrindTemporaryBooster booster) =>
        GetTimeToEnd(booster) + booster.LifeTime <= (TimeSpan)booster.MaxLifeTime;

    /// <summary>
    /// The advertisements seen and needed for the next level. At the highest level both numbers are the same, so that the bar is full.
    /// </summary>
    public (int Progress, int Needed, int Level) LevelProgress(GigaGrindTemporaryBooster booster)
    {
        if (GetNextLvlData(booster) is { } next) return (Info(booster).TotalAdCount, next.TotalAdCount, next.Level);
        var top = GetLvlData(booster);
        return (top.TotalAdCount, top.TotalAdCount, top.Level);
    }

    /// <summary>Called when the advertisement has been shown.</summary>
    public void ActivateByAd(GigaGrindTemporaryBooster booster)
    {
        var info = AddTime(booster);
        if (GetNextLvlData(booster) is not { } next || ++info.TotalAdCount < next.TotalAdCount) return;
        info.TotalAdCount = 0;
        info.CurrLvl++;
    }

    public void ActivateFree(GigaGrindTemporaryBooster booster)
    {
        if (FreeAvailable(booster)) AddTime(booster).LastTimeFreeClaimed = time.GetTime();
    }

    /// <summary>The effects of those that are active now.</summary>
    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetBoosters() =>
        All.Where(IsActive).SelectMany(booster => booster.Boosters.Select(effect => (effect, GetLvlData(booster).BoostersStacksCount)));

    public IEnumerable<BoosterEffectData> GetExpiredEffects() =>
        All.Where(booster => !IsActive(booster)).SelectMany(booster => booster.Boosters);

    public bool IsActive(GigaGrindTemporaryBooster booster) => GetTimeToEnd(booster) > TimeSpan.Zero;

    GigaGrindTemporaryBoostersState.BoosterData Info(GigaGrindTemporaryBooster booster) =>
        State.Data.GetValueOrDefault(booster.Id, neverUsed);

    TimeSpan Until(DateTime moment) => TimeSpan.FromTicks(Math.Max(0, (moment - time.GetTime()).Ticks));

    GigaGrindTemporaryBoostersState.BoosterData AddTime(GigaGrindTemporaryBooster booster)
    {
        var left = CanActivateByAd(booster) ? GetTimeToEnd(booster) + booster.LifeTime : (TimeSpan)booster.MaxLifeTime;
        if (!State.Data.TryGetValue(booster.Id, out var info)) State.Data[booster.Id] = info = new() { Id = booster.Id };
        info.EndOfLifeTime = time.GetTime() + left;
        State.SetChanged();
        return info;
    }
}

/// <summary>Gives the hero of a giga grind run the temporary boosters that are active.</summary>
sealed class GigaGrindStartBoosters(BattleRunData run, GigaGrindTemporaryBoostersModule boosters) : IStartBoosterSource
{
    public StartBoosterStep Step => StartBoosterStep.Mode;

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetStartBoosters() =>
        run.Mode is GigaGrindMode ? boosters.GetBoosters() : [];
}
