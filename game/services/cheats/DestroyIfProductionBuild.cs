namespace Cheats;

/// <summary>Takes its object out of a player's game, unless his folder has a file named `fileNameToKeep`.</summary>
public sealed class DestroyIfProductionBuild : Levels.SceneBehaviour
{
    [Inject] readonly BuildMode build = null!;
    [Inject] readonly GameFolders folders = null!;

    public string? fileNameToKeep;

    protected override void Awake()
    {
        bool isKept = build.IsDevelopment || !string.IsNullOrEmpty(fileNameToKeep)
            && File.Exists(Path.Combine(folders.Player, fileNameToKeep));
        if (!isKept) Node.Destroy();
    }
}
