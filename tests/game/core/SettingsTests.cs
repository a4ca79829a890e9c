/*
 * Checks the player's settings through the panel that shows them, and the countdown that windows
 * share. The panel tests open it with SettingsMoment, act by taps or by a slider's Changed, and
 * then compare the settings with what the panel and the game loop show. Countdown is a minimal
 * window whose time left the test sets by hand.
 */
using Moments;
using static Art.Kit;

namespace Tests.Game.Core;

public class SettingsTests
{
    [Theory, InlineData(0, -80), InlineData(0.8f, -12), InlineData(1.5f, 5)]
    public void A_slider_is_linear_in_decibels(float value, float decibels) =>
        Assert.Equal(decibels, GameSettingsProvider.ConvertToMixerVolumeValue(value), 3);

    [Fact]
    public void The_quality_goes_round_and_the_world_waits_until_a_tap_beside_the_panel()
    {
        using var game = new TestGame();
        var settings = game.Get<IGameSettingsProvider>();
        var tester = game.Tester;
        settings.Quality = GraphicQuality.High;
        new SettingsMoment().Play(tester);
        foreach (var next in new[] { GraphicQuality.Ultra, GraphicQuality.Low, GraphicQuality.Mid })
        {
            // The button is found by the text of the present quality, so its label has to follow
            // every change or the next tap finds nothing.
            tester.Tap(game.Get<ILocalizationManager>().Localize($"quality_{settings.Quality}"));
            // A time scale of 0 means that the world stands still as long as the panel is open.
            Assert.Equal((next, 0), (settings.Quality, game.Host.Loop.TimeScale));
        }
        // The small element in the corner gives the tap a target away from the visible panel.
        tester.Tap(tester.Find<SettingsPanel>().Add(new Element().Size(10).At(TopLeft, 10, 10)));
        Assert.Equal((false, 1), (game.Get<UiWindowsManager>().IsActive<SettingsPanel>(), game.Host.Loop.TimeScale));
    }

    [Fact]
    public void Who_moves_a_slider_hears_the_game_again_that_the_menu_has_muted()
    {
        using var game = new TestGame();
        var settings = game.Get<IGameSettingsProvider>();
        settings.SoundOn = false;
        new SettingsMoment().Play(game.Tester);
        Slider[] sliders = [.. game.Tester.Find<SettingsPanel>().FindAll<Slider>()];
        Assert.All(sliders, slider => Assert.Equal(0, slider.Value));
        // Only the second slider is moved. The first goes from 0 to 0.8 as well, because the sound
        // as a whole is switched on again.
        game.Tester.Do(() => sliders[1].Changed!(0.5f));
        game.Tester.Wait();
        Assert.Equal((true, 0.8f, 0.5f), (settings.SoundOn, sliders[0].Value, sliders[1].Value));
    }

    sealed class Countdown : WindowWithVisualTimer
    {
        public readonly Text Clock = Label();

        public Countdown() => TimerTexts.Add(Frame("claim", width: 600).Add(Clock));

        public int SecondsLeft { get; set; }
        public int Ends { get; private set; }

        protected override TimeSpan GetTimeLeft() => TimeSpan.FromSeconds(SecondsLeft);
        /// <summary>
        /// Counts how often the base class reports that the time has run out.
        /// </summary>
        protected override void UpdateState() => Ends++;
    }

    [Fact]
    public void A_countdown_ends_once_for_each_time_that_it_runs_out()
    {
        using var game = new TestGame();
        var window = game.Get<UiWindowsManager>().Show<Countdown>();
        // Going from 61 to 0 ends it once and leaves the last text standing; -5 is still the same
        // end. The 9 starts a new time, so the following 0 counts as the second end.
        foreach (var (left, ends, shown) in new[] { (61, 0, "01:01"), (0, 1, "01:01"), (-5, 1, "01:01"), (9, 1, "00:09"), (0, 2, "00:09") })
        {
            window.SecondsLeft = left;
            game.Tester.Wait(0.1f);
            Assert.Equal((ends, shown), (window.Ends, window.Clock.Value));
        }
    }
}
