/*
 * Settings of the carousel: a board without a price that adds free spins and a period's length,
 * and a config that chooses the first and later boards and the wait between advertisement rolls.
 */
namespace Data.Roulettes;

public sealed class MetaPaidRoulette : PaidRoulette
{
    /// <summary>In each period.</summary>
    public int FreeSpinCount { get; init; } = 1;
    public int PeriodInDays { get; init; } = 7;

    protected override bool NeedsPrice => false;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        // MetaRouletteModule resets the board once a period has no time left, so a length of 0
        // days would reset it on every tick.
        if (PeriodInDays < 1) fault($"a period cannot last {PeriodInDays} days");
    }
}

public sealed class GlobalMetaRouletteConfig : Definition, IDefinitionSingle
{
    /// <summary>For the very first period only.</summary>
    public required MetaPaidRoulette firstRoulette { get; init; }
    public required MetaPaidRoulette defaultRoulette { get; init; }
    public required SerializedTime delayBetweenAds { get; init; }
}
