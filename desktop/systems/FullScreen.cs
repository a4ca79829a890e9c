using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Lets the window fill the screen, and gives it its place back.</summary>
static unsafe class FullScreen
{
    /// <summary>Call it for a key press only: it changes the window that has the keyboard.</summary>
    public static void Toggle()
    {
        bool fills = Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        nint display = OperatingSystem.IsLinux() ? XOpenDisplay(0) : 0, window = 0;
        if (display != 0) _ = XGetInputFocus(display, out window, out _);
        if (fills) TellManager(display, window, Remove);
        Raylib.ToggleBorderlessWindowed();
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);         // or it would hide the window that the player turns to
        if (!fills) TellManager(display, window, Add);
        if (display != 0) _ = XCloseDisplay(display);
    }

    /// <summary>
    /// Tells Linux's window manager that the window fills the screen, or no longer does. Without that, GNOME's window manager guesses it
    /// from the size and keeps the window so large afterwards, and others leave their panel above it.
    /// </summary>
    static void TellManager(nint display, nint window, int change)
    {
        if (display == 0) return;
        var message = stackalloc nint[24];
        message[0] = ClientMessage;
        message[4] = window;
        message[5] = XInternAtom(display, "_NET_WM_STATE", 0);
        message[6] = 32;            // bits of each number that follows
        message[7] = change;
        message[8] = XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0);
        _ = XSendEvent(display, XDefaultRootWindow(display), 0, ToManager, message) + XSync(display, 0);
    }

    const int ClientMessage = 33, Remove = 0, Add = 1, ToManager = 1 << 19 | 1 << 20;

    [DllImport("libX11.so.6")] static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] static extern int XCloseDisplay(nint display);
    [DllImport("libX11.so.6")] static extern int XSync(nint display, int discard);
    [DllImport("libX11.so.6")] static extern nint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] static extern int XGetInputFocus(nint display, out nint window, out int revert);
    [DllImport("libX11.so.6")] static extern nint XInternAtom(nint display, [MarshalAs(UnmanagedType.LPStr)] string name, int onlyIfExists);
    [DllImport("libX11.so.6")] static extern int XSendEvent(nint display, nint window, int propagate, nint mask, nint* message);
}
