using IronwakeServerShared.Services;
using RewardData = IronwakeServerShared.Services.RewardData;

namespace Meta.GlobalLeaderboards;

/// <summary>One part of a place's prize. With a `Picture` it is a surprise, and the count says how many draws there are.</summary>
public sealed record PlaceRewardView(ResourceRewardData Reward, string? Picture);

/// <summary>A prize that the player has been given.</summary>
public sealed record LeaderboardPrize(string Type, int Place, List<ResourceRewardData> Rewards);

/// <summary>What the places of a board win, in the game's own terms.</summary>
public sealed partial class LeaderboardPrizes(
    GlobalLeaderboardsState state, GlobalLeaderboardsModule boards,
    GlobalLeaderboardsConfig config, ServerManager server, ServerLink link, RewardsApplier applier,
    DefinitionsProvider definitions, SavesManager saves, Log log)
{
    public const RewardSource Source = RewardSource.GlobalLeaderboards;

    /// <summary>
    /// Items one by one, then one sum for each other resource, scaled. What the game does not know is logged and left out.
    /// </summary>
    public List<ResourceRewardData> GetRewards(IEnumerable<RewardData?>? rewards) => GetRewards(AsLines(rewards));

    /// <summary>All that these draws may give.</summary>
    public List<ResourceRewardData> GetRewards(IEnumerable<RewardSettings>? draws) =>
        GetRewards(draws?.SelectMany(one => one.RewardSets ?? []).SelectMany(set => set.Rewards ?? []));

    public PlaceChestViewData? GetChestViewData(string type, int place) => config.GetPlaceChestViewData(TierOf(type, place)?.Icon);

    /// <summary>Each draw is shown by the first thing that it may give.</summary>
    public List<PlaceRewardView> GetPlaceRewardViews(string type, int place) =>
        [.. (TierOf(type, place)?.RewardSettings ?? []).Select(ViewOf).OfType<PlaceRewardView>()];

    List<ResourceRewardData> GetRewards(List<ItemData> lines) => applier.PickScaledRewards(lines.AsRewards(definitions, log), Source);

    PlaceRewardData? TierOf(string type, int place) =>
        boards.TryGetActualLeaderBoardsConfigShared(type, out var board) ? board.Rewards?.GetRewardForPlace(place) : null;

    PlaceRewardView? ViewOf(RewardSettings? draws)
    {
        if (draws?.RewardSets is not [{ Rewards: [{ } first, ..] }, ..]) return null;
        if (AsLine(first, draws.Count).AsReward(definitions) is not { } reward) return null;
        string? picture = draws.Sprite is { Length: > 0 } name && IronwakeGame.Art.Picture(name) != null ? name : null;
        bool counts = picture == null && reward.resource is not IUnStackableItem;
        return new(counts ? applier.PickScaledReward(reward * first.Count, Source) : reward, picture);
    }

    static List<ItemData> AsLines(IEnumerable<RewardData?>? rewards) =>
        [.. (rewards ?? []).Select(reward => AsLine(reward, reward?.Count ?? 0))];

    static ItemData AsLine(RewardData? reward, int count)
    {
        bool isGrade = Enum.TryParse(reward?.ExtraData?.GetValueOrDefault(RewardData.GradeKey) as string, out Grade grade)
            && Enum.IsDefined(grade);
        return new() { id = reward?.Id, count = count, grade = (isGrade ? grade : Grade.Common).ToString() };
    }
}
