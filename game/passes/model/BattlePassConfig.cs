namespace Data.BattlePass;

/// <summary>The lanes of a pass.</summary>
public enum BattlePassType { Free = 0, BattlePass = 1, SuperBattlePass = 2 }

public enum BattlePassPlaceType { Level = 0, Quest = 1, Halloween = 2, Christmas = 3, ExtraItemChallenge = 4 }

/// <summary>One level of a pass, with what each lane gives there.</summary>
public class BattlePassStep
{
    public static readonly BattlePassType[] Lanes = Enum.GetValues<BattlePassType>();

    public required int level { get; init; }
    public required IReadOnlyList<RewardSetting> free { get; init; }
    public required IReadOnlyList<RewardSetting> battlePass { get; init; }
    public required IReadOnlyList<RewardSetting> superBattlePass { get; init; }

    public RewardSetting GetRewardToDisplay(BattlePassType type) => GetRewards(type)[0];

    public IReadOnlyList<RewardSetting> GetRewards(BattlePassType type) => type switch
    {
        BattlePassType.Free => free,
        BattlePassType.BattlePass => battlePass,
        BattlePassType.SuperBattlePass => superBattlePass,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}

/// <summary>A level that is opened by points.</summary>
public class PointsBattlePassStep : BattlePassStep
{
    /// <summary>All the points up to here, not those of this level alone.</summary>
    public required int pointsToUnlock { get; init; }
}

/// <summary>The levels of a pass, or of one of its seasons.</summary>
public abstract class BattlePassConfig : Definition, IWithRewards
{
    public abstract IReadOnlyList<BattlePassStep> Steps { get; }

    public string SOId => Id;

    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
        field ??= [.. Steps.SelectMany(step => BattlePassStep.Lanes.Select(step.GetRewards))];

    protected override void Check(Action<string> fault)
    {
        if (Steps.Count == 0) fault("the pass has no levels");
        int before = 0;
        foreach (var step in Steps)
        {
            foreach (var lane in BattlePassStep.Lanes.Where(lane => step.GetRewards(lane).Count == 0))
                fault($"level {step.level} has no rewards in the lane {lane}");
            if (step is not PointsBattlePassStep { pointsToUnlock: var points }) continue;
            if (points <= before) fault($"level {step.level} must ask for more than {before} points");
            before = points;
        }
    }

    /// <summary>Levels may be missing where the account's levels open them, because those can be too many for a pass.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault) =>
        Steps.Select(step => step.level).CheckLevels(fault, withGaps: Steps[0] is not PointsBattlePassStep);
}

public abstract class BattlePassConfig<TStep> : BattlePassConfig where TStep : BattlePassStep
{
    public required IReadOnlyList<TStep> steps { get; init; }

    public override IReadOnlyList<BattlePassStep> Steps => steps;
}
