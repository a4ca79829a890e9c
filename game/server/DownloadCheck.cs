using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>A server's copy is a stranger's word: it may take the place of the local save only if this game can read all of it.</summary>
public sealed class DownloadCheck(StatesSerializer serializer, Log log)
{
    /// <summary>The states whose names the game knows, since names become files. Null when there is none, or one is unreadable.</summary>
    public Dictionary<string, string>? Accept(List<KeyValuePair<string, string>>? states)
    {
        var known = new Dictionary<string, string>();
        foreach (var (name, text) in states ?? [])
        {
            if (StateNames.All.Contains(name)) known[name] = text;
        }
        if (states?.Count > known.Count)
            log.Warn($"{states.Count - known.Count} states of the server's copy are unknown here, and were left out");
        return known.Count > 0 && known.All(state => IsReadable(state.Key, state.Value)) ? known : null;
    }

    bool IsReadable(string name, string text)
    {
        try
        {
            int version = (int?)JObject.Parse(text)[nameof(IWithVersionState.Version)] ?? 0;
            if (StateNames.TypeOf(name) is not { } type) return true;
            int current = type.IsAssignableTo(typeof(IWithVersionState)) ? StatesMigrator.CurrentVersionOf(type) : version;
            if (version > current) throw new NewerSaveException(type);
            // An older text has another shape, which only its migrations know.
            if (version == current) serializer.DeserializeAs(type, text);
            return true;
        }
        catch (Exception e)
        {
            log.Warn($"the server's {name} cannot be used: {e.Message.OneLine(200)}");
            return false;
        }
    }
}
