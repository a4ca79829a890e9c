/*
 * Checks how JSON files become definitions, and what is said about files that are wrong. The tests
 * write files into a temporary folder of their own, read them with DefinitionReader against the
 * small classes below, and compare the resulting objects or the fault messages with file and line.
 * Some pass the result on to DefinitionAudit, which looks for missing assets, wrong names and
 * unused definitions; the last two cover orphaned texts and translations. The classes are nested
 * here so that the reader finds them in the test assembly.
 */
namespace Tests.Engine;

public sealed class DefinitionTests : IDisposable
{
    sealed class Ware : Definition
    {
        [Names(Asset.Picture)] public required string Icon { get; init; }
        public int Grade { get; init; }
        /// <summary>
        /// Belongs to the audit, not to reading: this fault appears in the results of
        /// DefinitionAudit.Run. Compare Check in Tool, whose faults come from
        /// DefinitionReader.Read.
        /// </summary>
        protected override void Audit(DefinitionsProvider all, Action<string> fault) { if (Icon == "bell") fault("bells are not sold"); }
    }

    sealed class Tool : Definition
    {
        public int Might { get; init; }
        public Rule? Rule { get; init; }
        public Blueprint<Rule>? Work { get; init; }
        protected override void Check(Action<string> fault) { if (Might <= 0) fault("Might must be above 0"); }
    }

    /// <summary>
    /// IDefinitionSingle allows one Calendar in the whole content, which can then be fetched
    /// without an id.
    /// </summary>
    sealed class Calendar : Definition, IDefinitionSingle { public required Day[] Days { get; init; } }
    sealed class Day { public Gift[] Rewards { get; init; } = []; }
    /// <summary>
    /// `Shows` is written as an id, while `Instead` holds whole calendars that serve as
    /// replacements.
    /// </summary>
    sealed class Poster : Definition
    {
        public required Calendar Shows { get; init; }
        public Calendar[] Instead { get; init; } = [];
    }

    abstract class Rule;
    /// <summary>
    /// A generic step between Rule and Recipe, so that the reader has to find heirs and inherited
    /// members through it.
    /// </summary>
    abstract class Rule<T> : Rule { public HashSet<T> Days { get; init; } = []; }

    /// <summary>
    /// `count` can be set only through the constructor, and 7 shows that it was left out. `At`
    /// starts as One rather than null, so that a written null can be told from a missing member.
    /// </summary>
    sealed class Recipe(int count = 7) : Rule<DayOfWeek>
    {
        public int Count => count;
        public Vector2? At { get; init; } = Vector2.One;
        public TimeSpan Wait { get; init; }
        public IReadOnlyDictionary<DayOfWeek, Tool> ByDay { get; init; } = null!;
    }

    sealed class Gift
    {
        public Ware? Resource { get; init; }
        public int Count { get; init; }
        /// <summary>
        /// The strings stay strings, and reading does not look them up. The audit checks that each
        /// is the id of a Tool.
        /// </summary>
        [Names<Tool>] public string[] Tools { get; init; } = [];
    }

    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void Every_fault_is_told_at_once_with_its_place()
    {
        // A file in a class's folder holds one definition and gives it its id. A file named after
        // the class, like Ware.json, holds several under their ids.
        Write("Ware/coin", """{ "Icon": "coin" }""");
        Write("Ware/gem", """{ "Icon": "gem" }""");
        Write("Ware/ore", """{ "Icon": "ore", "Colour": 3 }""");
        Write("Ware/scrap", "{ \n \"Grade\": 1 \n}");
        Write("Ware", "{ \n \"iron\": { \"Icon\": \"scrap\", \"Size\": 3 } }");
        // Lacks its "Days" and still counts as the one Calendar, so week.json is reported as one
        // too many.
        Write("Calendar/last", "{}");
        // Ids are shared by all classes, so this Tool and the Ware "gem" collide.
        Write("Tool/gem", """{ "Might": 1 }""");
        Write("Tool/stick", """{ "Might": 0 }""");
        Write("Tool/club", """{ "Might": 5, "Rule": { "Kind": "File" } }""");
        // Gives two faults, as a bad value does not stop the reader from looking at the rest of
        // the file.
        Write("Tool/spoon", """{ "Might": 1.5, "Id": "fork" }""");
        Write("Tool", "{ \n \"rake\": {}");
        // Refers to "rake" in the file that breaks off. The expected list has no fault for it,
        // since the cause is already told.
        Write("Tool/hoe", """{ "Might": 1, "Rule": { "Kind": "Recipe", "ByDay": { "Monday": "rake" } } }""");
        Write("Pets/cat", "{}");
        Write("Calendar/week", """
            { "Days": [
                { "Rewards": [{ "Resource": "coin", "Count": "many" }] },
                { "Rewards": [{ "Resource": "coins" }] },
                { "Rewards": [{ "Resource": "stick" }] }
            ] }
            """);
        // Sorted, so that the test does not depend on the order in which files are read.
        var faults = DefinitionReader.Read(folder, typeof(Ware).Assembly).Faults.Select(f => f.ToString())
            .Order(StringComparer.Ordinal).ToArray();
        Assert.Equal(
            [
                "Calendar/last.json(1): a Calendar needs its \"Days\"",
                "Calendar/week.json(0): there may be only one Calendar, and \"last\" is one",
                "Calendar/week.json(2): a number belongs here, without quotes, not \"many\"",
                "Calendar/week.json(3): there is no Ware \"coins\"",
                "Calendar/week.json(4): \"stick\" is a Tool, not a Ware",
                "Pets/cat.json(0): \"Pets\" is no Definition",
                "Tool.json(2): the file ends too soon",
                "Tool/club.json(1): \"File\" is no Rule",
                "Tool/spoon.json(1): \"1.5\" is no Int32",
                "Tool/spoon.json(1): a Tool has no \"Id\"",
                "Tool/stick.json(0): Might must be above 0",
                "Ware.json(2): a Ware has no \"Size\"",
                "Ware/gem.json(0): the id \"gem\" is taken by a Tool in Tool/gem.json",
                "Ware/ore.json(1): a Ware has no \"Colour\"",
                "Ware/scrap.json(1): a Ware needs its \"Icon\"",
            ],
            faults);
    }

