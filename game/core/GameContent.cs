namespace Core;

/// <summary>All that people edit, read from the content folder, with everything that is wrong with it.</summary>
public sealed class GameContent
{
    readonly string folder;

    public GameContent(string folder)
    {
        this.folder = folder;
        var sounds = Task.Run(() => new GameSounds(folder));
        (Definitions, var faults) = DefinitionReader.Read(Path.Combine(folder, "definitions"), typeof(GameContent).Assembly);
        Sounds = sounds.Result;
        Faults = [.. faults, .. Sounds.Faults];
    }

    public DefinitionsProvider Definitions { get; }
    public GameSounds Sounds { get; }

    /// <summary>
    /// The definitions with this player's replacements (`ConfigsOverrideData`). If there are any, all files are read anew, so that
    /// references to a replaced definition lead to its replacement, and `Definitions` stays as it is for another game.
    /// </summary>
    public DefinitionsProvider DefinitionsFor(ITimeProvider time)
    {
        if (!Replacements(Definitions).Any()) return Definitions;
        return DefinitionReader.Read(Path.Combine(folder, "definitions"), typeof(GameContent).Assembly, Replacements).Definitions;

        IEnumerable<Definition> Replacements(DefinitionsProvider all) =>
            all.Get<ConfigsOverrideData>().ApplicableAt(time).Select(pair => pair.config);
    }

    /// <summary>With any of these, the game does not start.</summary>
    public IReadOnlyList<Fault> Faults { get; }

    /// <summary>
    /// All faults, also those in the texts of every language. If there are none, it looks further: for names that lead nowhere, definitions
    /// that nothing uses, and texts that one language lacks. A player's start does without this.
    /// </summary>
    public IReadOnlyList<Fault> Audit(IArt art, string[] namedInCode)
    {
        var textFaults = Directory.GetDirectories(Path.Combine(folder, "texts"))
            .SelectMany(language => TextTable.Read(language).Faults).ToArray();
        if (Faults.Count + textFaults.Length > 0) return [.. Faults, .. textFaults];
        var english = TextTable.Read(Path.Combine(folder, "texts", "en")).Texts;
        var served = new ServedBundles(folder, Definitions);
        if (served.Faults.Count > 0) return served.Faults;
        var all = Definitions.And(served.Definitions);
        return
        [
            .. DefinitionAudit.Run(all, Path.Combine(folder, "definitions"), Exists, namedInCode),
            .. OrphanTexts.Among(english.Keys, all)
                .Select(key => new Fault("texts", 0, $"the text \"{key}\" belongs to no definition: delete it in each language")),
            .. Translations.FaultsIn(Path.Combine(folder, "texts")),
            .. Spelling.FaultsOfLetters(folder),
        ];

        bool Exists(Asset asset, string name) => asset switch
        {
            Asset.Text => english.ContainsKey(name),
            Asset.Picture => art.Picture(name) != null,
            Asset.Shape => art.Shape(name) != null,
            // A missing shape is reported once, and not again for each of its clips.
            Asset.Clip => ClipsOf(name) is not { } clips || clips.ContainsKey(LastWord(name)),
            Asset.Cue => ClipsOf(name) is not { } clips || clips.Values.Any(clip => clip.HasEvent(LastWord(name))),
            Asset.Effect => art.Effect(name) != null,
            Asset.Sound => Sounds.Recipes.Any(recipe => recipe.Name == name),
            Asset.Definition => served.Names.Contains(name),
            Asset.Song => Sounds.Songs.Any(song => song.Name == name),
            _ => throw new ArgumentOutOfRangeException(nameof(asset)),
        };

        IReadOnlyDictionary<string, Clip>? ClipsOf(string name) => art.Shape(name[..name.LastIndexOf(' ')])?.Clips;

        static string LastWord(string name) => name[(name.LastIndexOf(' ') + 1)..];
    }
}
