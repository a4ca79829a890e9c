using System.Diagnostics;

namespace Moments;

public static class ProcessEnd
{
    /// <summary>As a system does: the process may finish what it has begun.</summary>
    public static void AskToEnd(this Process process)
    {
        if (OperatingSystem.IsWindows()) process.CloseMainWindow();
        else Process.Start("sh", ["-c", $"kill {process.Id}"]).Dispose();      // the shell's own: a bare system has no such program
    }
}
