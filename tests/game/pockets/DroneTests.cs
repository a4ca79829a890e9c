/*
 * Tests the drones: how long they stay, which kills they count, what those kills add to might and
 * boosters, and how helpers come along into battle scenes. Each test builds its own TestGame, some
 * at a given moment, gives drones through the account scope or writes killCount straight into
 * DroneState, and reads the result from the modules.
 */
using Moments;

namespace Tests.Game.Pockets;

public class DroneTests
{
    const string Kettle = "Kettle_Drone", Whisk = "Whisk_Drone";

    /// <summary>
    /// The second Kettle comes on day 5 and restarts the seven days: on day 11 it is still there,
    /// though a week from the first has passed, and on day 12 it is gone. The count stays 1, so a
    /// second Kettle does not stack.
    /// </summary>
    [Fact]
    public void A_second_kettle_begins_its_week_anew_and_only_the_kettle_leaves()
    {
        using var game = new TestGame();
        var dock = game.Host.Scenes.Scope;
        var resources = game.Get<GameResourcesModule>();
        int removals = 0;
        using var heard = game.Host.Loop.Events.Listen<DroneRemovedEvent>(_ => removals++);
        int Flying() => game.Get<Levels.Level>().FindAll<DroneInMeta>().Count(drone => drone.Alive);
        void Pass(int days)
        {
            game.Later(TimeSpan.FromDays(days));
            game.Tester.Wait(1);
        }

        dock.Give(Whisk);
        dock.Give(Kettle);
        Pass(5);
        dock.Give(Kettle);
        Pass(6);
        Assert.Equal((1, 2, 0), (resources.Count(Kettle), Flying(), removals));
        Assert.Equal((true, false),
            (game.Get<DroneModule>().IsAnyDroneWithKillCountActive(), game.Get<DroneModule>().IsAnyDroneWithoutKillCountActive()));

        Pass(1);
        Assert.Equal((0, 1, 1, 1), (resources.Count(Kettle), resources.Count(Whisk), Flying(), removals));
    }

    /// <summary>
    /// SetDeath carries the name of the killer. The Drone's kill of a Snapper_Enemy counts; the
    /// Player's kill, the LostLuggage_Enemy and a count already at 1000 add nothing, neither to the
    /// total nor to the count of this battle.
    /// </summary>
    [Theory]
    [InlineData("Snapper_Enemy", "Drone", 0, 1)]
    [InlineData("Snapper_Enemy", "Player", 0, 0)]
    [InlineData("LostLuggage_Enemy", "Drone", 0, 0)]
    [InlineData("Snapper_Enemy", "Drone", 1000, 0)]
    public void Only_a_drones_win_over_a_fighter_counts_and_only_up_to_the_limit(string foe, string by, int before, int counted)
    {
        using var game = new TestGame(new YardMoment());
        game.Host.Scenes.Scope.Give(Whisk);
        game.Get<DroneState>().killCount = before;
        var template = game.Get<DefinitionsProvider>().Get<EnemyTemplate>(foe);

        game.Tester.Do(() => game.Get<EnemyFactory>().Spawn(template, new(3, 0, 3)).SetDeath(by, silently: false));

        Assert.Equal((before + counted, counted),
            (game.Get<DroneModule>().GetKilledCount(), game.Get<DroneModule>().GetBattleKilledCount()));
    }

    [Theory, InlineData(500, 25), InlineData(5000, 35)]         // more than the limit, in an older save
    public void Kills_add_to_the_might_of_whoever_has_a_drone_that_counts_them(int kills, int added)
    {
        using var game = new TestGame();
        var might = game.Get<MightModule>();
        game.Get<DroneState>().killCount = kills;
        // Measured with the kills already saved but no drone given, so the difference is what the
        // Whisk brings.
        int plain = might.GetCurrentMight().baseMight;

        game.Host.Scenes.Scope.Give(Whisk);

        Assert.Equal(plain + added, might.GetCurrentMight().baseMight);
        // Rated with empty resources, an account has no drone and gets nothing from these kills.
        Assert.Equal(plain, might.GetCurrentMight(new(Others: [new GameResourcesState()])).baseMight);
    }

    [Fact]
    public void The_chosen_turret_and_the_drones_come_once_into_every_stage()
    {
        using var game = new TestGame(new HelpersFightMoment());
        // Sorted names with doubles kept: a helper that came twice would make the list longer than
        // the four expected.
        string[] Helpers() => [.. game.Get<EnemiesContainer>().GetAvailableAllies.Select(ally => ally.Name).Order()];
        string[] all = ["Kettle_Helper", "Letterbox_Helper", "Teapot_Helper", "Whisk_Helper"];

        game.Tester.Tap("Letterbox");
        Assert.Equal(all, Helpers());

        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        game.Tester.WaitForScene();
        game.Tester.Wait();
        Assert.Equal(all, Helpers());
    }

    [Fact]
    public void The_booster_of_drone_kills_begins_with_a_stack_for_each_that_was_saved()
    {
        using var game = new TestGame(new YardMoment());
        game.Get<DroneState>().killCount = 7;
        var armor = new ParamModificatorBoosterData { parameterType = ParamType.Armor, value = 1, maxStackCount = 0 };
        var hero = game.Get<Player>();

        game.Tester.Do(
            () => hero.AddEffect(new EnemyKilledByDroneBoosterData { boostersForTargets = [new() { boosters = [armor] }] }, 1, null));

        // Seven saved kills make seven stacks of 1 Armor on a base of 0; a maxStackCount of 0 does
        // not cap them.
        Assert.Equal(7, hero.EffectsHolder.Modified(ParamType.Armor, 0));
    }
}
