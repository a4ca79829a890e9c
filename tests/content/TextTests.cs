/*
 * Checks the shipped texts in two ways. Some tests start a TestGame, change its state through the
 * Tester and look at what the canvas or the localization manager then holds; others read the text
 * tables and definitions from the content folder, with no game running. Most gather offending keys
 * in a query and end in AssertNone, so that one run names each offender. The two generated
 * patterns at the end decide what counts as a word and as a placeholder.
 */
using System.Text.RegularExpressions;
using Art;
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
        // The array is needed because Shown() is lazy: without it the query would run again after
        // the switch and compare German with German.
        var before = Shown().ToArray();

        game.Tester.Do(() => game.Get<IGameSettingsProvider>().Language = LanguageType.de);
        game.Host.Canvas.Draw();            // as a screen does in each frame
        game.Tester.Wait(0.1f);

        // Guards the next check, which would also pass if nothing had been on the screen.
        Assert.NotEmpty(before);
        Assert.Empty(Shown().Intersect(before));

        IEnumerable<string> Shown() => game.Host.Canvas.FindAll<Text>().Where(text => text.ActiveInTree && !text.Style.Plain)
            .Select(text => text.Value).Where(text => Word().IsMatch(text));
    }

    [Theory, InlineData(LanguageType.en), InlineData(LanguageType.de)]
    public void No_two_of_a_kind_have_the_same_name(LanguageType language)
    {
        using var game = new TestGame();
        game.Tester.Do(() => game.Get<IGameSettingsProvider>().Language = language);
        var texts = game.Get<ILocalizationManager>();
        // Distinct comes before the grouping, so items that share one key count once. What remains
        // is two different keys of one kind that read the same in this language. Keys without a
        // text are skipped, as their names cannot be compared.
        game.Get<DefinitionsProvider>().GetAllOf<Definition>().OfType<ILocalizableItem>()
            .Where(item => item is not (MetaOffer or PaidRoulette))     // all bottles share a name, and so do the carousel's boards
            .Select(item => (Kind: KindOf(item.GetType()), Key: item.TitleLocalizationKey))
            .Concat(game.Get<MetaShopHelper>().Shelves.Select(shelf => (Kind: typeof(IShopShelf), Key: shelf.TitleKey)))
            .Distinct()
            .Where(item => texts.TryLocalize(item.Key, out _))
            .GroupBy(item => (item.Kind, Name: texts.Localize(item.Key)), item => item.Key)
            .Where(same => same.Count() > 1)
            .Select(same => $"\"{same.Key.Name}\" are {string.Join(" and ", same)}")
            .AssertNone();

        // Climbs to the highest base class that is still localizable, so that two subclasses of
        // one localizable base count as the same kind and may not share a name.
        static Type KindOf(Type type) => type.BaseType!.IsAssignableTo(typeof(ILocalizableItem)) ? KindOf(type.BaseType!) : type;
    }

    /// <summary>
    /// Finds the texts that a removed feature has left behind. Some keys are put together in code: out of an id, an enum's name or a
    /// prefix.
    /// </summary>
    [Fact]
    public void Every_text_is_said_by_the_code_or_by_a_definition()
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "content");
        var all = new GameContent(folder).Definitions;
        var said = Literals.Read();
        said.UnionWith(Enum.GetNames<Grade>());
        said.Add("sealed_count");       // for a `textFormat` that no shipped level uses
        // The audit runs for its callback: Note collects the text keys that definitions name, and
        // the faults it returns are not looked at. This has to happen before the keys are filtered
        // below.
        DefinitionAudit.Run(all, Path.Combine(folder, "definitions"), Note, Levels.BattleScene.Yard);
        var types = TypeIndex.Of(typeof(GameContent).Assembly);
        const int ShortestStart = 4;
        TextTable.Read(Path.Combine(folder, "texts", "en")).Texts.Keys
            .Where(key => !said.Contains(key) && !Starts(key).Any(
                start => said.Contains(start) || all.TryGet<Definition>(start) != null || types.Named(start).Length > 0))
            .Select(key => $"nothing says {key}").AssertNone();

        // Returning true tells the audit that the asset exists.
        bool Note(Asset asset, string name)
        {
            if (asset == Asset.Text) said.Add(name);
            return true;
        }

        // Gives the beginnings of a key from four letters up to all but the last: "bench_needs"
        // gives "benc" to "bench_need". A key of four letters or fewer has none and must be said
        // in full.
        static IEnumerable<string> Starts(string key) => Enumerable.Range(0, key.Length).Skip(ShortestStart).Select(end => key[..end]);
    }

    /// <summary>Where the order differs, two numbers were swapped, or the language wants it so: then the text is listed here.</summary>
    [Fact]
    public void Numbers_come_in_the_same_order_in_each_language()
    {
        string[] otherwise = ["bench_needs"];
        var folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");
        var german = TextTable.Read(Path.Combine(folder, "de")).Texts;
        TextTable.Read(Path.Combine(folder, "en")).Texts
            .Where(text => !otherwise.Contains(text.Key) && !NumbersIn(text.Value).SequenceEqual(NumbersIn(german[text.Key])))
            .Select(text => text.Key).AssertNone();

        // Keeps the first appearance of each number, so "{1} of {0}, {1}" gives "{1" and "{0". A
        // language may therefore repeat a number without a fault.
        static IEnumerable<string> NumbersIn(string text) => Number().Matches(text).Select(number => number.Value).Distinct();
    }

    /// <summary>Texts come from servers, too, and from whoever changes them.</summary>
    [Fact]
    public void A_text_that_cannot_be_filled_or_coloured_is_drawn_all_the_same()
    {
        using var game = new TestGame();
        var text = game.Host.Canvas.Add(new Text(Skin.Label));
        text.Say("loading_patch", 3);       // asks for two numbers
        game.Host.Canvas.Draw();
        // With too few numbers the text falls back to its unfilled form, and exactly one fault
        // that names the key is recorded.
        Assert.Equal(game.Get<ILocalizationManager>().Localize("loading_patch"), text.Value);
        Assert.Contains("loading_patch", Assert.Single(game.TakeFaults()).Text);

        var ruler = new Desktop.Ruler();
        // Tags take up no width, whether nested or with an empty colour, so both strings must
        // measure the same.
        Assert.Equal(
            ruler.Measure("Ahoy there!", Skin.Label, width: 0),
            ruler.Measure("<color=orange>Ahoy <color=>there</color></color>!", Skin.Label, width: 0));
    }

    /// <summary>
    /// Two letters in a row make a word. Texts such as "12/30" or "x3" are left out, since they may
    /// stay the same in both languages.
    /// </summary>
    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Number();
}
