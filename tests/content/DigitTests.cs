/*
 * Searches the definitions of the game for numbers out of proportion to their neighbours, and
 * hands a sentence for each find to AssertNone, which shows them together. The constructor takes
 * the definitions from a game that is disposed before the test begins, so the tests read them
 * after its end.
 */
using Tests.Game;

namespace Tests.Content;

/// <summary>The content check accepts a number with a digit too many, so these tests compare it with the numbers beside it.</summary>
public sealed class DigitTests
{
    readonly DefinitionsProvider all;

    public DigitTests()
    {
        using var game = new TestGame();
        all = game.Get<DefinitionsProvider>();
    }

    /// <summary>
    /// Sets the largest wave against the second: 100 beside 30 is told, as 100 &gt; 90, but 90
    /// beside 30 is not. A level with a single wave has nothing to compare.
    /// </summary>
    [Fact]
    public void No_wave_is_many_times_as_strong_as_all_others_of_its_stage() => all.GetAllOf<BattleLevelData>()
        .Select(level => (level.Id, Waves: level.LevelStagesData.Select(stage => stage.WaveData.WaveCapacity).OrderDescending().ToArray()))
        .Where(level => level.Waves.Length > 1 && level.Waves[0] > 3 * level.Waves[1])
        .Select(level => $"{level.Id} has a wave of {level.Waves[0]} beside {level.Waves[1]}").AssertNone();

    [Fact]
    public void No_wheel_gives_more_of_a_thing_oftener_than_less() =>
        (from wheel in all.GetAllOf<PaidRoulette>()
         from little in wheel.rouletteRewards
         from much in wheel.rouletteRewards
         let less = Prize(little)
         let more = Prize(much)
         where much.weight > little.weight && more.resource == less.resource && more.grade == less.grade && more.resCount > less.resCount
         select $"{wheel.Id} gives {more.resCount} {more.resource.Id} oftener than {less.resCount}").AssertNone();

    static ResourceRewardData Prize(RouletteRewards cell)
    {
        // Only the first entry of a cell counts; 3 times a reward of 5 is compared as 15.
        var setting = cell.data[0];
        var first = setting.GetFirstReward();
        return new(first.resource, first.resCount * setting.Count, first.grade);
    }
}
