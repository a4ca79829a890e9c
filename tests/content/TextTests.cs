using System.Text.RegularExpressions;
using Moments;
using Tests.Game;

namespace Tests.Content;

public partial class TextTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");
    static readonly Dictionary<string, string> english = Read("en");

    public static TheoryData<string> OtherLanguages =>
        [.. Directory.GetDirectories(folder).Select(path => Path.GetFileName(path)).Where(name => name != "en")];

    [Theory, MemberData(nameof(OtherLanguages))]
    public void Every_language_has_the_English_keys_with_their_placeholders_and_colours(string language)
    {
        var texts = Read(language);
        var faults = english.Keys.Union(texts.Keys).Select(key => (english.GetValueOrDefault(key), texts.GetValueOrDefault(key)) switch
        {
            (null, _) => $"{key} is not in en",
            (_, null) or ({ Length: > 0 }, "") => $"{key} is missing",
            var (original, text) when Marks(original) != Marks(text) => $"{key} has [{Marks(text)}], in en [{Marks(original)}]",
            var (original, text) when text == original && Word().Count(Mark().Replace(text, "")) > 2 => $"{key} is still English",
            _ => null,
        }).OfType<string>().ToArray();
        Assert.True(faults.Length == 0, $"content/texts/{language}:\n{string.Join('\n', faults)}");

        static string Marks(string text) => string.Join(' ', Mark().Matches(text).Select(mark => mark.Value).Order(StringComparer.Ordinal));
    }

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

    static Dictionary<string, string> Read(string language) => TextTable.Read(Path.Combine(folder, language)).Texts;

    [GeneratedRegex(@"\{[^}]*\}|<[^>]*>")]
    private static partial Regex Mark();

    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();
}
