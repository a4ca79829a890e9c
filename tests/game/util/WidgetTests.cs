/*
 * Checks the behaviour of interface widgets and their animations on the canvas of a test game that
 * each test creates and disposes itself. An animation is added to an element, set up by hand or
 * started by being shown, and read after a given time. Several expected values rest on one rule: a
 * duration covers the way there and back, so a single way takes half of it. Linear easing makes
 * the values in between easy to work out.
 */
namespace Tests.Game.Util;

public class WidgetTests
{
    [Fact]
    public void A_countdown_is_seen_while_there_is_time_and_again_when_that_came_back_while_it_was_hidden()
    {
        using var game = new TestGame();
        var left = TimeSpan.Zero;
        var countdown = game.Host.Canvas.Add(new CountdownView { TimeLeft = () => left });
        game.Tester.Wait(0.1f);
        Assert.Equal(0, countdown.Alpha);
        // Hidden while the time comes back, so the countdown cannot notice the change when it
        // happens.
        countdown.Active = false;
        left = TimeSpan.FromMinutes(1);
        game.Tester.Wait(0.1f);
        countdown.Active = true;
        // A single frame has to be enough for full visibility.
        game.Host.Frame(1 / 60f);
        Assert.Equal(1, countdown.Alpha);
    }

    [Fact]
    public void A_looping_motion_takes_half_its_time_each_way_goes_on_in_a_pause_and_stops_where_it_rested()
    {
        using var game = new TestGame();
        var element = new Element();
        var motion = new MoveNearAnimation(60, 0, moveDuration: 2) { ease = Ease.Linear };
        element.Add(motion);
        game.Host.Canvas.Add(element);
        // Stops the game's time but not the interface's, so the motion has to go on.
        game.Host.Loop.TimeScale = 0;
        // Out to 60 in 1 s, then halfway back after another 0.5 s. At 60 a second a frame is worth
        // 1 unit, hence the tolerance.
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
        // Lets the first motion finish, so the element now stands at 200 and is turned by 60.
        game.Tester.Wait(1);
        // A single way takes 2 of the 4 seconds, so after 1 s half is done. From rest that is 50
        // on the way to 100; from 200 it is 150. The turn gives 10 or 40 in the same way.
        move.Setup(rest + new Vector2(100, 0), duration: 4, resets, Ease.Linear);
        rotate.Setup(20, duration: 4, resets, Ease.Linear);
        game.Tester.Wait(1);
        Assert.Equal(x, element.Position.X, 2f);
        Assert.Equal(turn, element.Turn, 1f);
    }

    /// <summary>
    /// The first repeat comes between 1.4 and 1.6 s, and two more follow before 2.45 s, so the
    /// later pauses are shorter than the first.
    /// </summary>
    [Theory, InlineData(1.4f, 0), InlineData(1.6f, 1), InlineData(2.45f, 3)]
    public void A_held_button_repeats_faster_and_faster(float seconds, int repeats)
    {
        using var game = new TestGame();
        int clicks = 0;
        var button = game.Host.Canvas.Add(new Button(default) { Clicked = () => clicks++ }.Fill());
        button.Add(new ButtonWithClickOnPress());
        game.Host.Input.Pointer = Canvas.Whole / 2;
        game.Host.Input.Down = true;
        game.Tester.Wait(seconds);
        Assert.Equal(repeats, clicks);
    }

    [Fact]
    public void A_destroy_button_takes_its_target_away_and_may_be_pressed_again()
    {
        using var game = new TestGame();
        var target = game.Host.Canvas.Add(new Element());
        var button = game.Host.Canvas.Add(new Button(default).Fill());
        button.Add(new DestroyButton(target));
        game.Tester.Tap(button);
        // The target is already gone at the second press, which must do no harm.
        game.Tester.Tap(button);
        Assert.Equal((false, true), (target.Alive, button.Alive));
    }

