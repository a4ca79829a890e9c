namespace Core;

/// <summary>`--dev` gives access to the console and to all else that is meant for testers. A published game ignores it.</summary>
public sealed class BuildMode(StartOptions options)
{
    const string PublishedSwitch = "Ironwake.Published";        // set by app/Ironwake.csproj

    public bool IsDevelopment { get; } = options.Has("dev") && !(AppContext.TryGetSwitch(PublishedSwitch, out bool published) && published);
}
