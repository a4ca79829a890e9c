/*
 * Gives the shop tests a running game and short helpers for resources, prices and purchases. The
 * constructor moves six days on from the moment set up by Arrival, then clears pop-ups and mail,
 * so that tests see only what they cause themselves. NextDay moves the clock of the same game,
 * while Restart puts a new one into Game.
 */
using Moments;

namespace Tests.Game.Shop;

/// <summary>
/// A player to whom all is open, in his first week and early on a Tuesday: no day or week ends unless a test lets it.
/// </summary>
public abstract class Customer : IDisposable
{
    protected const string Coins = "Coins_Res", Crystals = "Crystals_Res",
        Tokens = "Token_Res", Sandwiches = "Sandwich_Res", Earplugs = "SkipTicket_Res";

    protected Customer()
    {
        NextDay(6);
        Tester.CloseAllPopUps();
        Game.Get<LocalMailState>().localMails.Clear();
    }

    protected TestGame Game { get; private set; } = new(new Arrival());
    protected Tester Tester => Game.Tester;
    protected ShopModule ShopModule => Game.Get<ShopModule>();
    protected UiWindowsManager Windows => Game.Get<UiWindowsManager>();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected T Def<T>(string id) where T : class => Tester.Def<T>(id);
    protected int Count(string id) => Game.Get<GameResourcesModule>().Count(id);
    protected PriceData.PriceElement Price(string id, uint count) => new(Def<GameResourceBase>(id), count);
    protected ResourceRewardData Reward(string id, int count) => new(Def<GameResourceBase>(id), count);
    protected RewardSetting Setting(string id, int count) => new(1, [new RewardsSet { list = [Reward(id, count)] }]);

    protected void SetCount(string id, int count)
    {
        var resources = Game.Get<GameResourcesModule>();
        // Empties the balance first and then adds, skipping the spending at zero. Both steps go
        // through the module, so whatever follows a resource, such as a bank that fills with
        // coins, notices them.
        if (Count(id) > 0) resources.TrySpend(id, Count(id));
        resources.Add(id, count);
    }

    protected bool Buy(IShopData item) => Buy(new Purchase(item));

    protected bool Buy(Purchase purchase)
    {
        bool bought = false;
        Tester.Do(() => bought = ShopModule.Process(purchase));
        return bought;
    }

    protected void NextDay(double days = 1) => Game.Later(TimeSpan.FromDays(days));

    /// <summary>The clock goes on where it was.</summary>
    protected void Restart()
    {
        var now = Game.Get<ITimeProvider>().GetTime();
        Game = Game.Restart(new Arrival(now), at: now);
    }

    sealed class Arrival(DateTime? now = null) : CustomerMoment
    {
        public override DateTime StartDate => OrdinaryDay.Date.AddHours(1);

        public override void Prepare(Scope account)
        {
            // Without a time this is a new player, set up by the base class. With one it is a
            // restart: the saved account is kept, and its clock is set before the town opens.
            if (now == null)
            {
                base.Prepare(account);
                return;
            }
            account.Get<ITimeProvider>().SyncTime(SystemTimer.GetTicks(), now.Value);
            OpenTown(account);
        }

        public override void Play(Tester tester) { }
    }
}
