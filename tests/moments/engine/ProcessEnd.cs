using System.Diagnostics;

namespace Moments;

public static class ProcessEnd
{
    /// <summary>Asks a process to end, as a system does: it may finish what it has begun.</summary>
    public static void AskToEnd(this Process process)
    {
        if (OperatingSystem.IsWindows()) process.CloseMainWindow();
        else Process.Start("sh", ["-c", $"kill {process.Id}"]).Dispose();      // built into the shell: a minimal system has no such program
    }
}
