/*
 * Copies a content folder into a temporary one and rewrites two economy files in the copy, so the
 * content passed in stays as it was. Hand `Folder` on to whatever should play with the grown
 * rewards, and call `Dispose` only when that has finished, because it deletes the whole copy.
 */
using System.Text.Json.Nodes;

namespace Moments;

/// <summary>The shipped content with all rewards twice as large, also those that do not grow with the town today.</summary>
public sealed class GrownTown : IDisposable
{
    const string Economy = "definitions/economy/";

    public GrownTown(string content)
    {
        foreach (string file in Directory.GetFiles(content, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(Folder, Path.GetRelativePath(content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        var things = Moment.ContentOf(new(content, "")).Definitions.GetAllOf<GameResource>().Select(thing => (JsonNode)thing.Id);
        var scale = new JsonObject
        {
            ["resourcesWithoutConstCount"] = new JsonArray([.. things]),
            ["rewardScales"] = new JsonArray(new JsonObject { ["multiplier"] = 2 }),
        };
        File.WriteAllText(
            Path.Combine(Folder, Economy, "RewardScalesConfig.json"), new JsonObject { ["Town_Scale"] = scale }.ToJsonString());
        string sources = Path.Combine(Folder, Economy, "GlobalRewardScalableConfig.json");
        // This works on the plain text: `[] }` becomes `["Town_Scale"] }`, while a list with
        // entries, or with other spacing before the brace, stays unchanged.
        File.WriteAllText(sources, File.ReadAllText(sources).Replace("[] }", "[\"Town_Scale\"] }"));
    }

    /// <summary>
    /// Initializers run before the constructor's body, so the folder exists when copying starts.
    /// </summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("ironwake").FullName;

    public void Dispose() => Directory.Delete(Folder, true);
}
