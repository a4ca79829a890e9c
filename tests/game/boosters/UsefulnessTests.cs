/*
 * Plays a trial of offered and found boosters for each main weapon in the content, and demands
 * that no card depends on the weapon and that each reported change helps.
 */
using Moments;

namespace Tests.Game.Boosters;

public sealed class UsefulnessTests
{
    static readonly GameContent content = new(Path.Combine(AppContext.BaseDirectory, "content"));

    public static TheoryData<string> MainWeapons => [.. content.Definitions.GetAllOf<WeaponDataConfig>().Select(weapon => weapon.Id)];

    /// <summary>`moments balance offers 1` says how much.</summary>
    [Theory, MemberData(nameof(MainWeapons))]
    public void What_is_offered_or_lies_in_a_stage_helps_whoever_takes_it(string weapon)
    {
        var trial = new Usefulness.Trial(weapon);
        using var game = new TestGame(trial);
        trial.Play(game.Tester);
        Assert.Empty(trial.CardsDependingOnWeapon);
        // Without this, a trial that reported nothing would pass the next check.
        Assert.True(trial.Report.Count > 100);
        Assert.DoesNotContain(trial.Report, change => !change.Helps);
    }
}
