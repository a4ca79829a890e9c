namespace Tests.Engine;

public sealed class DefinitionTests : IDisposable
{
    sealed class Ware : Definition
    {
        [Names(Asset.Picture)] public required string Icon { get; init; }
        public int Grade { get; init; }
    }

    sealed class Tool : Definition
    {
        public int Might { get; init; }
        public Rule? Rule { get; init; }
        protected override void Check(Action<string> fault) { if (Might <= 0) fault("Might must be above 0"); }
    }

    sealed class Calendar : Definition, IDefinitionSingle { public required Day[] Days { get; init; } }
    sealed class Day { public Gift[] Rewards { get; init; } = []; }
    abstract class Rule;

    sealed class Gift
    {
        public Ware? Resource { get; init; }
        public int Count { get; init; }
        [Names<Tool>] public string[] Tools { get; init; } = [];
    }

    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void Every_fault_is_told_at_once_with_its_place()
    {
        Write("Ware/coin", """{ "Icon": "coin" }""");
        Write("Ware/gem", """{ "Icon": "gem" }""");
        Write("Ware/ore", """{ "Icon": "ore", "Colour": 3 }""");
        Write("Ware/scrap", "{ \n \"Grade\": 1 \n}");
        Write("Ware", "{ \n \"iron\": { \"Icon\": \"scrap\", \"Size\": 3 } }");
        Write("Calendar/last", "{}");
        Write("Tool/gem", """{ "Might": 1 }""");
        Write("Tool/stick", """{ "Might": 0 }""");
        Write("Tool/club", """{ "Might": 5, "Rule": { "Kind": "File" } }""");
        Write("Pets/cat", "{}");
        Write("Calendar/week", """
            { "Days": [
                { "Rewards": [{ "Resource": "coin", "Count": "many" }] },
                { "Rewards": [{ "Resource": "coins" }] },
                { "Rewards": [{ "Resource": "stick" }] }
            ] }
            """);
        var faults = DefinitionReader.Read(folder, typeof(Ware).Assembly).Faults.Select(f => f.ToString()).Order(StringComparer.Ordinal).ToArray();
        Assert.Collection(faults,
            f => Assert.StartsWith("Calendar/last.json(1): Required property 'Days' not found", f),
            f => Assert.Equal("Calendar/week.json(0): there may be only one Calendar, and \"last\" is one", f),
            f => Assert.StartsWith("Calendar/week.json(2): Could not convert string to integer: many.", f),
            f => Assert.Equal("Calendar/week.json(3): there is no Ware \"coins\"", f),
            f => Assert.Equal("Calendar/week.json(4): \"stick\" is a Tool, not a Ware", f),
            f => Assert.Equal("Pets/cat.json(0): \"Pets\" is no Definition", f),
            f => Assert.Equal("Tool/club.json(1): \"File\" is no Rule", f),
            f => Assert.Equal("Tool/stick.json(0): Might must be above 0", f),
            f => Assert.StartsWith("Ware.json(2): Could not find member 'Size'", f),
            f => Assert.Equal("Ware/gem.json(0): the id \"gem\" is taken by a Tool", f),
            f => Assert.StartsWith("Ware/ore.json(1): Could not find member 'Colour'", f),
            f => Assert.StartsWith("Ware/scrap.json(3): Required property 'Icon' not found", f));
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
        Write("Tool", """{ "axe": { "Might": 1 }, "saw": { "Might": 1 }, "awl": { "Might": 1 } }""");
        Write("Calendar/week", """
            { "Days": [
                { "Rewards": [{ "Resource": "coin" }, { "Resource": "gem", "Tools": ["axe"] }] },
                { "Rewards": [{ "Resource": { "Icon": "bell" }, "Tools": ["ore"] }] }
            ] }
            """);
        var all = DefinitionReader.Read(folder, typeof(Ware).Assembly).Definitions;
        Assert.Equal(
            [
                "Calendar/week.json(3): there is no picture \"bell\"",
                "Calendar/week.json(3): there is no Tool \"ore\"",
                "Tool.json(1): nothing uses the Tool \"awl\"",
                "Ware.json(3): there is no picture \"gme\"",
                "Ware.json(4): nothing uses the Ware \"ore\"",
            ],
            DefinitionAudit.Run(all, folder, (_, name) => name == "coin", namedInCode: "saw").Select(fault => fault.ToString()));
    }

    void Write(string id, string json)
    {
        var file = Path.Combine(folder, id + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, json);
    }
}
