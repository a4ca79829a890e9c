using Engine.Files;
using Meta.TrainEnter;
using Modes;
using Moments;
using UI.TrainEnter;

namespace Tests.Game.Modes;

public class TrainTests : RushTest
{
    TrainEnterModule Train => Game.Get<TrainEnterModule>();

    [Fact]
    public void A_carriage_opens_the_next_only_when_won_and_pays_once()
    {
        Assert.True(Train.NeedShowPoi());
        Assert.False(Game.Get<TrainMode>().TryStart(2));
        Enter(() => Game.Get<TrainMode>().TryStart(1));
        Tester.Fall();
        Tester.GoHome();
        Assert.True(Windows.IsActive<TrainEnterWindow>());
        Assert.False(Train.TryClaimRewards(1));

        Enter(() => Game.Get<TrainMode>().TryStart(1));
        Tester.WinRun();
        Game.Get<SafeFolder>().Flush();
        using (var killed = Game.AfterKill()) Assert.Equal(2, killed.Get<TrainEnterModule>().GetNumberOfLastOpenedLevel());
        Tester.GoHome();
        int coins = Have(Coins);
        Tester.Tap("CLAIM");
        Assert.False(Train.TryClaimRewards(1));
        Assert.Equal((coins + 2400, false), (Have(Coins), Train.NeedShowPoi()));
    }
}
