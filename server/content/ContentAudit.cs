/*
 * Reads the operator's folder through ServerContent and returns each fault as a file name with a
 * sentence. The faults come in two passes: first ReadAll, during which a file that cannot be
 * accepted reports itself through the log callback, then checks of the accepted content against
 * KnownToGame. A file refused in the first pass counts as empty in the second, so faults in its
 * entries show only once it loads.
 */
namespace IronwakeServer;

/// <summary>Finds broken files in the server's content, what the game cannot use in them, and what it misses.</summary>
static class ContentAudit
{
    public static List<(string File, string Fault)> Run(string folder, KnownToGame game)
    {
        List<(string, string)> faults = [];
        // The cast holds because EditedFile logs nothing but BrokenFileException, whose inner
        // exception carries the bare reason. Townsfolk are switched on so that their file is read
        // too.
        var content = new ServerContent(
            folder, withTownsfolk: true, e => faults.Add((((BrokenFileException)e).File, e.InnerException!.Message)));
        content.ReadAll();

        foreach (var letter in content.Mail)
        {
            CheckItems("mail.json", letter.Items ?? []);
            foreach (var language in game.Languages.Where(
                language => !letter.Header.ContainsKey(language) || !letter.Text.ContainsKey(language)))
                faults.Add(("mail.json", $"the letter {letter.Id} lacks the language {language}"));
        }
        foreach (string code in content.Codes.Keys.Where(code => !game.Code(code)))
            faults.Add(("codes.json", $"nobody can type \"{code}\": the window takes 11 letters of A to Z, digits and \"-\""));
        CheckItems("codes.json", content.Codes.Values.SelectMany(code => code.Items));
        // If boards.json was refused or is missing, the list is empty, and each type that the game
        // asks for is reported here.
        foreach (string? type in game.Boards.Except(content.Boards.Select(board => board.Type)))
            faults.Add(("boards.json", $"the game asks for a board \"{type}\", and there is none"));
        foreach (var place in content.Boards.SelectMany(board => board.Rewards!.RewardsPerPlace!))
        {
            var prizes = place.RewardSettings!;
            CheckItems("boards.json",
                from reward in prizes.SelectMany(prize => prize.RewardSets!).SelectMany(set => set.Rewards!)
                select new ItemData { id = reward.Id, grade = (string?)reward.ExtraData![RewardData.GradeKey], count = reward.Count });
            foreach (var picture in prizes.Select(prize => prize.Sprite).OfType<string>().Where(name => !game.Picture(name)))
                faults.Add(("boards.json", $"there is no picture \"{picture}\""));
            if (place.Icon is { } icon && !game.Chest(icon))
                faults.Add(("boards.json", $"\"{icon}\" is no chest of the PlaceChestViewDataList in GlobalLeaderboardsConfig"));
        }
        return faults;

        void CheckItems(string file, IEnumerable<ItemData?> lines)
        {
            // A null in a JSON list arrives as a null line and is a fault in itself; it is tested
            // first, so that game.Item gets a real line.
            foreach (var line in lines.Where(line => line == null || !game.Item(line)))
                faults.Add((file, $"{line?.count} of \"{line?.id}\" at the grade \"{line?.grade}\" is nothing that can be given"));
        }
    }
}
