using System.Numerics;

namespace Tests.Game.Util;

public class WidgetTests
{
    [Fact]
    public void A_looping_motion_takes_half_its_time_each_way_goes_on_in_a_pause_and_stops_where_it_rested()
    {
        using var game = new TestGame();
        var (element, motion) = (new Element(), new MoveNearAnimation(60, 0, moveDuration: 2) { ease = Ease.Linear });
        element.Add(motion);
        game.Host.Canvas.Add(element);
        game.Host.Loop.TimeScale = 0;
        foreach (var (seconds, x) in new[] { (1f, 60f), (0.5f, 30) })
        {
            game.Tester.Wait(seconds);
            Assert.Equal(x, element.Position.X, 1.1f);
        }
        motion.StopAnimate();
        game.Tester.Wait();
        Assert.Equal(Vector2.Zero, element.Position);
    }

    [Theory, InlineData(true, 50, 10), InlineData(false, 150, 40)]
    public void A_motion_takes_a_new_target_from_its_rest_or_from_where_it_is(bool resets, float x, float turn)
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element());
        var move = element.Add(new MoveAnimation(null, moveDuration: 1) { loop = false, enableOnEnable = false });
        var rotate = element.Add(new RotateAnimation(0, rotateDuration: 1) { loop = false, enableOnEnable = false });
        var rest = element.CanvasPosition;
        move.Setup(rest + new Vector2(200, 0));
        rotate.Setup(60);
        game.Tester.Wait(1);
        move.Setup(rest + new Vector2(100, 0), duration: 4, resets, Ease.Linear);
        rotate.Setup(20, duration: 4, resets, Ease.Linear);
        game.Tester.Wait(1);
        Assert.Equal(x, element.Position.X, 2f);
        Assert.Equal(turn, element.Turn, 1f);
    }

    [Theory, InlineData(1.4f, 0), InlineData(1.6f, 1), InlineData(2.45f, 3)]
    public void A_held_button_repeats_faster_and_faster(float seconds, int repeats)
    {
        using var game = new TestGame();
        int clicks = 0;
        var button = game.Host.Canvas.Add(new Button(default) { Clicked = () => clicks++ }.Fill());
        button.Add(new ButtonWithClickOnPress());
        (game.Host.Input.Pointer, game.Host.Input.Down) = (Canvas.Whole / 2, true);
        game.Tester.Wait(seconds);
        Assert.Equal(repeats, clicks);
    }

    [Fact]
    public void A_destroy_button_takes_its_target_away_and_may_be_pressed_again()
    {
        using var game = new TestGame();
        var (target, button) = (game.Host.Canvas.Add(new Element()), game.Host.Canvas.Add(new Button(default).Fill()));
        button.Add(new DestroyButton(target));
        game.Tester.Tap(button);
        game.Tester.Tap(button);
        Assert.Equal((false, true), (target.Alive, button.Alive));
    }
}
