namespace Levels;

/// <summary>What a start button asks of the BattleEntry.</summary>
public sealed record BattleRequest(RunEntry Entry)
{
    /// <summary>The scenes of the run, from the first to the last: those of its episode, unless the mode has drawn them.</summary>
    public IReadOnlyList<string> Scenes { get; init; } = [.. Entry.levelsOrderConfig?.levels.Select(level => level.sceneName) ?? []];

    /// <summary>None: it is free.</summary>
    public EntryFee? Fee { get; init; }

    public bool MayShowInterstitial { get; init; } = true;

    /// <summary>It counts among the starts of its episode.</summary>
    public bool CountsStart { get; init; } = true;

    /// <summary>It becomes the kind of battle that was started last.</summary>
    public bool SetsPrevEpisodeType { get; init; } = true;

    /// <summary>Called when the run begins, for what the mode must note. The dock has gone by then: it must not touch a window.</summary>
    public Action? OnBegun { get; init; }
}

/// <summary>How an entry is paid when the battle begins, and given back if the battle cannot begin.</summary>
public sealed record EntryFee(Func<bool> CanPay, Func<bool> TryPay, Action Refund);
