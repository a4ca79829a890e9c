namespace Battle;

/// <summary>`NewLevel`: how often the card has been taken now.</summary>
public readonly record struct QuickBuffChosenEvent(QuickBuff Buff, int NewLevel);

/// <summary>The cards of a run: which may be offered, and how often each was taken.</summary>
public sealed class QuickBuffsController(LocksResolver locks, Current<Random> random, EventBroker events, Log log)
{
    const int OfferCount = 3;

    readonly OrderedDictionary<QuickBuff, int> taken = [];

    /// <summary>Choices made in this run; taking all three counts once.</summary>
    public int TotalLvlUps { get; private set; }

    public int GetLevel(QuickBuff buff) => taken.GetValueOrDefault(buff);
    public bool IsMaxLvl(QuickBuff buff) => GetLevel(buff) == buff.maxCountPerSession;
    public bool CanOffer(QuickBuff buff) => !IsMaxLvl(buff) && locks.IsUnlocked(buff.locks);

    /// <summary>Gives a card its place in the list of those taken.</summary>
    public void EnsureExist(QuickBuff buff) => taken.TryAdd(buff, 0);

    /// <summary>The cards that were taken, in the order in which they could first be drawn. Cards without a limit are left out.</summary>
    public List<(QuickBuff Buff, int Level)> GetActiveQuickBuffs() =>
        [.. taken.Where(t => t.Key.maxCountPerSession > 0 && t.Value > 0).Select(t => (t.Key, t.Value))];

    /// <summary>Drawn by weight. With fewer than three to draw from the last one is repeated; with none the list is empty.</summary>
    public List<(QuickBuff Buff, int Level)> TakeThreeRandom(IReadOnlyList<QuickBuff> buffs)
    {
        var available = buffs.Where(CanOffer).ToList();
        available.ForEach(EnsureExist);
        var offers = new List<(QuickBuff, int)>(OfferCount);
        while (available.Count > 0 && offers.Count < OfferCount)
        {
            var drawn = available.RandomElementByWeight(random.Value)!;
            if (available.Count > 1) available.Remove(drawn);
            offers.Add((drawn, GetLevel(drawn)));
        }
        return offers;
    }

    public void Choose(QuickBuff buff, Player player, BoosterEffectsApplier applier)
    {
        if (IsMaxLvl(buff))
        {
            log.Error($"Can not add {buff.Id}, cause max lvl");
            return;
        }
        TotalLvlUps++;
        Take(buff, player, applier);
    }

    /// <summary>A card that is offered twice is taken only as often as it can be.</summary>
    public void ChooseAll(QuickBuff buff1, QuickBuff buff2, QuickBuff buff3, Player player, BoosterEffectsApplier applier)
    {
        TotalLvlUps++;
        foreach (var buff in (ReadOnlySpan<QuickBuff>)[buff1, buff2, buff3])
            if (!IsMaxLvl(buff)) Take(buff, player, applier);
    }

    void Take(QuickBuff buff, Player player, BoosterEffectsApplier applier)
    {
        int level = taken[buff] = GetLevel(buff) + 1;
        applier.Process(buff.target, player.WorldPosition, player, buff.targetVariable, [buff.booster]);
        applier.Process(buff.target, player.WorldPosition, player, buff.targetVariable, buff.additionalBoosters);
        events.Publish(new QuickBuffChosenEvent(buff, level));
    }
}
