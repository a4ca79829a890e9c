using System.Text.RegularExpressions;

namespace Moments;

/// <summary>
/// The amounts that the windows of a moment promise, and whether the player gets them. The moment is played again in a town where every
/// reward is twice as large: an amount that is the same there was not scaled.
/// </summary>
public sealed partial class Promises
{
    const string AlreadyGiven = "it shows what the player has just got";
    const string Samples = "it shows what a mode is about, and not what it pays next";
    const string NeverScaled = "its rewards are the same in every town";

    static readonly Dictionary<string, string> exemptWindows = new()
    {
        ["RewardsWindow"] = AlreadyGiven,
        ["AccountLvlRewardWindow"] = AlreadyGiven,
        ["ExtraItemRewardsWindow"] = AlreadyGiven,
        ["DeepLinkRewardWindow"] = AlreadyGiven,
        ["WinScreen"] = AlreadyGiven,
        ["LoseScreen"] = AlreadyGiven,
        ["DailyTrialWindow"] = Samples,
        ["GigaGrindWindow"] = NeverScaled,
        ["BuyArenaResourceWindow"] = NeverScaled,
        ["RateUsWindowWithOffer"] = NeverScaled,
        ["HeroRouletteBundleWindow"] = "it shows what its hero still needs, and not what the reels give",
    };

    /// <summary>
    /// Their amounts grow with the town, too, but are not compared with what comes, because something else may come while they are open.
    /// </summary>
    static readonly Dictionary<string, string> notCompared = new()
    {
        ["SeaBattleWindow"] = "boats give other things than its bar",
        ["DailyRewardsWindow"] = "a board's prize comes while it is open",
        ["MetaShopWindow"] = "a first purchase brings more, as its label says",
    };

    readonly Dictionary<string, string> shown = [];
    HashSet<string> icons = [];
    int claims;

    /// <summary>Rewards that came in another amount than the window had shown, and the error that ended the moment early.</summary>
    public SortedSet<string> Broken { get; } = [];

    /// <summary>The parts of windows that showed amounts. Rows of the same kind count as one.</summary>
    public IEnumerable<string> Kinds => shown.Keys
        .Select(key => Digits().Replace(key[(key.IndexOf(':') + 1)..key.LastIndexOf(',')], "")).Distinct();

    /// <summary>
    /// Plays the moment with this content. In a grown town the amounts are others, so a moment must not look for certain ones.
    /// </summary>
    public static Promises Of(Moment moment, string content)
    {
        var promises = new Promises();
        int pictures = 0;
        ((Moment)Activator.CreateInstance(moment.GetType())!).Start(content, game =>
        {
            promises.Watch(game);
            try { moment.Play(new(game, _ => promises.NoteAmounts(game, pictures++))); }
            catch (Exception e) when (e is InvalidOperationException or TimeoutException)
            {
                promises.Broken.Add($"what comes after is not seen: {e.Message}");
            }
        });
        return promises;
    }

    public void Watch(GameHost game) => game.Loop.Events.Listen<RewardsClaimedEvent>(claimed =>
    {
        var amounts = AmountsIn(game).ToArray();
        NoteAmounts(amounts, $"claim {claims++}");
        var promised = Array.FindAll(amounts, amount => !notCompared.ContainsKey(amount.Place.Split(' ')[0]));
        foreach (var gift in claimed.rewards)
            if (gift.Resource is not IUnStackableItem) Compare(gift, Array.FindAll(promised, amount => amount.Icon == gift.Icon));
    });

    public void NoteAmounts(GameHost game, int picture) => NoteAmounts(AmountsIn(game), $"picture {picture}");

    /// <summary>Promises that are broken in the grown town, and amounts that are the same here and there.</summary>
    public IEnumerable<string> FaultsIn(Promises grownTown) => grownTown.Broken.Concat(
        from amount in shown
        where grownTown.shown.GetValueOrDefault(amount.Key) == amount.Value
        select $"{amount.Key} stays {amount.Value}");

    void Compare(IRewardCellData gift, (string Place, string Icon, string Text)[] amounts)
    {
        if (amounts.Length > 0 && !Array.Exists(amounts, amount => amount.Text == gift.Count.Prettify()))
        {
            var told = amounts.Select(amount => $"{amount.Place} shows {amount.Text}");
            Broken.Add($"{gift.Count} {gift.Id} come, and {string.Join(", ", told)}");
        }
    }

    void NoteAmounts(IEnumerable<(string Place, string Icon, string Text)> amounts, string when)
    {
        foreach (var (place, icon, text) in amounts) shown[$"{when}: {place}, {icon}"] = text;
    }

    IEnumerable<(string Place, string Icon, string Text)> AmountsIn(GameHost game)
    {
        var things = game.Scenes.Scope.Get<DefinitionsProvider>().GetAllOf<GameResource>();
        if (icons.Count == 0) icons = [.. things.Select(thing => thing.Icon)];
        return
            from window in Proof.InFront(new(game))
            where !exemptWindows.ContainsKey(window.GetType().Name)
            from picture in window.FindAll<Picture>()
            where picture.ActiveInTree && icons.Contains(picture.Art)
                && (picture.FindUp<ResourceItemView>() != null || picture.FindUp<UI.Quests.TaskElementView>() != null)
            let number = picture.Parent!.FindAll<Text>().Where(text => text.ActiveInTree).Select(text => Number().Match(text.Value))
                .FirstOrDefault(match => match.Success)
            where number != null
            select ($"{window.GetType().Name}{PlaceOf(picture, window)}", picture.Art, number.Groups[1].Value);
    }

    static string PlaceOf(Node part, Node window) =>
        part == window ? "" : $"{PlaceOf(part.Parent!, window)} {part.GetType().Name}{part.Parent!.Children.ToList().IndexOf(part)}";

    [GeneratedRegex(@"\d")] private static partial Regex Digits();
    [GeneratedRegex(@"^[x+]?([\d.,]+[KMB]?)$")] private static partial Regex Number();
}
