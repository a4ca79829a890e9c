using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Opens the window and the sound device. If no window can be opened, it says why in one line and ends the game.</summary>
static unsafe class Devices
{
    public static void OpenWindow(int width, int height, string title)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&HandleMessage);
        Raylib.InitWindow(width, height, title);
    }

    public static bool OpenSound()
    {
        if (OperatingSystem.IsLinux())
            try { _ = snd_lib_error_set_handler(&Ignore); }         // or ALSA complains about each device that it tried
            catch (DllNotFoundException) { }
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady();
    }

    /// <summary>
    /// Raylib goes on without a window and crashes before its call returns, so this warning is the last chance to end in good order.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void HandleMessage(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments);
        var fatal = text.Split(' ') switch
        {
            ["GLFW:", "Failed", "to", "initialize", ..] => "There is no display to open a window on.",
            // no API, version, format
            ["GLFW:", "Error:", "65542" or "65543" or "65545", ..] => "The display has no OpenGL 3.3. Is a graphics driver installed?",
            _ => null,
        };
        if (fatal != null)
        {
            Console.Error.WriteLine(fatal);
            Environment.Exit(1);
        }
        if (text.Split(':')[0] is not ("GLFW" or "AUDIO")) Console.Error.WriteLine(text);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }

    [DllImport("libasound.so.2")] static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<void> handler);
}
