/*
 * Taps a resource counter of the hub to see what is offered to a player who is short of energy or
 * coins.
 */
namespace Moments;

public sealed class BuyEnergyMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Later(TimeSpan.FromMinutes(8));
        tester.Tap(tester.Find<GameResourceView>(counter => counter.TooltipDataList.ToString() == "Energy_Res"));
    }
}

/// <summary>A new player, who cannot pay for the coins that he is offered.</summary>
public sealed class ExchangeMoment : Moment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Tap(tester.Find<GameResourceView>(counter => counter.TooltipDataList.ToString() == "Coins_Res"));
        tester.Snap("offer");
        // Other price buttons may be on screen, so the search takes one that sits inside the
        // exchange window.
        tester.Tap(tester.Find<PriceButton>(button => button.FindUp<ResourceExchangeWindow>() != null));
    }
}
