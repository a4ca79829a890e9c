namespace Server;

public sealed class ServerConfig : Definition, IDefinitionSingle
{
    /// <summary>The host of a game that is started without `--server`. Null: the server within the game.</summary>
    public string? ServerUrl { get; init; }
    public bool UseInEditor { get; init; } = true;
    public bool UseInBuild { get; init; } = true;

    /// <summary>After this and LoadTimeOut together, the player is asked whether he wants to wait on.</summary>
    public SerializedTime OnStartInitTimeOut { get; init; } = 5;
    public SerializedTime LoadTimeOut { get; init; } = 5;

    /// <summary>For nearly every call, not only the upload.</summary>
    public SerializedTime SaveTimeout { get; init; } = 5;

    /// <summary>The version of the contract, not of the game.</summary>
    public string Version { get; init; } = "0.1";

    public bool UseServer(BuildMode build) => build.IsDevelopment ? UseInEditor : UseInBuild;

    protected override void Check(Action<string> fault)
    {
        if (ServerUrl != null && !ServerLink.IsAcceptable(ServerUrl)) fault("the server's address must be https, or this machine's");
    }
}
