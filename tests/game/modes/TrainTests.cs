/*
 * Checks the train, whose carriages are won in order and pay a prize once each. The tests go
 * through real battles where loss, win and saving matter, and use MarkPassedLevel or OnCarriageWon
 * to get through many carriages quickly. After the last carriage the round begins again without
 * prizes.
 */
using Moments;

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
        // The game is killed after the win but before the way home, so the opened carriage must be
        // stored by the win itself.
        Game.Get<SafeFolder>().Flush();
        using (var killed = Game.AfterKill()) Assert.Equal(2, killed.Get<TrainEnterModule>().GetNumberOfLastOpenedLevel());
        Tester.GoHome();
        // Read before the tap, which pays the prize; the direct claim after it must find nothing
        // left.
        int coins = Count(Coins);
        Tester.Tap("CLAIM");
        Assert.False(Train.TryClaimRewards(1));
        Train.MarkPassedLevel(99);          // of a train that was longer then
        Assert.Equal((coins + 2400, false), (Count(Coins), Train.NeedShowPoi()));
    }

    [Fact]
    public void Stages_without_a_chest_are_marked_by_their_numbers()
    {
        Enter(() => Game.Get<TrainMode>().TryStart(1));
        Assert.Equal("1", Tester.Find<LevelRewardProgressElement>().FindAll<Text>().Single(text => text.ActiveInTree).Value);
    }

    [Fact]
    public void A_finished_train_goes_round_again_without_prizes_and_counts_towards_the_achievements()
    {
        int[] numbers = [.. Train.GetCarriagesNumbers().Order()];
        foreach (int number in numbers) Train.MarkPassedLevel(number);
        Assert.DoesNotContain(numbers, Train.CanStart);
        Tester.Do(() => Array.ForEach(numbers, number => Train.TryClaimRewards(number)));
        Tester.CloseAllPopUps();
        Assert.Null(Game.Get<IReadOnlyList<DailyTrialElement>>().Single(line => line.TitleKey == "train_title").Reward);
        while (Train.PassedCount < 49) Train.OnCarriageWon(numbers.Single(Train.CanStart));
        // 49 wins are four rounds of ten and nine more, so carriage 10 is the only one open.
        // Winning it is the fiftieth win and leads back to carriage 1.
        Assert.Equal(10, numbers.Single(Train.CanStart));

        Enter(() => Game.Get<TrainMode>().TryStart(10));
        Tester.WinRun();

        Assert.True(Game.Get<LocalAchievements>().IsUnlocked("Achievement_NonstopII"));
        Assert.Equal((1, false), (numbers.Single(Train.CanStart), Train.TryClaimRewards(10)));
    }
}
