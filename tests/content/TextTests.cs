using System.Text.RegularExpressions;
using Moments;
using Tests.Game;

namespace Tests.Content;

public partial class TextTests
{
    /// <summary>The settings open over the dock and over a paused battle.</summary>
    [Theory, InlineData("BusyHub", false), InlineData("CrowdedRun", true)]
    public void Nothing_behind_the_settings_stays_English(string name, bool pause)
    {
        var moment = Moment.All.First(m => m.ToString() == name);
        using var game = new TestGame(moment);
        moment.Play(game.Tester);
        if (pause) game.Tester.Do(() => game.Get<UiWindowsManager>().Show<UI.Battles.InGamePauseWindow>());
        game.Tester.Wait();
        var before = Shown().ToArray();

        game.Tester.Do(() => game.Get<IGameSettingsProvider>().Language = LanguageType.de);
        game.Host.Canvas.Draw();            // as a screen does in each frame
        game.Tester.Wait(0.1f);

        Assert.NotEmpty(before);
        Assert.Empty(Shown().Intersect(before));

        IEnumerable<string> Shown() => game.Host.Canvas.FindAll<Text>().Where(text => text.ActiveInTree && !text.Style.Plain)
            .Select(text => text.Value).Where(text => Word().IsMatch(text));
    }

    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();
}
