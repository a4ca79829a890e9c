/*
 * Names the platform the game runs on by asking the operating system at each read; a system that
 * matches no test counts as Linux.
 */
namespace Services;

public enum RuntimePlatform { Windows, Linux, MacOS, Android, IOS }

public static class Running
{
    public static RuntimePlatform Platform =>
        OperatingSystem.IsAndroid() ? RuntimePlatform.Android
        : OperatingSystem.IsIOS() ? RuntimePlatform.IOS
        : OperatingSystem.IsMacOS() ? RuntimePlatform.MacOS
        : OperatingSystem.IsWindows() ? RuntimePlatform.Windows
        : RuntimePlatform.Linux;
}
