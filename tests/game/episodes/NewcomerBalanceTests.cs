using Moments;

namespace Tests.Game.Episodes;

/// <summary>The one promise of the numbers that must never break; docs/balance.md has the others.</summary>
public class NewcomerBalanceTests
{
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void A_clumsy_newcomer_wins_the_tutorial_and_the_first_episode_and_can_then_merge(int seed)
    {
        var newcomer = new FirstHour.Trial(Skill.Clumsy, seed, minutes: 4);
        using var game = new TestGame(newcomer, options: new("--seed", $"{seed}"));

        newcomer.Play(game.Tester);

        Assert.Equal([(0, true), (1, true)], newcomer.Report.Runs.Select(run => (run.Episode, run.Report.Won)));
        Assert.Contains("Uncommon main weapon", newcomer.Report.Firsts);
    }
}
