/*
 * Locks that depend on the installation: its A/B group, or its first start together with the
 * game's version. ByLoadDateAndAppVersionLock does its own comparing in Correct, because
 * ConfigsOverrideData calls that directly, without an evaluator. Its evaluator calls the same
 * method, but may pass another version in development builds.
 */
namespace Data.Locks;

/// <summary>Open for the machines of one A/B group.</summary>
public sealed class ByStaticAbGroup : Lock
{
    public StaticAbGroup.Group group { get; init; }
}

sealed class ByStaticAbGroupEvaluator(StaticAbGroup abGroup) : LockEvaluator<ByStaticAbGroup>
{
    protected override bool IsOpen(ByStaticAbGroup condition) => abGroup.UserGroup == condition.group;
}

public sealed record DateTimeComparisonSettings(ComparisonSign ComparisonSignForDateTime, UDateTime DateTime);

public sealed class VersionComparisonSettings
{
    public ComparisonSign ComparisonSignForVersion { get; init; }
    public required string Version { get; init; }
    public int VersionDigitBlocksCountToCompare { get; init; } = 3;

    /// <summary>
    /// The sequence comparison gives a number below, at or above zero, which the sign then compares
    /// with 0. Blocks compare as numbers: 1.10 is more than 1.9.
    /// </summary>
    public bool Holds(Version game) =>
        ComparisonSignForVersion.Compare(Blocks(game.ToString()).AsSpan().SequenceCompareTo(Blocks(Version)), 0);

    int[] Blocks(string version) =>
        [.. version.Split('.').Select(int.Parse)
            .Concat(Enumerable.Repeat(0, VersionDigitBlocksCountToCompare)).Take(VersionDigitBlocksCountToCompare)];
}

/// <summary>Open if the time of the first start and the game's version fit. What is not given is not compared.</summary>
public sealed class ByLoadDateAndAppVersionLock : Lock
{
    public DateTimeComparisonSettings? DateTimeComparisonSettings { get; init; }
    public VersionComparisonSettings? VersionComparisonSettings { get; init; }

    public bool Correct(DateTime firstStart, Version game) =>
        (DateTimeComparisonSettings is not { } date || date.ComparisonSignForDateTime.Compare(firstStart, date.DateTime.AsUTCDateTime))
        && (VersionComparisonSettings?.Holds(game) ?? true);

    protected override void Check(Action<string> fault)
    {
        // Finds the first block that Blocks could not parse, since int.Parse would throw there. An
        // empty block, as in "1..2", is caught too.
        if (VersionComparisonSettings?.Version is { } version
            && version.Split('.').FirstOrDefault(block => !int.TryParse(block, out _)) is { } bad)
            fault($"Version block {bad} in app version {version} can not correctly parse!");
    }
}

sealed class ByLoadDateAndAppVersionLockEvaluator(ITimeProvider time, BuildMode build, CheatsVariables cheats)
    : LockEvaluator<ByLoadDateAndAppVersionLock>
{
    /// <summary>
    /// The pretended version reaches only this evaluator; ConfigsOverrideData passes the real one.
    /// Text that is no version falls back to the real one.
    /// </summary>
    Version GameVersion => build.IsDevelopment && Version.TryParse(cheats.AppVersionInEditor.Value, out var pretended)
        ? pretended : AppRoot.GameVersion;

    protected override bool IsOpen(ByLoadDateAndAppVersionLock condition) => condition.Correct(time.GetFirstStartGameTime(), GameVersion);
}
