/*
 * Tests three rules of a stage that do not depend on who spawns when. Triggers are read from a
 * definition file written for the case and fed with hand-made events. Stragglers are moved out of
 * sight and must leave once the last wave has begun. The health of enemies is compared with how
 * far the hero's might lies from the required power. The last two go through Stage.Play, while the
 * first works in the level that is already there.
 */
using Moments;
using static Tests.Game.Stages.Stage;

namespace Tests.Game.Stages;

/// <summary>
/// What a stage does beside its waves: triggers, the last enemies who sit out of sight, the power that an episode asks for.
/// </summary>
public sealed class StageRulesTests : IDisposable
{
    readonly Stage stage = new();
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("ironwake");

    public void Dispose()
    {
        // The folder holds the definition files written by the trigger test. It is made for each
        // case, used or not, and removed with its contents.
        folder.Delete(true);
        stage.Dispose();
    }

    [Theory]
    [InlineData(nameof(NLvlsUpTrigger), """{ "n": 2 }""", "2 4")]
    [InlineData(nameof(NLvlsUpTrigger), """{ "n": 0 }""", "")]
    [InlineData(nameof(BeginningStageTrigger), """{ "Stages": [1, 3] }""", "1 3")]
    [InlineData(nameof(BeginningStageTrigger), "{}", "1 2 3 4")]
    [InlineData(nameof(PlayerHPLessThanTrigger), """{ "percent": 50 }""", "3 4")]
    public void Triggers_fire_at_their_levels_stages_and_health(string kind, string settings, string expected)
    {
        // The file is named after the kind of trigger and holds one definition, "Tried", whose
        // settings come from the row.
        File.WriteAllText(Path.Combine(folder.FullName, kind + ".json"), $$"""{ "Tried": {{settings}} }""");
        var definitions = DefinitionReader.Read(folder.FullName, typeof(TriggerBase).Assembly).Definitions;
        var scope = stage.Level.Scope;
        var health = stage.Hero.Health!;
        var fired = new List<int>();
        int round = 0;
        // This resolver knows the definitions just read and works beside the one of the game, on
        // the same scope, so it hears the events published below.
        using var resolver = new TriggersResolver(scope, definitions, stage.Get<Haptics>());
        resolver.Subscribe(definitions.Get<TriggerBase>("Tried"), () => fired.Add(round));
        var enemy = stage.Tester.Spawn("Snapper", 0, -8);

        // The round is raised before the body runs, so the callback notes the number of the round
        // it fires in, from 1 to 4.
        while (++round <= 4)
            stage.Tester.Do(() =>
            {
                // Health is set before the damage event, since the trigger judges the health it
                // finds then. Exactly 0.5 is not less than 50 percent, so the rounds noted are 3
                // and 4.
                health.SetHealth(health.MaxValue * new[] { 0.9, 0.5, 0.499, 0.1 }[round - 1]);
                if (kind == nameof(NLvlsUpTrigger)) scope.Publish(new NewLevelReachedEvent(round));
                scope.Publish(new StageStartedEvent("", EpisodeType.EpisodeDefault, 0, round));
                // The enemy is reported hurt as well. A trigger that took this for the hero's
                // damage would note a round twice, and the text would not match.
                foreach (var hurt in new Unit[] { stage.Hero, enemy })
                    scope.Publish(new DamageReceiveEvent(hurt, 1, 1, default, "test", null));
            });
        Assert.Equal(expected, string.Join(' ', fired));
    }

    [Theory]
    [InlineData(4, 0f, 60f, 0)]
    [InlineData(5, 0f, 60f, 5)]         // too many
    [InlineData(4, 0.1f, 60f, 4)]       // they will come by themselves
    [InlineData(4, 0f, 0f, 4)]          // in sight
    public void The_last_few_who_sit_out_of_sight_go_home(int count, float speed, float x, int left)
    {
        var sitter = new EnemyTemplate
        {
            shape = "sulk", enemyData = new() { Tag = EnemyTag.Ranged, Strength = 1, MaxHealth = 10, MoveSpeed = speed },
        };
        var wave = new WaveData { WaveCapacity = count, EnemyTags = [EnemyTag.Ranged] };
        // The second wave is empty and is there to become the last one after 4 s. The check at a
        // little over 3 s falls before it, and the one 1.5 s later falls after it.
        stage.Play(new BattleLevelData { EnemyTemplates = [sitter], LevelStagesData = [After("0", wave), After("4", Wave(0))] });
        stage.Tester.Wait(3);
        foreach (var enemy in stage.Enemies.GetAvailableEnemies)
        {
            // Walking is switched off so that they stay where they are put. Whether they count as
            // able to come is judged by the MoveSpeed in their data, as the row with 0.1 shows.
            enemy.Get<Walker>()?.Enabled = false;
            enemy.Position = stage.Hero.Position + new Vector3(x, 0, -3);
        }
        stage.Tester.Wait(0.2f);
        Assert.Equal(count, stage.Enemies.EnemiesCount);         // not before the last wave
        stage.Tester.Wait(1.5f);
        // When the stragglers go, nobody is left and the last wave has begun, so the stage must
        // also have finished exactly once.
        Assert.Equal((left, left == 0 ? 1 : 0), (stage.Enemies.EnemiesCount, stage.Finishes));
    }

    [Theory]
    [InlineData(25, 0, 0, 1.2)]
    [InlineData(-35, 0, 0, 0.7)]
    [InlineData(0, 0, 0, 1)]
    [InlineData(25, 1, 0, 1)]           // a challenge is not fitted to the hero
    [InlineData(25, 0, 1, 1)]           // it was settled in the first level
    public void Enemies_meet_a_hero_who_is_off_the_required_power_in_whole_steps(int above, int stars, int levelIndex, double health)
    {
        // The required power is derived from the hero's present might, so the rows hold
        // differences. With steps of 10, 25 above makes two whole steps and 1 + 2 * 0.1 = 1.2,
        // while 35 below makes three and 1 - 3 * 0.1 = 0.7. The remaining 5 counts for nothing.
        var rule = new PowerRequirement
        {
            requiredPower = stage.Get<MightModule>().GetCurrentMight().defaultMight - above,
            buffModificationType = ModificatorType.Abs,
            buffStep = 10,
            buffBoosters = [MoreHealth(0.1)],
            debuffModificationType = ModificatorType.Abs,
            debuffStep = 10,
            debuffBoosters = [MoreHealth(-0.1)],
        };
        var level = stage.Battle(WhenLeft(0, Wave(2, EnemyTag.Regular)));
        // The level is given twice so that index 1 exists for the last row.
        stage.Play([level, level], run =>
        {
            run.Begin(run.Entry with { starsCount = stars });
            run.currentLevelDataIndex = levelIndex;
        }, power: rule);
        // The final 1 is a number of decimal places, not a tolerance of 1.
        Assert.Equal(stage.Foe("Snapper").enemyData.MaxHealth * health, stage.HealthOfFirstEnemy(), 1);
    }
}
