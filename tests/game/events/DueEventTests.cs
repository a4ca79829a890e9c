/*
 * Checks that a due farm event holds back while PatrolWindow is open, and begins after it closes
 * without a scene reboot.
 */
using Moments;
using Tests.Game.Modes;

namespace Tests.Game.Events;

public sealed class DueEventTests : RushTest
{
    [Fact]
    public void A_silent_event_that_falls_due_at_the_dock_begins_only_when_no_window_is_open()
    {
        var schedules = Game.Get<TemporaryEventsModule>();
        Tester.CloseAllPopUps();
        Tester.Do(() => Windows.Show<PatrolWindow>());
        Game.Host.Scenes.Scope.OpenDoors("RoofGarden");
        Tester.Wait(4);
        // The window must still be up here, or the farm being off would prove nothing.
        Assert.Equal((true, false), (Windows.IsActive<PatrolWindow>(), schedules.IsOn<FarmTemporaryEventConfig>()));

        Tester.Back();
        Tester.WaitUntil(schedules.IsOn<FarmTemporaryEventConfig>);
        Assert.False(schedules.WasSceneRebooted);
    }
}