    [Fact]
    public void An_unreadable_file_is_reported_without_faults_in_what_depends_on_it()
    {
        // The comma before "rake" is missing, so the file cannot be read. The axe, which builds on
        // it, and the saw, which refers to both, must not add faults of their own; nor must the
        // calendar that names the unreadable gem.
        Write("Tool", """{ "Sharp_Base": { "Might": 4 } "rake": {} }""");
        Write("Tool/axe", """{ "Like": "Sharp_Base" }""");
        Write("Ware/gem", """{ "Icon" "gem" }""");
        Write("Calendar/week", """{ "Days": [{ "Rewards": [{ "Resource": "gem" }] }] }""");
        Write("Tool/saw", """{ "Might": 1, "Rule": { "Kind": "Recipe", "ByDay": { "Monday": "rake", "Friday": "axe" } } }""");
        Assert.Equal(["Tool.json", "Ware/gem.json"], DefinitionReader.Read(folder, typeof(Ware).Assembly).Faults.Select(f => f.File));
    }

    [Theory]
    [InlineData("""{ "Days": [{ "Rewards": new X() }, "k"] }""", "\"new\" is no value")]
    [InlineData("""{ "Days": [], "Days": [] }""", "\"Days\" is there twice")]
    [InlineData("""{ "Days": [{ "Rewards": [{ "Count": {} }] }] }""", "a Int32 has no members to write")]
    [InlineData("""{ "Days": { "Length": 500000000 } }""", "a Day[] has no members to write")]
    public void What_a_stranger_might_write_is_a_fault(string json, string fault)
    {
        Write("Calendar/week", json);
        // Single also demands that nothing follows from the first mistake: in the first case the
        // stray "k" behind `new` adds no second fault.
        Assert.Equal(fault, Assert.Single(DefinitionReader.Read(folder, typeof(Ware).Assembly).Faults).Message);
    }

