using Newtonsoft.Json;
using Server.Utils;

namespace IronwakeServer;

/// <summary>
/// A letter for all players, or only for the public ids in To. It arrives at From, or with the account if that is made later, and stays for
/// Days; accounts made after Until get none. Header and Text map languages to texts.
/// </summary>
sealed record Letter(
    [property: JsonProperty(Required = Required.Always)] Guid Id,
    [property: JsonProperty(Required = Required.Always)] int Days,
    [property: JsonProperty(Required = Required.Always)] Dictionary<string, string> Header,
    [property: JsonProperty(Required = Required.Always)] Dictionary<string, string> Text,
    DateTime From, DateTime? Until, string[]? To, List<ItemData>? Items);

sealed record Promocode([property: JsonProperty(Required = Required.Always)] List<ItemData> Items, DateTime From, DateTime? Until);

/// <summary>Public ids.</summary>
sealed record Barred(
    [property: JsonProperty(Required = Required.Always)] HashSet<string> Banned,
    [property: JsonProperty(Required = Required.Always)] HashSet<string> Muted);

/// <summary>What the game is told of a leaderboard, and what only the server knows.</summary>
sealed record Board(LeaderBoardsConfigShared Config, double TownsfolkPace);

/// <summary>A made-up competitor on the boards of a player who plays alone.</summary>
sealed record Townsperson([property: JsonProperty(Required = Required.Always)] string Name, string? Avatar, int PointsADay)
{
    /// <summary>The frame around his picture, which shows that he is no player.</summary>
    public const string Frame = "Townsfolk_Frame";

    [JsonIgnore] public string Id { get; } = "town:" + Name;
}

/// <summary>What the operator decides, as it stands in his folder now.</summary>
public sealed class ServerContent(string folder, bool withTownsfolk, Action<Exception> log)
{
    readonly EditedFile<LeaderboardConfigEngine[], Board[]> boards = new(Path.Combine(folder, "boards.json"), [], AcceptBoards, log);
    readonly EditedFile<Letter[], Letter[]> mail = new(Path.Combine(folder, "mail.json"), [], AcceptMail, log);
    readonly EditedFile<Barred, Barred> barred = new(Path.Combine(folder, "barred.json"), new([], []), lists => lists, log);
    readonly EditedFile<Dictionary<string, Promocode>, Dictionary<string, Promocode>> codes =
        new(Path.Combine(folder, "codes.json"), [], AcceptCodes, log);
    readonly EditedFile<Townsperson[], Townsperson[]> townsfolk =
        new(Path.Combine(folder, "townsfolk.json"), [], all => Distinct(all, person => person.Name), log);

    /// <summary>The folder of all that anybody may download.</summary>
    public string Files { get; } = Path.GetFullPath(Path.Combine(folder, "files"));

    internal IEnumerable<LeaderBoardsConfigShared> Boards => boards.Value.Select(board => board.Config);
    internal Letter[] Mail => mail.Value;
    internal Barred Barred => barred.Value;
    internal Townsperson[] Townsfolk => withTownsfolk ? townsfolk.Value : [];

    /// <summary>By their names in capitals.</summary>
    internal Dictionary<string, Promocode> Codes => codes.Value;

    internal double TownsfolkPace(int version) =>
        Array.Find(boards.Value, board => board.Config.LeaderBoardVersion == version)?.TownsfolkPace ?? 1;

    /// <summary>Reads all files now, instead of during some player's first call.</summary>
    public void ReadAll() => _ = (Barred, Mail, Codes, Boards, Townsfolk);

    static Board[] AcceptBoards(LeaderboardConfigEngine[] written) =>
        Array.ConvertAll(Distinct(written, board => board.LeaderboardVersion),
            board => new Board(board.Checked().Convert(), board.TownsfolkPace));

    static Letter[] AcceptMail(Letter[] written) => Array.Find(written, letter => letter.Days is < 1 or > 36_500) is { } invalid
        ? throw new InvalidDataException($"the letter {invalid.Id} cannot stay for {invalid.Days} days")
        : Distinct(written, letter => letter.Id);

    static Dictionary<string, Promocode> AcceptCodes(Dictionary<string, Promocode> written) =>
        written.ToDictionary(code => code.Key.ToUpperInvariant(), code => code.Value
            ?? throw new InvalidDataException($"{code.Key} is null"));

    static T[] Distinct<T, TKey>(T[] all, Func<T, TKey> key) => all.GroupBy(key).FirstOrDefault(same => same.Count() > 1) is { } duplicate
        ? throw new InvalidDataException($"{duplicate.Key} is there twice")
        : all;
}
