using Newtonsoft.Json;

namespace IronwakeServer;

/// <summary>
/// A file that the operator edits: read when first needed, and again when it changed. A broken one leaves the last good one in force.
/// </summary>
sealed class EditedFile<TWritten, T>(string path, T empty, Func<TWritten, T> accept, Action<Exception> log)
{
    const int MillisecondsBetweenLooks = 1000;

    T value = empty;
    DateTime written;
    long nextLook = long.MinValue;

    public T Value
    {
        get
        {
            lock (accept)
            {
                if (Environment.TickCount64 < nextLook) return value;
                nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
                if (File.Exists(path) && File.GetLastWriteTimeUtc(path) is var last && last != written) Read(last);
                return value;
            }
        }
    }

    void Read(DateTime lastWritten)
    {
        written = lastWritten;
        var strictSettings = new JsonSerializerSettings
        {
            DateTimeZoneHandling = DateTimeZoneHandling.Utc,
            MissingMemberHandling = MissingMemberHandling.Error,
            NullValueHandling = NullValueHandling.Ignore,           // as if it were left out: an error where something is required
        };
        try
        {
            value = accept(JsonConvert.DeserializeObject<TWritten>(File.ReadAllText(path), strictSettings)
                ?? throw new JsonException("it is empty"));
        }
        catch (Exception e) { log(new BrokenFileException(Path.GetFileName(path), e)); }
    }
}

sealed class BrokenFileException(string file, Exception why) : Exception($"{file}: {why.Message}", why)
{
    public string File => file;
}
