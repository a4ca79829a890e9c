namespace Modes;

/// <summary>The arena, as a battle whose pay lies on the floor, or as a sweep, which pays members of the club without a battle.</summary>
public sealed class ArenaRushMode(
    ArenaRushModule arena, ArenaRushConfig config, BattleEntry battles,
    RewardsApplier applier, MightModule might, LevelPassStatisticModule wins,
    GlobalMessageBus bus) : BattleMode(EpisodeType.ArenaRush, RewardSource.ArenaRushCore)
{
    public override bool ShowsTrackInSetScenario => false;

    /// <summary>What the chosen difficulty is worth.</summary>
    public ResourceRewardData Gold => new(config.GoldResource, (int)(config.BaseGoldReward * GetRewardModifier(config.GoldResource.Id)));

    public override string Label(BattleRunData run, Level level) => SetLabel(run, level);
    public override Task Reopen(UiWindowsManager windows) => windows.Show<ArenaRushWindow>().DisplayTask;

    public bool TryStart()
    {
        var entry = new RunEntry(Type, config.EpisodeConfig) { starsCount = arena.GetDifficulty() - 1, mightType = config.MightType };
        return battles.TryStart(new(arena.Leveling is { } leveling ? entry.At(leveling) : entry)
        {
            Fee = new(() => arena.CanSpendTries, arena.TrySpendTry, arena.RefundTry),
            CountsStart = false,
            OnBegun = () => might.IterateLaggingMight(LaggingMightIterateState.AtStartOfMission),
        });
    }

    /// <summary>The quick farm itself scales coins by the player's progress, so this leaves that factor out.</summary>
    public float GetSweepModifier(string resourceId) =>
        GetRewardModifier(resourceId) / (resourceId == config.GoldResource.Id
            ? applier.GetRewardMultiplier(config.GoldResource, RewardSource.QuickFarm) : 1);

    /// <summary>By how much the chosen difficulty and the player's progress raise a resource.</summary>
    float GetRewardModifier(string resourceId)
    {
        float scale = arena.Leveling?.rewardScales?.FirstOrDefault(entry => entry.GameResourceBase.Id == resourceId)?.Multiplier ?? 1;
        return resourceId == config.GoldResource.Id
            ? scale * applier.GetRewardMultiplier(config.GoldResource, RewardSource.ArenaRushCore) : scale;
    }

    /// <summary>Takes the ticket of a sweep, which counts as a win.</summary>
    public bool TryEnterSweep()
    {
        if (!arena.TrySpendTry()) return false;
        string level = config.EpisodeConfig.levels[0].GetSaveName();
        wins.OnLevelWin(level, starsCount: 0, silence: false, EpisodeType.None);
        bus.PushMessage(new SwipeEpisodeEvent(arena.GetDifficulty(), level, Type));
        return true;
    }
}
