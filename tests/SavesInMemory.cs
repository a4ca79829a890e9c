using Tests;

[assembly: AssemblyFixture(typeof(SavesInMemory))]

namespace Tests;

/// <summary>
/// Games save often, and wait for the disk each time. Where the system has a folder in memory, all that tests write lies there,
/// and goes with them.
/// </summary>
public sealed class SavesInMemory : IDisposable
{
    const string Memory = "/dev/shm", TemporaryFiles = "TMPDIR";
    const long Enough = 1 << 30;

    readonly string? folder;

    public SavesInMemory()
    {
        if (!Directory.Exists(Memory) || new DriveInfo(Memory).AvailableFreeSpace < Enough) return;
        Environment.SetEnvironmentVariable(TemporaryFiles, Memory);
        folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        Environment.SetEnvironmentVariable(TemporaryFiles, folder);
    }

    public void Dispose()
    {
        if (folder != null) Directory.Delete(folder, true);
    }
}
