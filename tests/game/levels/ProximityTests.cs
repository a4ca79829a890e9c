/*
 * Checks the components that react to distance by setting the hero, or a spawned foe, at chosen
 * places around them. stage.Stand places the hero and lets some time pass, after which the tests
 * read active flags, motions or recorded calls. Door, at the end, is a bare interaction point that
 * writes down which of its hooks ran, so their order and number can be compared as one text. Each
 * test has its own stage.
 */
using Moments;

namespace Tests.Game.Stages;

/// <summary>What notices the hero, or a boss, coming near.</summary>
public sealed class ProximityTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Things_show_and_models_move_while_the_hero_is_near()
    {
        var sign = stage.Thing("sign");
        var model = stage.Thing("gull").Add(new Model("snapper"));
        stage.Put(new ShowWhenPlayerNear { distance = 2, transformsToShow = ["sign"] }, 0, 0);
        var trigger = new AnimatorTrigger { triggerOwner = "gull", triggerRadius = 2, animators = ["gull"], enterExitKey = "run" };
        stage.Put(trigger, 0, 0);
        // With a radius of 2 the hero goes in, out and in again. The 0.6 s at each place let the
        // sign finish its change of size, to 1 when near and 0.3 when not.
        foreach (var (z, near) in new[] { (1f, true), (3f, false), (1.5f, true) })
        {
            stage.Stand(0, z, 0.6f);
            Assert.Equal((near, near ? 1 : 0.3f, near ? "run" : "idle"), (sign.Active, MathF.Round(sign.Scale.X, 2), model.Motion));
        }
        var ownerless = new AnimatorTrigger { animators = ["gull"], enterExitKey = "pop" };
        stage.Put(ownerless, 0, 0);
        stage.Stand(0, 1.5f, 0.1f);
        Assert.Equal("run", model.Motion);          // without an owner, the hero never counts as near
        // Setting a key drops the running motion and starts none, though the hero is near.
        // ChangeAnimKey starts the new one at once, with no time passing in between.
        trigger.SetAnimKey("bite");
        Assert.Equal("idle", model.Motion);
        trigger.ChangeAnimKey("run");
        Assert.Equal("run", model.Motion);
        ownerless.ChangeAnimKey("pop");
        stage.Tester.Wait(0.1f);
        Assert.Equal("idle", model.Motion);         // so a motion that it is told to begin ends at once
    }

    [Theory]
    [InlineData(false, "show open open hide")]
    [InlineData(true, "")]
    public void A_point_with_two_rings_opens_once_for_each_entry_unless_it_is_locked(bool locked, string expected)
    {
        // Without a lock the point is open. With one that isn't won yet it makes no call at all,
        // not even to show itself.
        var door = stage.Put(new Door
        {
            activateRadius = 4, interactableRadius = 1, @lock = locked ? stage.Def<Data.Locks.Lock>("Won_E03_Lock") : null,
        }, 0, 0);
        // The ring around her adds 0.92 to a radius (2.42 for 1.5 in the next test), so the limits
        // are 4.92 and 1.92. At 3 it shows, at 0.5 it opens, at 0 nothing is new, at 2 she leaves
        // the inner ring, at 1.5 it opens again, and at 5 it hides.
        foreach (float z in new[] { 3, 0.5f, 0, 2, 1.5f, 5 }) stage.Stand(0, z, 0.1f);
        Assert.Equal(expected, string.Join(' ', door.Calls));
    }

    /// <summary>By the ring around her alone, the limit would be 2.42 m on every side.</summary>
    [Theory]
    [InlineData(2.6f, true, true)]
    [InlineData(2.6f, false, false)]
    [InlineData(-2.6f, true, false)]
    [InlineData(-2.35f, false, true)]
    [InlineData(3.2f, true, false)]
    public void A_ring_notices_her_as_soon_as_her_head_is_drawn_in_it(float ahead, bool countsHead, bool notices)
    {
        const float UpTheScreen = -9;
        // A positive distance puts the ring on the side where her head is drawn. So 2.6, beyond
        // 2.42, counts only there and only with countsHead; -2.35 is within the limit without it,
        // and 3.2 is too far even for the head.
        var ring = stage.Put(new Door { activateRadius = 1.5f, countsHead = countsHead }, 0, UpTheScreen - ahead);
        stage.Stand(0, UpTheScreen, 0.1f);
        Assert.Equal(notices, ring.IsActive);
    }

    [Fact]
    public void Only_a_boss_trips_a_boss_trigger_and_only_once()
    {
        var alarm = stage.Thing("alarm", active: false);
        stage.Tester.Truce();
        stage.Put(new ByDistanceToBossActivationTrigger { toActivateObjects = ["alarm"] }, 0, 0);
        foreach (var (foe, trips) in new[] { ("Snapper", false), ("MatronNope", true), ("MatronNope", false) })
        {
            // Reset before each foe, so the third row shows that a second boss no longer trips the
            // trigger, and not that the alarm had stayed on.
            alarm.Active = false;
            var enemy = stage.Tester.Spawn(foe, 0, 0);
            // A spawned foe isn't active at once, and the trigger is judged only after that.
            stage.Tester.WaitUntil(() => enemy.IsActive);
            stage.Tester.Wait(0.1f);
            Assert.Equal(trips, alarm.Active);
        }
    }

    [Fact]
    public void The_new_label_wins_over_the_other_mark()
    {
        var label = stage.Thing("label");
        var mark = stage.Thing("mark");
        var notify = stage.Put(new NewNotify { newText = "label", poiImage = "mark" }, 0, 0);
        (Action<bool> Set, bool To, bool Label, bool Mark)[] steps =
            [(notify.SetPoi, true, false, true), (notify.SetNew, true, true, false),
                (notify.SetPoi, true, true, false), (notify.SetNew, false, false, false)];
        // The steps build on each other. A mark that is set while the label shows stays hidden,
        // and taking the label away doesn't bring the mark back.
        foreach (var step in steps)
        {
            step.Set(step.To);
            Assert.Equal((step.Label, step.Mark), (label.Active, mark.Active));
        }
    }

    [Fact]
    public void A_signpost_with_an_open_lock_gets_the_guide_arrow()
    {
        var shut = stage.Put(new ShowGreenArrow { @lock = stage.Def<Data.Locks.Lock>("Won_E03_Lock") }, 0, 0);
        var open = stage.Put(new ShowGreenArrow(), 0, 0);
        stage.Tester.Wait(1.2f);
        Assert.False(shut.Node.Active);
        // Single demands that exactly one arrow shows, so the signpost with the shut lock, which
        // has switched itself off, must not have claimed one too.
        Assert.Same(open.Body, stage.Hero.FindAll<ShowArrow>().Single(arrow => arrow.IsShown).ToLook);
    }

    sealed class Door : InteractionPointWithActivationOnApproach
    {
        public List<string> Calls { get; } = [];

        protected override void Show() => Calls.Add("show");
        protected override void Hide() => Calls.Add("hide");
        protected override void ShowWindowOnInteraction() => Calls.Add("open");
    }
}
