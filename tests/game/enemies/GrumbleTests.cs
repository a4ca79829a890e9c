/*
 * Runs enemies against a hero in real scenes and checks rules that hold across many kinds, not one
 * kind's tricks. Kinds and minds come from the game's content, so a new definition is tested
 * without a change here. Each test builds a TestGame of its own and moves it on through its
 * Tester, which is how time passes between readings. The tests cover the warning before a blow,
 * the use of mind nodes, the way from spawn points to the hero, and the repeatability of a seeded
 * battle.
 */
using Moments;

namespace Tests.Game.Enemies;

/// <summary>What must hold for the Grumbles that the game really has.</summary>
public class GrumbleTests
{
    const float Frame = 1 / 60f;

    /// <summary>
    /// Keeps what YardMoment sets up but begins in the named battle scene, so one test can visit
    /// many stages.
    /// </summary>
    sealed class StageMoment(string scene) : YardMoment
    {
        public override Scene FirstScene => new BattleScene(scene);
    }

    /// <summary>
    /// They warn in other ways: two bosses with a lane, a third with slow stars that are seen coming. And a BillItem comes only with
    /// BigBill.
    /// </summary>
    static readonly string[] warnOtherwise = ["ReplacementBus", "Monday", "MerryGoWrong", "BillItem"];

    /// <summary>All kinds that walk about and hit by themselves, but for those in `warnOtherwise`.</summary>
    public static TheoryData<string> Fighters =>
    [
        .. new GameContent(Path.Combine(AppContext.BaseDirectory, "content")).Definitions.GetAllOf<EnemyTemplate>()
            .Where(foe => foe is { aiData: not null, weaponData: not null, enemyData.Fraction: Fraction.Enemy })
            .Select(foe => foe.Id[..^"_Enemy".Length]).Except(warnOtherwise),
    ];

    /// <summary>
    /// Steps the game frame by frame and keeps two clocks. One adds up wind-up over the whole
    /// fight, the other counts how long the hero has now stood on a mark without a break. Both are
    /// brought up to date before the step, so a loss in that step is judged by the warning that
    /// came ahead of it.
    /// </summary>
    [Theory, MemberData(nameof(Fighters))]
    public void Every_blow_is_announced_and_a_heavy_one_is_marked_on_the_ground(string kind)
    {
        using var game = new TestGame(new YardMoment());
        var tester = game.Tester;
        var hero = game.Tester.Hero();
        tester.HoldFire();
        var enemy = tester.Spawn(kind, 1, -1);
        float woundUp = 0, marked = 0;
        int blows = 0;
        for (float time = 0; time < (enemy.Tag == EnemyTag.Boss ? 45 : 8); time += Frame)
        {
            // Wind-up is never reset, so it is an average that is tested: the fourth blow needs 4
            // * 0.25 = 1 s in all, however it was spread over the four.
            if (enemy.MainWeapon!.IsAttacking || enemy.CurrentState is PreparingAttackAIState or JumpState) woundUp += Frame;
            // Adding the hero's size means that touching the rim counts as being on the mark. A
            // mark that is still empty, switched off or out of the tree warns nobody.
            bool onMark = hero.Parent!.FindAll<GroundMark>().Any(mark =>
                mark is { Fill: > 0, Enabled: true, Node.ActiveInTree: true }
                    && mark.Body.WorldPosition.FastXZDist(hero.Position) <= mark.Radius + hero.Size);
            // A single frame off the marks starts this clock again from 0, so the half second
            // below must be unbroken.
            marked = onMark ? marked + Frame : 0;
            tester.Wait(Frame);
            // Health is filled up after each loss, so this is the damage of the last step alone.
            // Several hits within one frame count as one blow.
            double lost = hero.Health!.MaxValue - hero.Health.CurrentValue;
            if (lost == 0) continue;
            // The count goes up inside the condition, before the product is taken, so the first
            // blow already needs 0.25 s.
            Assert.True(woundUp >= 0.25f * ++blows, $"blow {blows} came after {woundUp} s of wind-up in all");
            Assert.True(lost <= 100 || marked >= 0.5f, $"{lost} were lost after {marked} s on a mark: more than 100 need 0.5");
            hero.Health.ResetToMax();
        }
        // Without this a kind that never hits would pass, as the assertions in the loop run only
        // after a loss.
        Assert.True(blows > 0, "it never hit a hero who stands still: does it face him when it strikes, "
            + "and is he in reach? Along listed angles it strikes from anywhere");
    }

