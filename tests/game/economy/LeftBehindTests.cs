using IronwakeServerShared.Services;
using Moments;

namespace Tests.Game.Economy;

/// <summary>What was earned and could have been claimed comes by letter when its time is over, whatever feature it belongs to.</summary>
public sealed class LeftBehindTests
{
    /// <summary>By then every pass, week, sale and festival that was on has ended.</summary>
    const int Days = 70;

    /// <summary>The club's soup and memos. They are not sent on, because they are of use only where they are handed out.</summary>
    static readonly string[] onlyThere = ["TryClaimSupplyRunDailyRewards()", "TryClaimBossRushDailyRewards()"];

    /// <summary>Every door is open.</summary>
    class Busy(DateTime begins, string dressing) : FestiveMoment(begins, dressing)
    {
        public override void Prepare(Scope account)
        {
            base.Prepare(account);
            account.Get<VisualTutorialsModule>().OpenAllDoors();
        }

        public override void Play(Tester tester) { }
    }

    /// <summary>The same player after a restart, whose save has all that already.</summary>
    sealed class Returning(DateTime begins, string dressing) : Busy(begins, dressing)
    {
        public override void Prepare(Scope account) { }
    }

    [Theory]
    [InlineData(5, UI.Hub.HubScene.Everyday, false)]
    [InlineData(5, UI.Hub.HubScene.Everyday, true)]
    [InlineData(10, SeasonEventModule.MetaSceneHalloween, false)]
    [InlineData(10, SeasonEventModule.MetaSceneHalloween, true)]
    [InlineData(12, SeasonEventModule.MetaSceneChristmas, false)]
    [InlineData(12, SeasonEventModule.MetaSceneChristmas, true)]
    public void What_is_not_claimed_in_time_comes_by_letter(int month, string dressing, bool isClosed)
    {
        var today = new DateTime(FestiveMoment.Year, month, 12, 12, 0, 0, DateTimeKind.Utc);
        var player = new Returning(today, dressing);
        var game = new TestGame(new Busy(today, dressing));
        game.Tester.Do(() => BeginAll(game));
        game = game.Restart(player, at: today);
        game.Tester.Do(() => EarnAll(game));
        game = game.Restart(player, at: today);
        var claims = TakeAllInACopy(game, player);
        Assert.InRange(claims.Count, 100, 1000);

        HashSet<MailItem> letters = [];
        if (isClosed) game = game.Restart(player, at: today.AddDays(Days));
        for (int day = 0; day < Days && !isClosed; day++)
        {
            game.Later(TimeSpan.FromDays(1));
            letters.UnionWith(game.Get<LocalMailState>().localMails);
        }
        game.Tester.Do(game.Get<SceneLoader>().LoadMeta);
        game.Tester.Wait();
        game.Tester.WaitForScene();
        letters.UnionWith(game.Get<LocalMailState>().localMails);
        letters.RemoveWhere(letter => letter.Date < today.AddHours(1));

        List<Claim> left = [];
        game.Tester.Do(() => left = new Claims(game).TakeAll());
        string lost = string.Join("; ", Lost(claims.ExceptBy(left.Select(KeyOf), KeyOf), letters));
        Assert.True(lost == "", lost);
        game.Dispose();
    }

    /// <summary>Begins all that would begin only when the player looks in.</summary>
    static void BeginAll(TestGame game)
    {
        var all = game.Get<DefinitionsProvider>();
        foreach (var offer in all.GetAllOf<BundleOfferBase>()) game.Get<BundleOffersModule>().OnShowedBundle(offer);
        foreach (var resource in all.GetAllOf<GameResourceBase>())
            if (resource is not IUnStackableItem) game.Get<GameResourcesModule>().Add(resource, 1000);
        game.Get<ShopModule>().Process(game.Get<VIPCardConfig>());
        game.Get<SevenDaysEventQuestModule>().TryInitEvent();
        game.Get<Meta.DonateQuest.DonateQuestModule>().TryStartDonateQuest();
    }

    static void EarnAll(TestGame game)
    {
        game.Host.Scenes.Scope.DoMostOfADay();
        game.Host.Scenes.Scope.Repeat<AdWatchEvent>(25);
        new Claims(game).Earn();
        // What is drawn is drawn now, so that the copy gets the same.
        var rolls = game.Get<Meta.RewardSave.RewardSaveModule>();
        foreach (var owner in game.Get<DefinitionsProvider>().GetAllOf<Meta.RewardSave.IWithRewards>())
            rolls.SaveRewards(owner, owner.AllRewards.SelectMany(settings => settings), RewardSource.Mail);
    }

    /// <summary>Twice, as tasks give points for what comes after them.</summary>
    static List<Claim> TakeAllInACopy(TestGame game, Moment player)
    {
        game.Get<SafeFolder>().Flush();
        using var copy = new TestGame(player, game.CopyDisk());
        List<Claim> taken = [];
        copy.Tester.Do(() => taken = [.. new Claims(copy).TakeAll(), .. new Claims(copy).TakeAll()]);
        return [.. taken.DistinctBy(KeyOf).Where(claim => !onlyThere.Contains(claim.Name))];
    }

    static (string, string) KeyOf(Claim claim) => (claim.Module, claim.Name);

    /// <summary>Each feature must have a letter with all that is gone of it, but for resources that end with their event.</summary>
    static IEnumerable<string> Lost(IEnumerable<Claim> gone, HashSet<MailItem> letters)
    {
        var features = gone.GroupBy(claim => claim.Module, (module, claims) => (module, things: Sum(claims)))
            .Where(feature => feature.things.Count > 0).OrderByDescending(feature => feature.things.Count);
        foreach (var (module, things) in features)
        {
            var letter = letters.Where(letter => things.All(thing => Count(letter, thing.Key) >= thing.Value))
                .MinBy(letter => letter.Items!.Count);
            if (letter == null) yield return $"{module}: {string.Join(", ", things.Select(thing => $"{thing.Value} {thing.Key}"))}";
            else letters.Remove(letter);
        }
    }

    static Dictionary<string, int> Sum(IEnumerable<Claim> claims) => claims
        .SelectMany(claim => claim.Given).Where(thing => thing.Resource is not IEventResource)
        .GroupBy(thing => thing.Resource.Id, thing => thing.Count).ToDictionary(kind => kind.Key, kind => kind.Sum());

    static int Count(MailItem letter, string id) => letter.Items!.Where(item => item.id == id).Sum(item => item.count);
}
