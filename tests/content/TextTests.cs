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

    [Theory, InlineData(LanguageType.en), InlineData(LanguageType.de)]
    public void No_two_of_a_kind_have_the_same_name(LanguageType language)
    {
        using var game = new TestGame();
        game.Tester.Do(() => game.Get<IGameSettingsProvider>().Language = language);
        var texts = game.Get<ILocalizationManager>();
        game.Get<DefinitionsProvider>().GetAllOf<Definition>().OfType<ILocalizableItem>()
            .Where(item => item is not (MetaOffer or PaidRoulette))     // no bottle tells what is in it; the first ride is one, too
            .Select(item => (Kind: KindOf(item.GetType()), Key: item.TitleLocalizationKey))
            .Concat(game.Get<MetaShopHelper>().Shelves.Select(shelf => (Kind: typeof(IShopShelf), Key: shelf.TitleKey)))
            .Distinct()
            .Where(item => texts.TryLocalize(item.Key, out _))
            .GroupBy(item => (item.Kind, Name: texts.Localize(item.Key)), item => item.Key)
            .Where(same => same.Count() > 1)
            .Select(same => $"\"{same.Key.Name}\" are {string.Join(" and ", same)}")
            .AssertNone();

        static Type KindOf(Type type) => type.BaseType!.IsAssignableTo(typeof(ILocalizableItem)) ? KindOf(type.BaseType!) : type;
    }

    [GeneratedRegex(@"\p{L}{2,}")]
    private static partial Regex Word();
}
