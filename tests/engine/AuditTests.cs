/*
 * Checks rules that hold for definitions of whatever class, with a small Boat class made for the
 * purpose. Each test hands AssertFaults the text of a Boat.json and the exact messages it expects;
 * the helper writes the file to a temporary folder, reads it and, if reading found nothing, runs
 * the audit.
 */
namespace Tests.Engine;

/// <summary>What the check asks of every class, whatever it is for.</summary>
public sealed class AuditTests : IDisposable
{
    sealed class Boat : Definition, IDefinitionRoot
    {
        public required string[] Crew { get; init; }
        public string[] Guests { get; init; } = [];
        public Flag? Flag { get; init; }
        public HashSet<string> Calls { get; init; } = [];
        [BoatCall] public string? Follows { get; init; }
        [BoatCall] public string[] Avoids { get; init; } = [];
    }

    /// <summary>
    /// Motto has no default and may not be null, so JSON must give it; Color and Song may be left
    /// out.
    /// </summary>
    sealed record Flag(string Motto, uint Color = 0, string? Song = null);

    /// <summary>
    /// Marks strings that must match one of the `Calls` of some Boat. The last argument is the
    /// wording used in the fault.
    /// </summary>
    sealed class BoatCallAttribute() : NamesMemberAttribute(typeof(Boat), nameof(Boat.Calls), "boat is called");

    readonly string folder = Directory.CreateTempSubdirectory("ironwake").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void A_needed_list_holds_something_and_a_record_has_what_may_not_be_null() => AssertFaults(
        """
        {
          "skiff": { "Crew": ["Otto"], "Guests": [], "Flag": { "Motto": "Row!" } },
          "barge": { "Crew": [], "Flag": { "Song": "shanty" } }
        }
        """,
        "Boat.json(3): a Boat needs something in its \"Crew\"",
        "Boat.json(3): a Flag needs its \"Motto\"");

    /// <summary>
    /// "Honk" is found although the barge that goes by it comes later, and an empty "Follows" names
    /// nobody and is no fault. "Hnok" is reported with its own line, 5, not with the line where the
    /// list begins.
    /// </summary>
    [Fact]
    public void A_name_that_is_no_id_leads_to_a_definition_that_goes_by_it() => AssertFaults(
        """
        {
          "skiff": { "Crew": ["Otto"], "Calls": ["Ahoy", "Toot"], "Follows": "Honk" },
          "barge": { "Crew": ["Mira"], "Calls": ["Honk"], "Follows": "", "Avoids": [
            "Toot",
            "Hnok"
          ] }
        }
        """,
        "Boat.json(5): no boat is called \"Hnok\"");

    [Theory]
    [InlineData("#FFDE52")]
    [InlineData("orange")]
    [InlineData("FFDE5")]
    public void A_colour_is_six_digits(string color) => AssertFaults(
        $$"""{ "skiff": { "Crew": ["Otto"], "Flag": { "Motto": "Row!", "Color": "{{color}}" } } }""",
        $"Boat.json(1): \"{color}\" is no number, and no colour as \"FFDE52\" is one");

    void AssertFaults(string boats, params string[] expected)
    {
        File.WriteAllText(Path.Combine(folder, "Boat.json"), boats);
        var (all, faults) = DefinitionReader.Read(folder, typeof(Boat).Assembly);
        // The audit runs only after a clean read, so faults from both steps never mix in one test.
        // The callback accepts every asset name.
        if (faults.Count == 0) faults = DefinitionAudit.Run(all, folder, (_, _) => true);
        Assert.Equal(expected, faults.Select(fault => fault.ToString()));
    }
}
