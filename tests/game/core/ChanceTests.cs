namespace Tests.Game.Core;

public class ChanceTests
{
    /// <summary>Two services that each draw one of six, in many games: every pair comes, and comes again with the game's seed.</summary>
    [Fact]
    public void What_one_stream_draws_says_nothing_of_another_and_a_seed_repeats_both()
    {
        var games = Enumerable.Range(0, 300).Select(seed => new StartOptions("--seed", $"{seed}")).ToArray();
        var pairs = Array.ConvertAll(games, Draw);

        Assert.Equal(6 * 6, pairs.Distinct().Count());
        Assert.Equal(pairs, Array.ConvertAll(games, Draw));

        static (int, int) Draw(StartOptions game)
        {
            var streams = new RandomStreams(game);
            return (streams["Kinds"].Next(6), streams["Properties"].Next(6));
        }
    }

    [Fact]
    public void The_seed_that_a_log_names_begins_every_scene()
    {
        var streams = new RandomStreams(new("--seed", "42"));
        Assert.Equal([42, 42], [streams.NextSceneSeed(), streams.NextSceneSeed()]);
        var unseeded = new RandomStreams(new());
        Assert.NotEqual(unseeded.NextSceneSeed(), unseeded.NextSceneSeed());
    }
}