    [Fact]
    public void Values_of_every_form_are_read()
    {
        // Covers comments, member names in another case ("might"), a constructor argument, a
        // vector as a list, and a reference from the axe to the saw, which comes after it.
        Write("Tool", """
            { // comments may stand anywhere
              "axe": { "might": 2,
                "Rule": { "Kind": "Recipe", "count": 3, "At": [1, 2.5], "Wait": "00:01:30", "ByDay": { "Monday": "saw" } } },
              "saw": { "Might": 1, "Rule": { "Kind": "Recipe", "Days": ["Friday", "Sunday"], "At": null },
                "Work": { "Kind": "Recipe", "count": 5, "Days": ["Monday"] } } }
            """);
        var (all, faults) = DefinitionReader.Read(folder, typeof(Ware).Assembly);
        Assert.Empty(faults);
        var axe = (Recipe)all.Get<Tool>("axe").Rule!;
        var saw = (Recipe)all.Get<Tool>("saw").Rule!;
        Assert.Equal((3, new Vector2(1, 2.5f), 90, all.Get<Tool>("saw")),
            (axe.Count, axe.At, axe.Wait.TotalSeconds, axe.ByDay[DayOfWeek.Monday]));
        // The saw leaves out `count` and gets 7, but writes `At` as null, which replaces the
        // default One.
        Assert.Equal((7, null, "Friday Sunday"), (saw.Count, saw.At, string.Join(' ', saw.Days)));
        // Work is a blueprint: each Make builds a new Recipe from the same JSON. The sets must
        // differ, or a change to one made object would show in the next.
        var made = new[] { 1, 2 }.Select(_ => (Recipe)all.Get<Tool>("saw").Work!.Make()).ToArray();
        Assert.NotSame(made[0].Days, made[1].Days);
        Assert.All(made, work => Assert.Equal((5, DayOfWeek.Monday), (work.Count, Assert.Single(work.Days))));
        // The abstract Rule<T> in between is not listed as an heir.
        Assert.Equal([typeof(Recipe)], TypeIndex.Of(typeof(Rule).Assembly).HeirsOf(typeof(Rule)));
    }

    [Fact]
    public void The_last_replacement_of_settings_holds_for_whoever_refers_to_them()
    {
        Write("Calendar/week", """{ "Days": [{}] }""");
        Write("Poster", """
            { "hall": { "Shows": "week" },
              "porch": { "Shows": "week", "Instead": [{ "Days": [{}, {}] }, { "Days": [{}, {}, {}] }] } }
            """);
        // The last argument picks replacements out of what has been read. The porch offers
        // calendars of two and three days, and the later one wins.
        var (all, faults) = DefinitionReader.Read(folder, typeof(Ware).Assembly, static all => all.Get<Poster>("porch").Instead);
        Assert.Empty(faults);
        // The replacement has no id of its own in the JSON and takes over "week" from the calendar
        // it replaces.
        Assert.Equal(("week", 3), (all.Get<Calendar>().Id, all.Get<Calendar>().Days.Length));
        // Both posters must hold the new object itself, though they were written with the id of
        // the old one.
        Assert.All(all.GetAllOf<Poster>(), poster => Assert.Same(all.Get<Calendar>(), poster.Shows));
    }

    [Fact]
    public void A_definition_builds_on_a_base_that_is_none_itself()
    {
        // "Like" merges member by member, also inside "Rule": the axe keeps Kind and `At` from the
        // base. A list is replaced as a whole, so the axe has two Days, not three. "might" in the
        // saw overrides "Might" from the base.
        Write("Tool", """
            { "Sharp_Base": { "Might": 4, "Rule": { "Kind": "Recipe", "At": [1, 2], "Days": ["Friday"] } },
              "axe": { "Like": "Sharp_Base", "Rule": { "Days": ["Monday", "Sunday"] } },
              "saw": { "Like": "Sharp_Base", "might": 2 } }
            """);
        var (all, faults) = DefinitionReader.Read(folder, typeof(Ware).Assembly);
        Assert.Empty(faults);
        var axe = all.Get<Tool>("axe");
        var saw = all.Get<Tool>("saw");
        var rules = new[] { axe, saw }.Select(tool => (Recipe)tool.Rule!).ToArray();
        Assert.Equal((4, 2, 2, 1), (axe.Might, saw.Might, rules[0].Days.Count, rules[1].Days.Count));
        Assert.All(rules, rule => Assert.Equal(new Vector2(1, 2), rule.At));
        // The base lends its members but cannot be fetched as a Tool.
        Assert.Null(all.TryGet<Tool>("Sharp_Base"));
    }

