/*
 * Checks three rules by which configs are chosen and rewards counted: how a version lock compares
 * versions, which replacements a module remembers, and how a patrol's time becomes a reward. The
 * locks for the first two come from From.
 */
namespace Tests.Game.Core;

public class ConfigsTests
{
    static ByLoadDateAndAppVersionLock From(ComparisonSign sign, string version, int blocks = 3) =>
        new()
        {
            VersionComparisonSettings = new()
            {
                ComparisonSignForVersion = sign, Version = version, VersionDigitBlocksCountToCompare = blocks,
            },
        };

    [Theory]
    [InlineData(ComparisonSign.MoreThen, "1.9", 3, true), InlineData(ComparisonSign.EqualThen, "1.10.0", 2, true)]
    [InlineData(ComparisonSign.EqualThen, "1.10", 3, false), InlineData(ComparisonSign.LessThen, "1.10.2.9", 3, false)]
    public void Versions_are_compared_block_by_block(ComparisonSign sign, string version, int blocks, bool open) =>
        Assert.Equal(open, From(sign, version, blocks).Correct(default, new(1, 10, 2)));

    [Fact]
    public void All_replacements_that_apply_are_remembered()
    {
        using var game = new TestGame();
        static ConfigsOverrideData.Pair Pair(float volume, ByLoadDateAndAppVersionLock? condition = null) =>
            new() { name = $"{volume}", config = new AudioConfig { defaultVolumeValue = volume }, @lock = condition };
        // The first two have no lock and apply in turn to the same config; the third waits for a
        // version above 99.
        var overrides = new ConfigsOverrideData { ConfigOverrides = [Pair(1), Pair(2), Pair(3, From(ComparisonSign.MoreThen, "99"))] };
        var module = new OverrideConfigsModule(new(), overrides, game.Get<ITimeProvider>());
        Assert.Equal([true, true, false], new[] { "1", "2", "3" }.Select(module.WasConfigOverridden));
    }

    /// <summary>
    /// 10,799 seconds hold two whole steps of 3,600, which pay 2 × 2 = 4, and the bonus of one half
    /// makes 6. Without a whole step even a bonus of 9 pays nothing.
    /// </summary>
    [Theory, InlineData(10_799, 0.5f, 6), InlineData(3599, 9, 0)]
    public void A_patrol_pays_whole_steps_and_its_bonus_after(int seconds, float bonus, int count)
    {
        using var game = new TestGame();
        var coin = new ResourceRewardData(game.Get<DefinitionsProvider>().Get<GameResource>("Coins_Res"), 1);
        var reward = new PatrolReward { timeForOneIteration = 3600, countPerIteration = 2, sets = [new() { list = [coin] }] };
        Assert.Equal(count, reward.GetRewardCount(seconds, bonus));
    }
}
