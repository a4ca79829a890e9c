namespace Meta.Farm;

/// <summary>A place, its trader or his trades have changed, or what is chosen for the exchange.</summary>
public readonly record struct OnTradersUpdated;

// The traders' places: who comes, and when he goes.
partial class FarmModule : INotificationSource, IPushNotificationTrigger
{
    public event Action? OnRescheduleNotifications;

    /// <summary>The garden ends before a trader could finish a visit, and a place that is bought now would be lost with it.</summary>
    public bool IsTooLateForPlace => TimeLeft < FarmConfig?.FirstTrader.Duration;

    public bool CanClaimTraderPlace =>
        IsOpen && !IsTooLateForPlace && State.places.Count < FarmConfig?.MaxPlaceCount && Services.Resources.Has(FarmConfig.PlacePrice);

    public bool HasPlace(int placeIndex) => placeIndex >= 0 && placeIndex < State.places.Count;

    public bool TryClaimTraderPlace()
    {
        using var step = Services.Saves.InOneStep();
        if (!CanClaimTraderPlace || !Services.Resources.TrySpend(FarmConfig!.PlacePrice, Source.ToString())) return false;
        State.places.Add(new());
        TradersChanged();
        return true;
    }

    /// <summary>
    /// The trader who is there, or was there last. Null if this farm does not know him, so that a new one takes his place.
    /// </summary>
    public Trader? TraderAt(int placeIndex)
    {
        if (FarmConfig == null || !HasPlace(placeIndex) || !State.places[placeIndex].startDate.IsSet) return null;
        string id = State.places[placeIndex].traderId;
        return id == FarmConfig.FirstTrader.Id ? FarmConfig.FirstTrader : Find(FarmConfig.TradersPool, id);
    }

    /// <summary>True while a visit runs.</summary>
    public bool TryGetTraderTimeLeft(int placeIndex, out TimeSpan timeLeft)
    {
        timeLeft = TraderAt(placeIndex) is { } trader
            ? trader.Duration - State.places[placeIndex].startDate.Since(Services.Clock) : TimeSpan.Zero;
        return timeLeft > TimeSpan.Zero;
    }

    /// <summary>True while the place rests.</summary>
    public bool TryGetTraderCooldownTimeLeft(int placeIndex, out TimeSpan timeLeft)
    {
        bool isOver = !TryGetTraderTimeLeft(placeIndex, out var visit) && TraderAt(placeIndex) != null;
        timeLeft = isOver ? visit + FarmConfig!.TraderCooldown : TimeSpan.Zero;
        return timeLeft > TimeSpan.Zero;
    }

    public List<DateTime> GetNewTradersComeDates()
    {
        List<DateTime> dates = [];
        foreach (var (index, place) in State.places.Index())
            if (TraderAt(index) is { } trader) dates.Add(place.startDate.Time + trader.Duration + FarmConfig!.TraderCooldown);
        return dates;
    }

    /// <summary>Plans no reminder of a trader who would come after the farm has shut.</summary>
    public void Schedule(INotificationPlan plan)
    {
        if (schedules.NextStartOf<FarmTemporaryEventConfig>() is { } next) plan.At(plan.Config.farmNextStartText, next);
        foreach (var date in GetNewTradersComeDates().Where(date => date < Now + TimeLeft)) plan.At(plan.Config.newFarmTraderText, date);
    }

    void UpdateTraders()
    {
        for (int i = 0; i < State.places.Count; i++)
        {
            bool isVisiting = TryGetTraderTimeLeft(i, out _);
            if (!isVisiting && !TryGetTraderCooldownTimeLeft(i, out _)) Arrive(i);
            else if (isVisiting && WasAllTradesBought(i)) LeaveEarly(i);
        }
    }

    void Arrive(int placeIndex)
    {
        var last = State.places[placeIndex];
        if (TraderAt(placeIndex) is { } gone) Services.Rolls.RemoveAllRewards(gone);
        foreach (var trade in GetTrades(placeIndex)) Services.Rolls.RemoveAllRewards(trade);

        List<Trader> elsewhere = [.. Enumerable.Range(0, State.places.Count).Where(i => i != placeIndex).Select(TraderAt).OfType<Trader>()];
        var drawn = placeIndex == 0 && !last.startDate.IsSet ? null : FarmConfig!.TradersPool.RandomElementByWeight(Random, elsewhere);
        var trader = drawn ?? FarmConfig!.FirstTrader;
        var second = trader.SecondTradesPool.RandomElementByWeight(Random)!;
        var third = trader.ThirdTradesPool.RandomElementByWeight(Random, [second])!;
        State.places[placeIndex] = new() { startDate = Now, traderId = trader.Id, tradeIds = { [second.Id] = false, [third.Id] = false } };
        VisitsChanged();
    }

    void LeaveEarly(int placeIndex)
    {
        State.places[placeIndex].startDate = Now - TraderAt(placeIndex)!.Duration;
        VisitsChanged();
    }

    void VisitsChanged()
    {
        TradersChanged();
        OnRescheduleNotifications?.Invoke();
    }

    void TradersChanged()
    {
        State.SetChanged();
        Services.Account.Publish(new OnTradersUpdated());
    }
}
