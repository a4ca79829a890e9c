using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Keeps the screen awake for a player who only watches. It asks for that twice a minute, so nothing has to be undone.</summary>
sealed class ScreenSleep
{
    const double Interval = 30;
    const uint DisplayRequired = 2, Utf8 = 0x08000100;

    double due = Interval;
    nint display, reason;
    uint assertion;

    /// <summary>In each frame in which the game's window is the one in use.</summary>
    public void PutOff(double seconds)
    {
        if (seconds < due) return;
        due = seconds + Interval;
        try { Ask(); }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { due = double.MaxValue; }
    }

    void Ask()
    {
        if (OperatingSystem.IsWindows()) _ = SetThreadExecutionState(DisplayRequired);
        else if (OperatingSystem.IsMacOS())
        {
            if (reason == 0) reason = CFStringCreateWithCString(0, "A game is played\0"u8.ToArray(), Utf8);
            _ = IOPMAssertionDeclareUserActivity(reason, 0, ref assertion);
        }
        else
        {
            if (display == 0) display = XOpenDisplay(0);
            if (display != 0) _ = XResetScreenSaver(display) + XFlush(display);
        }
    }

    [DllImport("kernel32")] static extern uint SetThreadExecutionState(uint needs);
    [DllImport("/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation")]
    static extern nint CFStringCreateWithCString(nint allocator, byte[] text, uint encoding);
    [DllImport("/System/Library/Frameworks/IOKit.framework/IOKit")]
    static extern int IOPMAssertionDeclareUserActivity(nint name, int userType, ref uint assertion);
    [DllImport("libX11.so.6")] static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] static extern int XResetScreenSaver(nint display);
    [DllImport("libX11.so.6")] static extern int XFlush(nint display);
}
