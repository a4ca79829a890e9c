/*
 * Listens to the dock and to a crowded fight through an Ear and compares their loudness with one
 * target, then checks only the peaks with both sliders at full.
 */
using Moments;
using Moments.Desk;

namespace Tests.Game.Core;

public class LoudnessTests
{
    const float Wanted = -20, Most = -1;       // LUFS and decibels; phones play games at -18, consoles at -23

    [Fact]
    public void The_dock_and_a_crowd_are_equally_loud_and_full_sliders_do_not_clip()
    {
        var moment = new CrowdedRunMoment();
        using var game = new TestGame(moment);
        var ear = new Ear(game.Host);
        Assert.InRange(Hear(() => game.Tester.Wait(15)), Wanted - 1.5f, Wanted + 1.5f);
        Assert.InRange(Hear(() => moment.Play(game.Tester)), Wanted - 1.5f, Wanted + 1.5f);

        var settings = game.Get<IGameSettingsProvider>();
        settings.MusicVolume = settings.SoundVolume = 1;
        // The loudness is not used here; what counts is the check of the peak inside Hear.
        Hear(() => CrowdedRunMoment.Fight(game.Tester, new(game.Tester), 3));

        float Hear(Action play)
        {
            // Otherwise the reading would still contain what was played before.
            ear.Heard.Clear();
            play();
            Assert.True(ear.PeakDb < Most, $"a peak of {ear.PeakDb:0.0} dB");
            return ear.Lufs;
        }
    }
}
