namespace Meta.EndlessChallenge;

/// <summary>A ladder of challenges: each is a campaign episode with three properties, all drawn by chance. This file draws.</summary>
public sealed partial class EndlessChallengeModule(
    EndlessChallengeState state, EndlessChallengeConfig config,
    DefinitionsProvider definitions, LocksResolver locks, RewardSaveModule rolls,
    RewardsApplier applier, EpisodePassStatisticModule passes, Lazy<ChallengeStatisticModule> statistics, EventBroker events,
    RandomStreams streams) : MetaModuleBase<EndlessChallengeState>(state), IStart, IDailyResettable
{
    readonly Random random = streams["EndlessChallenge"];

    /// <summary>The id of the episode whose challenge was won last, since the game was started.</summary>
    string? lastWonEpisodeId;

    public bool IsUnlocked => locks.IsUnlocked(config.OpenLock);
    public bool WasChallengeFilled => !string.IsNullOrEmpty(State.episodeConfigId);
    public bool WaitsForDraw => !WasChallengeFilled && IsUnlocked;

    /// <summary>A redraw is left, and there is another episode to draw.</summary>
    public bool CanReroll => State.rerollCount < config.MaxRerollPerStage && Candidates().Count > 0;

    public Stage Stage => config.Stages[GetCurrentStage()];

    public int GetCurrentStage() => Math.Clamp(State.currentStage, 0, config.Stages.Count - 1);
    public (int Used, int Allowed) GetRerollData() => (State.rerollCount, config.MaxRerollPerStage);
    public ChallengeProperty? GetChallengeProperty(string id) => definitions.TryGet<ChallengeProperty>(id);
    public int GetCanRemovedPropertyCount() => config.MaxPropertyRemoveCount - State.propertyDataList.Count(data => !data.isActive);

    /// <summary>No episode and no properties while no challenge is drawn.</summary>
    public (EpisodeConfig? Episode, IReadOnlyList<ChallengePropertyData> Properties) GetCurrentChallengeData() =>
        (definitions.GetAllOf<EpisodeConfig>().FirstOrDefault(episode => episode.id == State.episodeConfigId), State.propertyDataList);

    /// <summary>Drops a saved challenge that names an episode or a property which the game no longer has.</summary>
    public void Start()
    {
        var (episode, properties) = GetCurrentChallengeData();
        if (WasChallengeFilled && (episode == null || properties.Any(data => GetChallengeProperty(data.propertyId) == null)))
            ClearChallenge();
    }

    /// <summary>False when one is drawn already.</summary>
    public bool TryFillChallenge(bool raiseEvent)
    {
        if (WasChallengeFilled) return false;
        PickRandomEpisode(raiseEvent: false);
        foreach (var slot in Stage.RandomPropertyPools.RandomElementByWeight(random)!.RandomPropertySlots)
            State.propertyDataList.Add(new(slot.RandomProperties.RandomElementByWeight(random)!.ChallengeProperty.Id, isActive: true));
        Changed(raiseEvent);
        return true;
    }

    /// <summary>Counts a redraw; the caller then picks the episode.</summary>
    public bool TryReroll()
    {
        if (!CanReroll) return false;
        State.rerollCount++;
        State.SetChanged();
        return true;
    }

    public void PickRandomEpisode(bool raiseEvent)
    {
        var drawn = Candidates().RandomElementByWeight(random)
            ?? throw new InvalidOperationException($"At stage {GetCurrentStage()} there are no episodes to choose");
        State.episodeConfigId = drawn.EpisodeConfig.id;
        Changed(raiseEvent);
    }

    /// <summary>Switches a property off. When no more may be off, the others are switched on again first.</summary>
    public void RemoveProperty(int index)
    {
        if (index >= State.propertyDataList.Count) return;
        if (GetCanRemovedPropertyCount() <= 0)
            State.propertyDataList = State.propertyDataList.ConvertAll(data => data with { isActive = true });
        Switch(index, on: false);
    }

    public void RecoverProperty(int index)
    {
        if (index < State.propertyDataList.Count) Switch(index, on: true);
    }

    /// <summary>Draws nothing for a player who has not won any episode yet.</summary>
    public void ChangeStageAndReFill(int stage)
    {
        State.currentStage = stage;
        ClearChallenge();
        if (Candidates().Count > 0) TryFillChallenge(raiseEvent: true);
    }

    public void Reset()
    {
        State.currentStage = 0;
        ClearChallenge();
        Changed(raiseEvent: true);
    }

    /// <summary>The episodes that can be drawn now, without the one that is drawn already.</summary>
    List<RandomEpisode> Candidates() =>
    [
        .. (Stage.RandomEpisodes.Count > 0 ? Stage.RandomEpisodes : RecentEpisodes())
            .Where(entry => locks.IsUnlocked(entry.PickLock) && entry.EpisodeConfig.id != State.episodeConfigId),
    ];

    /// <summary>Without the episode that was won last, if that leaves two: one for the draw, and one for a redraw.</summary>
    IEnumerable<RandomEpisode> RecentEpisodes()
    {
        var recent = definitions.Campaign().levelsOrderConfigs.Where(episode => passes.Passed(episode.id))
            .TakeLast(config.RecentEpisodeCount).ToArray();
        return recent.Where(episode => recent.Length < 3 || episode.id != lastWonEpisodeId)
            .Select(episode => new RandomEpisode { EpisodeConfig = episode });
    }

    void Switch(int index, bool on)
    {
        State.propertyDataList[index] = State.propertyDataList[index] with { isActive = on };
        Changed(raiseEvent: true);
    }

    void ClearChallenge()
    {
        State.propertyDataList.Clear();
        State.episodeConfigId = "";
        State.rerollCount = 0;
        State.SetChanged();
        foreach (var property in definitions.GetAllOf<ChallengeProperty>()) rolls.RemoveAllRewards(property);
    }

    void Changed(bool raiseEvent)
    {
        State.SetChanged();
        if (raiseEvent) events.Publish(new ChallengeChangedEvent());
    }
}
