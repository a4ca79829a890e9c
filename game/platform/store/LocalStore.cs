/*
 * Sells the game's products without taking money, and keeps a journal so that whatever is
 * confirmed gets delivered. Buy turns away what it cannot sell, then Sell shows a StoreSheet,
 * waits until it closes, writes a transaction into State.Pending and passes it to Deliver, which
 * moves it to State.Delivered. With DeliverLate it stays pending, and Tick or RestorePurchases
 * delivers it later. Start has to run first, because it fills the products that prices and
 * purchases are looked up in.
 */
using static Purchasing.StoreJournalState;

namespace Purchasing;

/// <summary>How the local store answers a confirmed purchase; `--store Fail` at the start, or from the cheats.</summary>
public enum StoreBehaviour { Deliver, Cancel, Fail, Hang, DeliverLate }

/// <summary>A store that takes no money and asks for no data. A purchase is written down before its goods are given.</summary>
public sealed partial class LocalStore(
    StoreJournalState state, Lazy<IStoreClient> client, SavesManager saves, ITimeProvider time, GlobalMessageBus bus, EventBroker events,
    StartOptions options, Log log) : MetaModuleBase<StoreJournalState>(state), IStoreManager, IStart
{
    const string Currency = "$", Amount = "{0:0.00}", Nbsp = "\u00a0";

    /// <summary>By a language's CurrencyPositivePattern: $0.99 in English, 0,99 $ in German, $ 0,99 in Austria.</summary>
    static readonly string[] priceFormats = [Currency + Amount, Amount + Currency, Currency + Nbsp + Amount, Amount + Nbsp + Currency];

    readonly Dictionary<string, Product> products = [];

    /// <summary>
    /// Case does not matter, so "fail" gives Fail. Text that cannot be parsed leaves the default,
    /// Deliver.
    /// </summary>
    public StoreBehaviour Behaviour { get; set; } = Enum.TryParse(options.Get("store", ""), true, out StoreBehaviour told) ? told : default;
    public bool IsInitialized { get; private set; }
    public bool InProcess { get; private set; }
    public float ToUSDLocalPriceModifier => 1;

    void IStart.Start()
    {
        foreach (var product in client.Value.Products)
        {
            // Records compare by value, so a product listed twice on equal terms passes silently.
            // On different terms the first one stays on sale.
            if (!products.TryAdd(product.InAppId, product) && products[product.InAppId] != product)
                log.Error($"The product {product.InAppId} is on sale twice, on different terms");
        }
        // Set before the message goes out, so that a listener already finds the store ready.
        IsInitialized = true;
        bus.PushMessage<StoreInitializedMessage>();
    }

    public string GetCurrencySymbol() => Currency;
    public decimal GetPrice(string inAppId) => products.GetValueOrDefault(inAppId)?.Price ?? 0;
    public string GetLocalizedPrice(string inAppId) => products.TryGetValue(inAppId, out var product) ? Write(product.Price) : "";
    /// <summary>
    /// .NET numbers these patterns 0 to 3, and the number is the index here, so priceFormats has to
    /// keep its order.
    /// </summary>
    public string Write(decimal price) =>
        IntToStringCache.GetFormatted(priceFormats[FormatExtensions.Culture.NumberFormat.CurrencyPositivePattern], price);

    public SubscriptionInfo GetSubscriptionInfo(string inAppId)
    {
        // Looks at delivered purchases only: a subscription that is paid but still pending does
        // not count as subscribed yet.
        if (!State.Delivered.TryGetValue(inAppId, out var last))
        {
            decimal? introductory = products.GetValueOrDefault(inAppId)?.IntroductoryPrice;
            return new(false, false, false, default, introductory, introductory is { } price ? Write(price) : "");
        }
        // At ExpireDate itself it is already over. After that IsFreeTrial is false too, even if
        // the last purchase was a trial.
        bool isActive = time.GetTime() < last.ExpireDate;
        return new(isActive, !isActive, isActive && last.IsFreeTrial, last.ExpireDate, null, "");
    }

    public async Task<bool> Buy(Order order, UiWindowsManager windows)
    {
        // Refuses a second payment for an item that is still owed. The same product for another
        // ItemId may be bought.
        if (InProcess || OnTheirWay.Any(earlier => earlier.ItemId == order.ItemId)) return false;
        if (!products.TryGetValue(order.InAppId, out var product))
        {
            log.Error($"The store does not sell {order.InAppId}");
            return false;
        }
        // Set before the first await, so a second Buy is refused and Tick holds back late goods
        // while the sheet is open.
        InProcess = true;
        try { return await Sell(order, product, windows); }
        finally { InProcess = false; }
    }

    async Task<bool> Sell(Order order, Product product, UiWindowsManager windows)
    {
        string price = Write(Draft(order, product).Paid);
        var sheet = windows.Show<StoreSheet>(w => w.SetParameters(order.Icon, price, hangs: Behaviour == StoreBehaviour.Hang));
        await sheet.DisplayTask;
        if (!sheet.Confirmed || Behaviour == StoreBehaviour.Cancel) return false;
        if (Behaviour == StoreBehaviour.Fail)
        {
            windows.ShowHint("store_failed");
            return false;
        }
        // Drafted anew, because the player may have left the sheet open for long: the date and the
        // expiry run from the confirmation.
        var transaction = Draft(order, product);
        // Must come before Deliver, which ignores a transaction that is not in Pending. If the
        // game ends in between, Tick finds it there after a restart.
        WriteDown(transaction);
        if (Behaviour != StoreBehaviour.DeliverLate) return Deliver(transaction);
        windows.ShowHint("store_late");
        return false;
    }

    /// <summary>A first subscription begins with its free days or its lower price. Nothing renews by itself.</summary>
    Transaction Draft(Order order, Product product)
    {
        var now = time.GetTime();
        bool isNew = product.Type == ProductType.Subscription && !State.Delivered.ContainsKey(product.InAppId);
        if (isNew && product.FreeTrial > TimeSpan.Zero) return new(Guid.NewGuid(), order, 0, now, now + product.FreeTrial, true);
        // With a price of 9.99 and an introductory price of 4.99, the first purchase costs 4.99
        // and, once that is delivered, the next costs 9.99.
        decimal price = isNew ? product.IntroductoryPrice ?? product.Price : product.Price;
        return new(Guid.NewGuid(), order, price, now, now + product.Period, false);
    }
}
