/*
 * Checks visual behaviour through numbers and names instead of pictures: indices and corners of a
 * merged mesh, the degrees of a clock, the clip chosen for a name, the count of debug marks. The
 * tests build their bodies and models by hand, let the game run where time matters, and read the
 * result from the objects. No rendered image is compared, so a change in looks alone passes
 * unnoticed.
 */
using Moments;

namespace Tests.Game.Stages;

/// <summary>What changes only how a scene is drawn.</summary>
public sealed class SceneryTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Still_things_become_one_model_that_lies_where_they_stood()
    {
        var lawn = new Body { Position = new(5, 0, 0) };
        var still = new[]
        {
            -2f, 2
        }.Select(z => lawn.Add(new Body { Position = new(0, 0, z), Heading = 90 }).Add(new Model("grass"))).ToArray();
        var crab = lawn.Add(new Body()).Add(new Model("snapper"));
        lawn.Add(new RealTimeStaticBatching());
        stage.Level.Add(lawn);
        stage.Tester.Wait();

        // The two grass models are switched off because the merged one on the lawn draws them now.
        // The snapper stays out of the merge and keeps its own model.
        Assert.Equal([false, false, true], still.Append(crab).Select(model => model.Enabled));
        var one = still[0].FoundShape!.Meshes.Single();
        var all = lawn.Get<Model>()!.FoundShape!.Meshes.Single();
        Assert.Equal((2 * one.Indices.Length, 2 * one.OutlinedCount), (all.Indices.Length, all.OutlinedCount));
        // The last index belongs to the second grass, at z = 2 with heading 90. That turn takes
        // (x, y, z) to (z, y, -x), and the offset makes it (z, y, 2 - x): a corner at (1, 0, 0)
        // lands at (0, 0, 1). The lawn's own x of 5 does not appear, as the merged corners are
        // relative to the lawn.
        var last = one.Corners[one.Indices[^1]].Place;
        Assert.Equal(0, Vector3.Distance(new(last.Z, last.Y, 2 - last.X), all.Corners[all.Indices[^1]].Place), 1e-4f);
    }

    [Theory, InlineData(false, 2.1f), InlineData(true, 0.05f)]
    public void A_clock_on_the_ground_runs_down_and_goes_with_its_time_or_its_enemy(bool dies, float seconds)
    {
        var enemy = stage.Tester.Spawn("Snapper", 0, -8);
        var clock = enemy.Add(new Body());
        clock.Add(new RadialProgressUpdater { time = 4 });
        stage.Tester.Wait(2);
        // After 2 of 4 seconds half the circle is left, give or take 5 degrees. A further 2.1 s
        // exceeds the rest, whereas after a death 0.05 s has to do.
        Assert.Equal(180, clock.Get<RadialFIllProgressRenderer>()!.Degrees, 5f);
        if (dies) stage.Tester.Do(() => enemy.SetDeath(null, silently: true));
        stage.Tester.Wait(seconds);
        Assert.False(clock.Active);
    }

    [Fact]
    public void Another_clip_counts_once_it_is_applied_and_only_for_a_name_that_is_known()
    {
        var clips = new AnimatorOverrider(new Model("snapper"), new Dictionary<string, string> { ["attack"] = "bite" });
        clips.Override("attack", "run");
        clips.Override("dance", "run");
        // An override stays pending until ApplyOverrides, so "attack" still gives "bite" here.
        // "dance" is not in the dictionary: its override is dropped, and Get hands the name itself
        // back.
        Assert.Equal("bite", clips.Get("attack"));
        clips.ApplyOverrides();
        Assert.Equal(("run", "dance"), (clips.Get("attack"), clips.Get("dance")));
        clips.Rebind();
        Assert.Equal("snapper", clips.GetAnimator().Shape);
    }

    [Theory, InlineData(false, 0), InlineData(true, 2)]
    public void Gizmos_are_for_testers_and_go_by_themselves(bool isTester, int marks)
    {
        // IsOn is set in both cases, so the missing --dev option is what keeps the marks away in
        // the first.
        var gizmos = new DebugDrawer(stage.Level, new(new StartOptions(isTester ? ["--dev"] : []))) { IsOn = true };
        stage.Tester.Do(() =>
        {
            gizmos.DrawPoint(default, 1, seconds: 1, color: 0);
            gizmos.DrawCircle(default, 1, duration: 1);
        });
        Assert.Equal(marks, stage.Level.Children.Count(child => child.Name == "gizmo"));
        stage.Tester.Wait(1.1f);
        Assert.DoesNotContain(stage.Level.Children, child => child.Name == "gizmo");
    }
}