    [Fact]
    public void The_minds_use_every_kind_of_node()
    {
        using var game = new TestGame();
        var used = game.Get<DefinitionsProvider>().GetAllOf<FSMDataObject>()
            .SelectMany(mind => mind.Nodes).Select(node => node.Data.GetType());

        // Whatever is left after Except is a concrete node type that no mind in the content uses;
        // the failure lists those types.
        Assert.Empty(typeof(Enemy).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(FSMStateData)) && !type.IsAbstract).Except(used));
    }

    [Theory]
    [InlineData("Ward_Scene"), InlineData("WardGarden_Scene"), InlineData("Quay_Scene")]
    [InlineData("QuayCrates_Scene"), InlineData("Desks_Scene"), InlineData("DesksDark_Scene")]
    [InlineData("QuayCatch_Scene"), InlineData("DesksCables_Scene"), InlineData("PromenadeGolf_Scene")]
    [InlineData("HillBrook_Scene"), InlineData("WorksWafers_Scene"), InlineData("BottlingLabels_Scene")]
    [InlineData("PromenadeBeach_Scene"), InlineData("WorksColdStore_Scene"), InlineData("Classroom_Scene")]
    [InlineData("SchoolCanteen_Scene"), InlineData("TownHallGarden_Scene"), InlineData("PierGhostTrain_Scene")]
    [InlineData("NightYardShed_Scene"), InlineData("BellTowerGallery_Scene")]
    public void From_every_spawn_point_small_and_large_find_their_way_to_the_hero(string scene)
    {
        using var game = new TestGame(new StageMoment(scene));
        var tester = game.Tester;
        tester.Truce();
        foreach (var kind in new[] { "Snapper", "Huff" })
        {
            // Puts one walker at each point that is open to tanks. It has to be a list, because
            // walkers are struck off it as they arrive.
            var walkers = game.Get<SpawnPointManager>().Points.Where(p =>
                p.tags.Contains(EnemyTag.Tank)).Select(p => tester.Spawn(kind, p.Position.X, p.Position.Z)).ToList();
            Assert.NotEmpty(walkers);
            // The condition also does work at each poll: it clears the way and takes out those who
            // have arrived. It holds once the list is empty, so one walker that gets stuck lets
            // the 30 seconds run out.
            tester.WaitUntil(seconds: 30, condition: () =>
            {
                // The stage's own wave must be in nobody's way, and walkers that have arrived make room for the others.
                foreach (var other in game.Get<EnemiesContainer>().GetAvailableEnemies.Except(walkers)) other.Mover.Avoids = false;
                // ToArray makes a copy, since the loop removes from the list that the query reads.
                foreach (var there in walkers.Where(w => w.IsInAttackState).ToArray())
                {
                    tester.Do(() => there.AutoKill(silently: true));
                    walkers.Remove(there);
                }
                return walkers.Count == 0;
            });
        }
    }

    [Fact]
    public void One_seed_gives_the_same_battle_twice()
    {
        // The second comparison is needed as well: a battle that ignored its seed would pass the
        // first.
        Assert.Equal(Battle(seed: 7), Battle(seed: 7));
        Assert.NotEqual(Battle(seed: 7), Battle(seed: 8));

        static string Battle(int seed)
        {
            using var game = new TestGame(new YardMoment(), options: new("--seed", $"{seed}"));
            var tester = game.Tester;
            double lost = 0;
            tester.SpawnCrowd(14);
            // The length of the name spreads them along x: "Tantrum" gives 7 - 8 = -1,
            // "PleaseHold" 10 - 8 = 2.
            foreach (var kind in new[] { "Tantrum", "Fusspot", "Excuse", "Whinge", "PleaseHold" }) tester.Spawn(kind, kind.Length - 8, -5);
            for (int i = 0; i < 150; i++)
            {
                // Steers in a circle. One turn takes about 31 steps of 0.1 s, so she goes round
                // nearly five times in the 15 seconds.
                var (x, y) = MathF.SinCos(i * 0.2f);
                game.Get<InputProvider>().SetInput(x, y);
                // She holds her fire for the first 8 seconds and shoots for the last 7, so the
                // enemies' blows and her own shots both shape the result.
                tester.HoldFire(i < 80);
                tester.Wait(0.1f);
                lost += tester.Hero().Health!.MaxValue - tester.Hero().Health!.CurrentValue;
                tester.Hero().Health!.ResetToMax();
            }
            // A battle in which nobody hurt her would say little about chance, so that counts as a
            // failure.
            Assert.True(lost > 0);
            return $"{lost} {tester.Hero().Position} "
                + string.Join(
                    ' ', game.Get<EnemiesContainer>().GetAvailableEnemies.Select(e => (e.Name, e.Position, e.Health?.CurrentValue)));
        }
    }
}
