using Moments;

namespace Tests.Game.Dock;

public class HabitTests
{
    /// <summary>
    /// `moments month` takes too long to be run for every change. This test notices when a way that it uses has been moved.
    /// </summary>
    [Fact]
    public void The_typical_player_finds_the_doors_within_doors()
    {
        using var game = new TestGame(new FullDockMoment());
        var doors = new DoorLog();
        var rounds = new Rounds(game.Tester, doors, playBattle: () => Assert.Fail("a battle began"));
        FullDockMoment.Arrive(game.Tester);
        rounds.Tidy();

        rounds.FollowHabits(Habits.BetweenBattles.Concat(Habits.OnLeaving).Where(habit => habit.Way.Further != null));
        Assert.All(["GlueBench", "Heroes", "Pockets"], door => Assert.False(doors.IsUntried(door), door));
    }
}
