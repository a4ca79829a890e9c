/*
 * Plays the roof garden's pages, and the festival's pumpkin bed, by tapping buttons and moving the
 * clock. GardenerMoment opens the garden's door in Prepare. OpenGarden then starts the event and
 * enters it, on a given tab if there is one, and FillBasket supplies vegetables to trade or sell.
 * Later stands in for hours of growing. Several moments end by comparing a module's state with
 * what the taps should have done, and throw if it differs.
 */
namespace Moments;

/// <summary>At the dock on the roof garden's first day.</summary>
public abstract class GardenerMoment : HubMoment
{
    public const int Schedule = 1;

    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("RoofGarden");
    }

    /// <summary>
    /// The event is started first, then whatever pops up is closed, and only then is the hub's farm
    /// button tapped. Without a tab the garden stays on the page it opens with.
    /// </summary>
    protected static void OpenGarden(Tester tester, string? tab = null)
    {
        tester.Wait();
        tester.Do(() => tester.Get<TemporaryEventsModule>().StartNextEvent(Schedule));
        tester.Wait(1);
        tester.CloseAllPopUps();
        tester.Tap(tester.Find<ResourcesHudFarmButton>());
        if (tab != null) tester.Tap(tab);
    }

    /// <summary>
    /// Adds 6 of each vegetable that sells for 1 and 2 of each dearer one. It asks the farm for its
    /// vegetables, so call it after OpenGarden.
    /// </summary>
    protected static void FillBasket(Tester tester) => tester.Do(() =>
    {
        foreach (var (vegetable, _) in tester.Get<FarmModule>().GetVegetablesInfo())
            tester.Get<GameResourcesModule>().Add(vegetable.Resource, vegetable.SellCost == 1 ? 6 : 2);
    });
}

/// <summary>All plots are sown and picked; then some are ripe, some grow and one is empty.</summary>
public sealed class GardenMoment : GardenerMoment
{
    public override void Play(Tester tester)
    {
        OpenGarden(tester);
        tester.Tap("SOW ALL");
        tester.Later(TimeSpan.FromHours(4));
        tester.Tap("PICK ALL");
        var farm = tester.Get<FarmModule>();
        // Each of the six plots must have given one vegetable after four hours.
        if (farm.GetVegetablesInfo().Sum(one => one.Count) != 6)
            throw new InvalidOperationException("six plots did not give six vegetables");
        // Each number is the minutes that pass after that plot is sown, so the ages add up from
        // the end: plot 0 is 204 minutes old, plot 1 is 34, plot 2 is 22, plot 3 is 12 and plot 4
        // is just sown. The sixth plot is left empty.
        foreach (var (place, minutes) in new[] { 170, 12, 10, 12, 0 }.Index())
        {
            tester.Do(() => farm.TrySowPumpkin(place));
            tester.Later(TimeSpan.FromMinutes(minutes));
        }
    }
}

/// <summary>Twenty minutes before the garden closes: what is sown now ripens only after that.</summary>
public sealed class GardenAtItsEndMoment : GardenerMoment
{
    public override void Play(Tester tester)
    {
        OpenGarden(tester);
        var farm = tester.Get<FarmModule>();
        // Moves the clock to 20 minutes before the end: with 3 days left, by 2 days, 23 hours and
        // 40 minutes.
        tester.Later(farm.TimeLeft - TimeSpan.FromMinutes(20));
        tester.Do(() => farm.TrySowPumpkin(0));
        tester.Wait();
    }
}

/// <summary>A neighbour's present and a trade are taken, and tomatoes are swapped for radishes.</summary>
public sealed class GardenNeighboursMoment : GardenerMoment
{
    public override void Play(Tester tester)
    {
        OpenGarden(tester, "Neighbours");
        // The basket is filled before the trade and the swap, which both take vegetables from it.
        FillBasket(tester);
        tester.Tap("FREE");
        tester.TakeRewards();
        tester.Tap("TRADE");
        tester.TakeRewards();
        tester.Tap("Give");
        tester.Snap("basket");
        tester.Tap("Tomatoes");
        tester.Tap("Get");
        tester.Tap("Radishes");
        tester.Tap("SWAP");
        // The swap is expected to take all the tomatoes, so even one left over counts as a
        // failure.
        if (tester.Get<GameResourcesModule>().Count("Tomato_Res") > 0) throw new InvalidOperationException("the tomatoes were not swapped");
    }
}

public sealed class GardenStallMoment : GardenerMoment
{
    public override void Play(Tester tester)
    {
        OpenGarden(tester, "Stall");
        FillBasket(tester);
        tester.Wait();
        tester.Tap(tester.Find<FarmShopItemView>().Find<UI.PriceButton>()!);
        tester.TakeRewards();
    }
}

/// <summary>The three free offers are taken, and the page slides on.</summary>
public sealed class GardenTrellisMoment : GardenerMoment
{
    public override void Play(Tester tester)
    {
        OpenGarden(tester, "Trellis");
        for (int i = 0; i < 3; i++)
        {
            // Searched for again on each pass, since the button just used is no longer the one to
            // take. It must be interactable and carry the free label, so locked or priced offers
            // are passed over.
            tester.Tap(tester.Find<Button>(button => button.Interactable && button.Find<Text>()?.Key == "offers_free"));
            tester.TakeRewards();
        }
        var chain = tester.Get<FarmOffersModule>();
        // Index 2 is the third offer, the last one the loop should have claimed.
        if (!chain.WasOfferClaimed(chain.Offers[2])) throw new InvalidOperationException("an offer that was taken was still on offer");
        tester.Snap("sliding");
        tester.Wait(2);
    }
}

/// <summary>The pumpkins are sown, and the first is picked four hours later.</summary>
public sealed class PumpkinBedMoment : LanternNightMoment
{
    public override void Play(Tester tester)
    {
        Arrive(tester);
        tester.WalkTo("PumpkinBed_Spot");
        tester.Wait();
        tester.Tap("SOW ALL");
        tester.Later(TimeSpan.FromHours(4));
        tester.Tap("PICK");
        tester.TakeRewards();
        // Only one pumpkin has been picked, so the count of 3 is what a single pumpkin gives.
        if (tester.Get<GameResourcesModule>().Count("Lantern_Res") != 3)
            throw new InvalidOperationException("the pumpkin held no lanterns");
    }
}
