using System.Runtime.ExceptionServices;
using Microsoft.Win32.SafeHandles;

namespace Engine.Files;

/// <summary>
/// Replaces several files of a folder as one. Their names go into the list "pending", the new files beside the old ones, and then the list
/// is renamed "complete": from that moment they count, even if nobody gets to move them into place. Only listed files are ever touched.
/// </summary>
sealed class FileSwap(string folder)
{
    const string New = ".new", Old = ".old";

    /// <summary>Used instead of New while an earlier New waits to be moved into place: that may be the only good copy.</summary>
    const string Next = ".next";

    readonly string pending = Path.Combine(folder, "pending"), complete = Path.Combine(folder, "complete");
    string[] stuck = [];

    /// <summary>Where its copies may lie, the latest first. One that could not be moved into place still has its ending.</summary>
    public IEnumerable<string> CopiesOf(string name)
    {
        string[] endings = stuck.Contains(name) ? [Next, New, "", Old] : ["", Old];
        return endings.Select(ending => Path.Combine(folder, name + ending));
    }

    /// <summary>Throws when a file cannot be written or moved; one that cannot be moved holds up no other.</summary>
    public void Write(KeyValuePair<string, byte[]>[] files)
    {
        Recover();
        var completeNames = Listed(complete);
        string[] names = [.. files.Select(file => file.Key).Union(completeNames)];
        WriteThrough([(pending, System.Text.Encoding.UTF8.GetBytes(string.Join('\n', names)))]);
        WriteThrough([.. files.Select(file => (UnfinishedPathOf(file.Key, completeNames), file.Value))]);
        File.Move(pending, complete, true);
        FlushName(complete);
        if (Replace(names) is { } fault) throw fault;
    }

    /// <summary>Finishes a Write that was interrupted after its list was "complete", and undoes one that was interrupted before.</summary>
    public void Recover()
    {
        var completeNames = Listed(complete);
        foreach (var name in Listed(pending))
            if (UnfinishedPathOf(name, completeNames) is var unfinished && File.Exists(unfinished)) File.Delete(unfinished);
        File.Delete(pending);
        if (File.Exists(complete)) Replace(completeNames);
    }

    string UnfinishedPathOf(string name, string[] completeNames) =>
        Path.Combine(folder, name + (completeNames.Contains(name) ? Next : New));

    Exception? Replace(string[] names)
    {
        Exception? fault = null;
        List<string> left = [];
        foreach (var name in names)
            try
            {
                var file = Path.Combine(folder, name);
                if (File.Exists(file + Next)) File.Move(file + Next, file + New, true);
                if (!File.Exists(file + New)) continue;
                if (File.Exists(file)) File.Move(file, file + Old, true);
                File.Move(file + New, file);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                fault = e;
                left.Add(name);
            }
        stuck = [.. left];
        if (fault == null) File.Delete(complete);
        return fault;
    }

    static string[] Listed(string list) => File.Exists(list) ? File.ReadAllLines(list) : [];

    /// <summary>A disk that was only given a file's content may forget after a power cut that it was renamed.</summary>
    static void FlushName(string file)
    {
        using var renamed = File.OpenHandle(file, access: FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(renamed);
    }

    /// <summary>
    /// All are written first and then flushed in parallel: a disk confirms many files in the time that it takes for a few.
    /// </summary>
    static void WriteThrough((string File, byte[] Data)[] files)
    {
        List<SafeFileHandle> written = [];
        try
        {
            foreach (var (file, data) in files)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                written.Add(File.OpenHandle(file, FileMode.Create, FileAccess.Write));
                RandomAccess.Write(written[^1], data, fileOffset: 0);
            }
            Parallel.ForEach(written, RandomAccess.FlushToDisk);
        }
        catch (AggregateException faults)
        {
            ExceptionDispatchInfo.Throw(faults.InnerExceptions[0]);
        }
        finally
        {
            written.ForEach(handle => handle.Dispose());
        }
    }
}
