/*
 * Splits a command line at its spaces, hands the words to StartOptions and compares the first word
 * of what FindFault returns, where null stands for a line without fault.
 */
namespace Tests.Game.Core;

public sealed class OptionsTests
{
    [Theory]
    [InlineData("--player here --clock -1.5 --dev --seed 3", null)]
    [InlineData("--clock abc", "--clock")]
    [InlineData("--clock 1e300", "--clock")]
    [InlineData("--server http://192.168.1.7", "--server")]
    [InlineData("--player", "--player")]
    [InlineData("--player --dev", "--player")]
    [InlineData("--seed 1 --fast", "--fast")]
    public void A_wrong_option_is_named_before_anything_starts(string words, string? named) =>
        Assert.Equal(named, new StartOptions(words.Split(' ')).FindFault(GameOptions.All)?.Split(' ')[0]);
}
