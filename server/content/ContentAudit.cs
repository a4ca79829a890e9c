namespace IronwakeServer;

/// <summary>Finds what the server would hand out although no game could use it.</summary>
static class ContentAudit
{
    public static List<(string File, string Fault)> Run(
        string folder, Func<ItemData, bool> isItem, Func<string, bool> isPicture, IReadOnlyList<string> languages)
    {
        List<(string, string)> faults = [];
        var content = new ServerContent(
            folder, withTownsfolk: true, e => faults.Add((((BrokenFileException)e).File, e.InnerException!.Message)));
        content.ReadAll();

        foreach (var letter in content.Mail)
        {
            CheckItems("mail.json", letter.Items ?? []);
            foreach (var language in languages.Where(
                language => !letter.Header.ContainsKey(language) || !letter.Text.ContainsKey(language)))
                faults.Add(("mail.json", $"the letter {letter.Id} lacks the language {language}"));
        }
        CheckItems("codes.json", content.Codes.Values.SelectMany(code => code.Items));
        foreach (var place in content.Boards.SelectMany(board => board.Rewards!.RewardsPerPlace!))
        {
            var prizes = place.RewardSettings!;
            CheckItems("boards.json",
                from reward in prizes.SelectMany(prize => prize.RewardSets!).SelectMany(set => set.Rewards!)
                select new ItemData { id = reward.Id, grade = (string?)reward.ExtraData![RewardData.GradeKey], count = reward.Count });
            foreach (var picture in prizes.Select(prize => prize.Sprite)
                .Append(place.Icon).OfType<string>().Where(name => !isPicture(name)))
                faults.Add(("boards.json", $"there is no picture \"{picture}\""));
        }
        return faults;

        void CheckItems(string file, IEnumerable<ItemData?> lines)
        {
            foreach (var line in lines.Where(line => line == null || !isItem(line)))
                faults.Add((file, $"{line?.count} of \"{line?.id}\" at the grade \"{line?.grade}\" is nothing that can be given"));
        }
    }
}