    [Theory, InlineData(true, 1.5f), InlineData(false, 2)]
    public void A_pulse_comes_to_rest_from_its_start_or_from_the_size_that_it_has(bool resets, float halfway)
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element { Scale = new(3) });
        var pulse = element.Add(new ScaleAnimation(2, 1, scaleDuration: 2) { ease = Ease.Linear, enableOnEnable = false });
        // Runs to 1 in 1 s, from its own start of 2 or from the present 3. Halfway that is 1.5 or
        // 2.
        pulse.SetupReverseWithoutLoop(resets);
        game.Tester.Wait(0.5f);
        Assert.Equal(halfway, element.Scale.X, 0.05f);
        game.Tester.Wait(1);
        Assert.Equal(1, element.Scale.X);
    }

    [Fact]
    public void A_delayed_motion_waits_at_its_rest_and_then_follows_its_own_curve()
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element());
        // After the delay of 1 s the way takes another second. At 1.5 s half of it is over, and
        // the curve gives 0.5 × 0.5 = 0.25.
        element.Add(new FadeAnimation(0, 1, fadeDuration: 2) { animationCurve = t => t * t, enableOnEnable = false }).SetupWithDelay(1);
        foreach (var (seconds, alpha) in new[] { (0.9f, 0), (0.6f, 0.25f) })
        {
            game.Tester.Wait(seconds);
            Assert.Equal(alpha, element.Alpha, 0.04f);
        }
    }

    [Theory, InlineData(false, 2.5f, 5), InlineData(true, 2.5f, -10), InlineData(true, 5, 10)]
    public void A_swing_rests_at_its_sides_and_its_reverse_only_before_it_begins(bool reverse, float seconds, float x)
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element());
        var swing = element.Add(
            new SwingAnimation(new(10, 0), new(20, 0), 4) { ease = Ease.Linear, delayDuration = 1, enableOnEnable = false });
        // The discard is there because C# does not allow a conditional expression as a statement.
        _ = reverse ? swing.SetupReverse() : swing.Setup();
        game.Tester.Wait(seconds);
        Assert.Equal(x, element.Position.X, 0.7f);
    }

    [Fact]
    public void A_label_keeps_its_prefix_and_suffix_in_another_language()
    {
        using var game = new TestGame();
        var texts = game.Get<ILocalizationManager>();
        var label = game.Host.Canvas.Add(new Text(new(), "loading") { Suffix = "!", InUpper = true });
        label.SetPrefix("> ");
        foreach (var language in new[] { LanguageType.en, LanguageType.de })
        {
            texts.ChangeLanguage(language);
            // Only the translated word is looked up again and put in capitals; the label joins the
            // parts anew for each language.
            Assert.Equal($"> {texts.Localize("loading").ToUpperInvariant()}!", label.Value);
        }
    }

    [Fact]
    public void Views_are_made_once_and_given_again_at_the_next_filling()
    {
        var parent = new Node();
        var views = new List<Node>();
        foreach (int count in new[] { 2, 3, 1 })
            for (int index = 0; index < count;)
                Assert.Same(parent.GetOrCreateViewInChildren(() => new Node(), views, ref index), parent.Children[index - 1]);
        // Three is the largest filling; the smaller ones before and after it add no views.
        Assert.Equal(3, parent.Children.Count);
    }

    [Fact]
    public void A_flip_that_is_stopped_lies_flat_and_keeps_its_face()
    {
        using var game = new TestGame();
        var card = game.Host.Canvas.Add(new Element());
        bool flipped = false;
        var flip = card.Add(new FlipAnimation(flipDuration: 1));
        flip.AnimateFlip(() => flipped = true);
        game.Tester.Wait(0.3f);
        // Stopped before the callback has run. The further second, longer than the whole flip,
        // shows that it does not come later.
        flip.StopAnimate();
        game.Tester.Wait(1);
        Assert.Equal((Vector2.One, false), (card.Scale, flipped));
    }

    [Fact]
    public void A_pulse_takes_other_sizes_and_a_turn_comes_back_in_another_time()
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element());
        var pulse = element.Add(new ScaleAnimation(2, 1, scaleDuration: 1) { loop = false, enableOnEnable = false });
        // A setup without loop ends at the start size and the reverse at the end size, so the two
        // overrides are what remains at 4 and at 3.
        pulse.Setup(overrideStartScale: 4);
        game.Tester.Wait(1);
        Assert.Equal(4, element.Scale.X);
        pulse.SetupReverse(overrideEndScale: 3);
        element.Add(new RotateAnimation(80, rotateDuration: 1) { loop = false, enableOnEnable = false })
            .SetupReverse(duration: 8, Ease.Linear);
        game.Tester.Wait(1);
        Assert.Equal(3, element.Scale.X);
        // One way takes 4 of the 8 seconds, so after 1 s a quarter of the 80 degrees is gone.
        Assert.Equal(60, element.Turn, 1f);
    }

    [Theory, InlineData(true, 1), InlineData(false, 0)]
    public void A_step_is_joined_to_the_last_or_waits_for_it(bool join, float alpha)
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element().Faded(0));
        // Joined, the fade runs beside the scaling and is done after 0.2 s. Appended, it begins
        // only after the full second of scaling, so at 0.5 s nothing is visible yet.
        element.Sequence().Append(element.ScaleTo(2, 1)).AppendOrJoin(element.FadeTo(1, 0.2f), join);
        game.Tester.Wait(0.5f);
        Assert.Equal(alpha, element.Alpha);
    }

    [Theory, InlineData(false, 0.5f), InlineData(true, 0)]
    public void A_loop_that_was_set_up_by_hand_goes_on_after_being_hidden_unless_it_was_stopped(bool stopped, float alpha)
    {
        using var game = new TestGame();
        var element = game.Host.Canvas.Add(new Element());
        var fade = element.Add(new FadeAnimation(0, 1, fadeDuration: 2) { ease = Ease.Linear, enableOnEnable = false });
        fade.Setup();
        if (stopped) fade.StopAnimate();
        element.Active = false;
        // `enableOnEnable` is off, so being shown does not start the motion by itself. It goes on
        // only because `Setup` was called and not taken back by a stop, which leaves the element
        // at 0.
        element.Active = true;
        game.Tester.Wait(0.5f);
        Assert.Equal(alpha, element.Alpha, 0.04f);
    }
}
