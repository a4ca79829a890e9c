using System.IO.Compression;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Tests.Game.Core;

/// <summary>A save knows members by their names: one that is renamed begins anew for every player, and nothing complains.</summary>
public sealed class SavedNamesTests
{
    sealed class GameTypes : DefaultSerializationBinder
    {
        public override Type BindToType(string? assembly, string name) => typeof(IState).Assembly.GetType(name, throwOnError: true)!;
    }

    static readonly JsonSerializerSettings strict = new()
    {
        MissingMemberHandling = MissingMemberHandling.Error, TypeNameHandling = TypeNameHandling.Auto, SerializationBinder = new GameTypes(),
    };

    /// <summary>The fixture is of a player who has begun with everything. What it misses gets its old name back, as a JsonProperty.</summary>
    [Fact]
    public void Whatever_an_earlier_save_holds_is_still_read()
    {
        string place = Directory.CreateTempSubdirectory("ironwake").FullName;
        ZipFile.ExtractToDirectory(Path.Combine(AppContext.BaseDirectory, "fixtures", "full-dock-player.zip"), place);
        var loop = new MainLoop();
        using (var folder = new SafeFolder(place, loop.Log))
        {
            var files = new LocalSaveProvider(folder, new("", place), new(folder, loop.Log, loop.Events), loop.Log);
            Directory.GetFiles(Path.Combine(place, "SaveData"), "*.binx").Select(file => Path.GetFileNameWithoutExtension(file))
                .Select(name => FaultOf(name, files.Load(name, text => text)!)).OfType<string>().AssertNone();
        }
        Directory.Delete(place, true);
    }

    static string? FaultOf(string name, string text)
    {
        var state = typeof(IState).Assembly.GetType(name, throwOnError: true)!;
        if (state.IsAssignableTo(typeof(IWithVersionState)) && (int?)JObject.Parse(text)["Version"] < StatesMigrator.CurrentVersionOf(state))
            return null;        // a migration knows the old names
        try
        {
            JsonConvert.DeserializeObject(text, state, strict);
            return null;
        }
        catch (JsonSerializationException e) { return $"{name}: {e.Message}"; }
    }
}
