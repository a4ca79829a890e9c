/*
 * Turns each event into a JSON object on a line of its own and appends it to a file. Both Write
 * overloads end in the generic one, which builds the line in memory and hands it to Append, where
 * the file's size is checked first.
 */
using Newtonsoft.Json;

namespace Platform;

/// <summary>
/// Where all analytics end: one line of JSON each, in a file in the player's folder. A full file replaces the one before it.
/// </summary>
public sealed class AnalyticsJournal(PlatformFiles files, ITimeProvider time, Log log)
{
    public const string FileName = "analytics.jsonl";
    public const int MostBytes = 500_000;

    /// <summary>`to`: the collector that would have got it.</summary>
    public void Write<T>(string to, string name, IEnumerable<KeyValuePair<string, T>> parameters)
    {
        var line = new StringWriter();
        using var json = new JsonTextWriter(line);
        json.WriteStartObject();
        Put("time", time.GetTime());
        Put("to", to);
        Put("event", name);
        json.WritePropertyName("parameters");
        json.WriteStartObject();
        foreach (var (key, value) in parameters) Put(key, value);
        json.WriteEnd();
        json.WriteEnd();
        Append($"{line}\n");

        void Put(string key, object? value)
        {
            json.WritePropertyName(key);
            // WriteValue throws on types it does not know, so anything outside this list goes in
            // as its text.
            json.WriteValue(value is null or string or bool or int or long or float or double or DateTime ? value : value.ToString());
        }
    }

    public void Write(string to, string name, params (string Key, object? Value)[] parameters) =>
        Write(to, name, parameters.Select(pair => KeyValuePair.Create(pair.Key, pair.Value)));

    void Append(string line)
    {
        var file = new FileInfo(files.PathOf(FileName));
        try
        {
            var path = file.FullName;
            // The size is checked before appending, so a file of exactly 500,000 bytes still takes
            // one more line. MoveTo redirects the FileInfo to the new name, which is why the path
            // was read beforehand.
            if (file is { Exists: true, Length: > MostBytes }) file.MoveTo(path + ".old", overwrite: true);
            File.AppendAllText(path, line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A failed write loses its line but does not disturb the game.
            log.Error(this, e);
        }
    }
}
