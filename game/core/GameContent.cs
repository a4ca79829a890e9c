namespace Core;

/// <summary>All that people edit, read from the content folder, with everything that is wrong with it.</summary>
public sealed class GameContent
{
    public GameContent(string folder)
    {
        var sounds = Task.Run(() => new GameSounds(folder));
        var texts = Task.Run(() => Directory.GetDirectories(Path.Combine(folder, "texts")).SelectMany(language => TextTable.Read(language).Faults).ToArray());
        (Definitions, var faults) = DefinitionReader.Read(Path.Combine(folder, "definitions"), typeof(GameContent).Assembly);
        Sounds = sounds.Result;
        Faults = [.. faults, .. Sounds.Faults, .. texts.Result];
    }

    public DefinitionsProvider Definitions { get; }
    public GameSounds Sounds { get; }
    public IReadOnlyList<Fault> Faults { get; }
}