    [Fact]
    public void The_audit_follows_references_and_names_and_tells_what_is_unused_or_missing()
    {
        Write("Ware", """
            { "coin": { "Icon": "coin" },
              "gem": {
                "Icon": "gme" },
              "ore": { "Icon": "" } }
            """);
        // One tool for each way to be used: the axe is named in a reward, the saw is given as
        // named in code, and nothing names the awl.
        Write("Tool", """{ "axe": { "Might": 1 }, "saw": { "Might": 1 }, "awl": { "Might": 1 } }""");
        // The second day writes a Ware in place instead of an id, so its faults carry this file's
        // name and line. It also names "ore" as a Tool; being a Ware, it is reported there and
        // still counts as unused.
        Write("Calendar/week", """
            { "Days": [
                { "Rewards": [{ "Resource": "coin" }, { "Resource": "gem", "Tools": ["axe"] }] },
                { "Rewards": [{ "Resource": { "Icon": "bell" }, "Tools": ["ore"] }] }
            ] }
            """);
        var all = DefinitionReader.Read(folder, typeof(Ware).Assembly).Definitions;
        // Not sorted first, so the order in which Run gives its faults is checked too. An empty
        // Icon, as the ore has, asks for no picture.
        Assert.Equal(
            [
                "Calendar/week.json(3): there is no picture \"bell\"",
                "Calendar/week.json(3): there is no Tool \"ore\"",
                "Calendar/week.json(3): bells are not sold",
                "Tool.json(1): nothing uses the Tool \"awl\": name it, as others are in Calendar/week.json, or delete it",
                "Ware.json(3): there is no picture \"gme\"",
                "Ware.json(4): nothing uses the Ware \"ore\": name it, as others are in Calendar/week.json, or delete it",
            ],
            DefinitionAudit.Run(all, folder, (_, name) => name == "coin", namedInCode: "saw").Select(fault => fault.ToString()));
    }

    [Fact]
    public void Members_are_spelt_in_one_way_and_ids_as_one_likes()
    {
        // Reading accepts both spellings of a member, but the audit wants one. The id "WORK" and
        // the member "Work" differ only in case and must not be confused.
        Write("Tool", """
            { "axe": { "Might": 1 }, "saw": { "Might": 1 }, "WORK": { "Might": 1, "Work": null },
              "awl": { "might": 1 } }
            """);
        var all = DefinitionReader.Read(folder, typeof(Ware).Assembly).Definitions;
        // All four ids are given as named in code, to keep faults about unused tools out of the
        // result.
        Assert.Equal(
            ["Tool.json(2): \"might\" is spelt \"Might\" in other files"],
            DefinitionAudit.Run(all, folder, (_, _) => true, "axe", "saw", "WORK", "awl").Select(fault => fault.ToString()));
    }

    [Fact]
    public void Only_texts_named_after_definitions_can_be_orphaned()
    {
        Write("Ware",
            """{ "Cellar_Lock": { "Icon": "" }, "Attic_Lock": { "Icon": "" }, "summer_sale": { "Icon": "" }, "Bell": { "Icon": "" } }""");
        string[] keys =
        [
            "Cellar_Lock_desc", "Attic_Lock_desc", "summer_sale_title", "Bell_Lock_desc", "Barn_Lock_desc",
            "window_sale_title", "Barn_Lock_hint", "Lock_desc", "Barn_Lock", "barn",
        ];
        // Barn_Lock_desc ends like the texts of Cellar_Lock and Attic_Lock, but no definition is
        // called Barn_Lock or Barn. Bell_Lock_desc ends the same way and is spared, since there is
        // a definition Bell.
        Assert.Equal(["Barn_Lock_desc"], OrphanTexts.Among(keys, DefinitionReader.Read(folder, typeof(Ware).Assembly).Definitions));
    }

    [Fact]
    public void Every_language_has_the_English_texts_with_their_placeholders_and_colours()
    {
        // Each key but one stands for a different fault. "title" is the same word in both
        // languages and gives none, unlike the sentence under "door". "tip" is wrong on both
        // sides, with a number missing in English and an open brace in German.
        Write("en/shop", """{ "door": "Closed for lunch", "price": "{0} pence", "title": "Shop", "bell": "Ring!", "tip": "{1} each" }""");
        Write("de/shop", """
            { "door": "Closed for lunch", "price": "<color=#FFDE52>{0}</color> Pfennig",
              "title": "Shop", "lamp": "Aus", "tip": "Je {0" }
            """);
        Assert.Equal(
            [
                "de/shop.json(0): \"bell\" is not there in de",
                "de/shop.json(1): \"door\" is still English",
                "de/shop.json(1): \"price\" has [</color> <color=#FFDE52> {0}], but in en [{0}]",
                "de/shop.json(2): \"lamp\" is not there in en",
                "de/shop.json(2): \"tip\" has a {, } or < that belongs neither to {0} nor to <color=#RRGGBB>",
                "en/shop.json(1): \"tip\" has a {1}, but not all numbers before it",
            ],
            Translations.FaultsIn(folder).Select(fault => fault.ToString()).Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// The id may hold a folder: "Ware/coin" becomes coin.json in Ware, and "Ware" becomes
    /// Ware.json in the root. The folder is made first because WriteAllText does not create it.
    /// </summary>
    void Write(string id, string json)
    {
        var file = Path.Combine(folder, id + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, json);
    }
}
