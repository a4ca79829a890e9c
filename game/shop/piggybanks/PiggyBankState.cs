namespace Meta.PiggyBanks;

public sealed class PiggyBankState : StateBase
{
    public Dictionary<int, PiggyBankData> piggyBanks { get; set; } = [];
    public int lastOpenedPiggyBankId { get; set; } = -1;

    /// <summary>What the open bank holds.</summary>
    [Within(0)] public int resCount { get; set; }

    /// <summary>Stages that were played and are not yet counted into it.</summary>
    [Within(0, 10_000)] public float progressPerBattle { get; set; }

    /// <summary>The open bank's window has been shown, or must not open by itself any more.</summary>
    public bool wasShown { get; set; }
}

public sealed class PiggyBankData
{
    public bool wasBought { get; set; }

    /// <summary>When it was opened or, if it has been bought, when that was. Cleared at the end of the day.</summary>
    public TimeMark startDate { get; set; }

    /// <summary>0: not fixed yet.</summary>
    [Within(0)] public int finishedCountAtStartOfDay { get; set; }
}
