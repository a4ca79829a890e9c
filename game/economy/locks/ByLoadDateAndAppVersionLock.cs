/*
 * Decides whether a lock is open from the time of the first game start and the app version. Both
 * comparisons must hold; the date goes first, and when it fails the version is not looked at.
 * Versions are compared block by block, and a differing block that is no number logs an error and
 * keeps the lock closed.
 */
using Meta.Locks;

namespace Data.Locks;

/// <summary>Asks when the player began and which version he plays. What is left out is not asked.</summary>
public sealed class ByLoadDateAndAppVersionLock : Lock
{
    public DateTimeComparisonSettings? DateTimeComparisonSettings { get; init; }
    public VersionComparisonSettings? VersionComparisonSettings { get; init; }
}

public sealed class DateTimeComparisonSettings
{
    public required ComparisonSign ComparisonSignForDateTime { get; init; }
    public required DateTime DateTime { get; init; }
}

public sealed class VersionComparisonSettings
{
    public required ComparisonSign ComparisonSignForVersion { get; init; }
    public required string Version { get; init; }
    /// <summary>
    /// Later blocks are ignored: with 2, versions 1.4.0 and 1.4.9 count as equal.
    /// </summary>
    public int VersionDigitBlocksCountToCompare { get; init; } = 3;

    /// <summary>The first block that is written differently decides; missing ones are 0.</summary>
    public bool Fits(string appVersion, Log log)
    {
        var (ours, wanted) = (appVersion.Split('.'), Version.Split('.'));
        for (int i = 0; i < VersionDigitBlocksCountToCompare; i++)
        {
            var (a, b) = (ours.ElementAtOrDefault(i) ?? "0", wanted.ElementAtOrDefault(i) ?? "0");
            // Compares as numbers, not text: 1.10 against 1.9 differs at the second block, where
            // 10 is above 9.
            if (a != b) return Parse(a, appVersion) is { } left && Parse(b, Version) is { } right && ComparisonSignForVersion.Compare(left, right);
        }
        // No block differed, so two equal numbers give the sign's answer for equality.
        return ComparisonSignForVersion.Compare(0, 0);

        int? Parse(string block, string whole)
        {
            if (int.TryParse(block, out int number)) return number;
            log.Error($"Version block {block} in app version {whole} can not correctly parse!");
            return null;
        }
    }
}

sealed class ByLoadDateAndAppVersionLockEvaluator(ITimeProvider clock, Log log) : LockEvaluator<ByLoadDateAndAppVersionLock>
{
    /// <summary>
    /// Absent version settings make the last operand null, which passes because it is not false.
    /// </summary>
    protected override bool IsOpen(ByLoadDateAndAppVersionLock condition) =>
        (condition.DateTimeComparisonSettings is not { } date || date.ComparisonSignForDateTime.Compare(clock.GetFirstStartGameTime(), date.DateTime))
        && condition.VersionComparisonSettings?.Fits(AppRoot.GameVersion.ToString(3), log) != false;
}
