/*
 * Proves that settings replaced through ConfigsOverrideData behave like those they replace. The
 * fixture Twins copies the content once for the whole class, collects the settings of every single
 * kind from the copied files and writes them as overrides into one file. The tests then compare
 * ids, walk through all objects that the definitions reach, and play whole moments with that copy.
 * They share the folder, so a test must not change it.
 */
using System.Collections;
using System.Reflection;
using Moments;
using Newtonsoft.Json.Linq;

namespace Tests.Game.Core;

/// <summary>A copy of the content in which an identical twin, written in place, replaces each of the settings. Nobody may notice.</summary>
public sealed class TwinTests(TwinTests.Twins twins) : IClassFixture<TwinTests.Twins>
{
    [Fact]
    public void A_replacement_takes_over_the_id_and_what_belongs_to_it()
    {
        var shipped = Moment.ContentOf(new(Path.Combine(AppContext.BaseDirectory, "content"), "")).Definitions;
        var all = new GameContent(twins.Content).Definitions;
        // ConfigsOverrideData is a single itself but has no twin, hence the one that is added in
        // the last check.
        var singles = all.GetAllOf<IDefinitionSingle>().Cast<Definition>().Where(single => single is not ConfigsOverrideData).ToArray();
        var replacements = all.Get<ConfigsOverrideData>().ConfigOverrides.Select(pair => pair.config).ToArray();
        // Sorted on both sides, because the overrides stand in the order in which the files were
        // found.
        Assert.Equal(singles.Select(single => single.Id).Order(), replacements.Select(single => single.Id).Order());
        Assert.Equal(shipped.GetAllOf<IDefinitionSingle>().Count, singles.Length + 1);
    }

    /// <summary>The twins are identical, so they are known by the file in which they are written.</summary>
    [Fact]
    public void Whoever_refers_to_settings_meets_their_replacement()
    {
        using var game = new TestGame();
        var all = new GameContent(twins.Content).DefinitionsFor(game.Get<ITimeProvider>());
        // Compared by reference, since an original and its twin may count as equal and one would
        // then hide the other.
        var met = new HashSet<object>(ReferenceEqualityComparer.Instance);
        foreach (var definition in all.GetAllOf<Definition>()) Follow(definition);
        Assert.All(
            met.OfType<IDefinitionSingle>().Cast<Definition>(), one => Assert.Equal("core/ConfigsOverrideData.json", one.FaultOf("").File));

        void Follow(object? value)
        {
            // Add returns false for an object that was met before, which ends the walk where
            // objects refer to each other in a circle. Value types are not entered, so a reference
            // inside a struct is not followed.
            if (value is null or string || value.GetType().IsValueType || !met.Add(value)) return;
            // Lists are walked by their items, other objects by their fields if they come from the
            // game's assembly. GetFields leaves out the private fields of base classes.
            if (value is IEnumerable list) foreach (var item in list) Follow(item);
            else if (value.GetType().Assembly == typeof(GameContent).Assembly)
                foreach (var field in value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                    Follow(field.GetValue(value));
        }
    }

    /// <summary>Moments whose settings are sold, saved or shown by their ids.</summary>
    [Theory]
    [InlineData("BiscuitClub"), InlineData("CornerShop"), InlineData("Timetable"), InlineData("SeasonTicket"), InlineData("SnowedInTour")]
    public void The_game_plays_the_same_with_replaced_settings(string name)
    {
        var moment = Moment.All.First(moment => moment.ToString() == name);
        // The proof runs on the copied content, and an empty list of faults means that the twins
        // made no difference to it.
        Assert.Equal([], new Proof(moment, LanguageType.en, twins.Content).Faults);
    }

    public sealed class Twins : IDisposable
    {
        public Twins()
        {
            // The copy comes first, as the kinds are read from it and the overrides are written
            // into it. Content already has its folder, because property initializers run before
            // this body.
            Folders.Copy(Path.Combine(AppContext.BaseDirectory, "content"), Content);
            string definitions = Path.Combine(Content, "definitions");
            // The overrides are left out of the kinds, or they would be made to contain
            // themselves.
            var kinds = new GameContent(Content).Definitions.GetAllOf<IDefinitionSingle>().Select(single => single.GetType().Name)
                .Except([nameof(ConfigsOverrideData)]).ToHashSet();
            // Settings are written in two ways. A file named after its kind wraps the values in
            // one property, and Single throws if there are more. A file in a folder named after
            // the kind holds the values directly.
            var pairs = from file in Directory.GetFiles(definitions, "*.json", SearchOption.AllDirectories)
                        let kind = Path.GetFileNameWithoutExtension(file)
                        let folder = Path.GetFileName(Path.GetDirectoryName(file)!)
                        where kinds.Contains(kind) || kinds.Contains(folder)
                        let written = JObject.Parse(File.ReadAllText(file))
                        select kinds.Contains(kind) ? Pair(kind, (JObject)written.Properties().Single().Value) : Pair(folder, written);
            var overrides = new JObject
            {
                [nameof(ConfigsOverrideData)] = new JObject { [nameof(ConfigsOverrideData.ConfigOverrides)] = new JArray(pairs) },
            };
            // The lazy query has run by now, when JArray took in the pairs, so every file was read
            // before this one is written.
            File.WriteAllText(Path.Combine(definitions, "core", nameof(ConfigsOverrideData) + ".json"), overrides.ToString());
        }

        public string Content { get; } = Directory.CreateTempSubdirectory("ironwake").FullName;

        public void Dispose() => Directory.Delete(Content, true);

        static JObject Pair(string kind, JObject values)
        {
            // Added before the pair is built: wrapped values still belong to their file's object,
            // so Json.NET puts a copy into the pair, and a later change would not reach it.
            values.AddFirst(new JProperty("Kind", kind));
            return new() { ["name"] = kind + " twin", ["config"] = values };
        }
    }
}
