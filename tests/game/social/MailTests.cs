/*
 * The mail and the rewards that come with it are tried out here in a whole running game, from
 * local letters to claims whose answer gets lost. A TestGame is driven through its Tester, which
 * runs actions in the game, awaits calls and taps what is on the screen. Where the server's part
 * matters, a ScriptedServer gives prepared answers, counts the calls and can hold one back. What
 * was paid is mostly read from the player's count of coins or crystals, taken before and after.
 * The helpers at the end find a letter worth claiming and work out what it should pay.
 */
using IronwakeServerShared.Services;
using Moments;
using Tests.Game.Server;

namespace Tests.Game.Social;

public class MailTests
{
    const string Coins = "Coins_Res", Crystals = "Crystals_Res";

    [Fact]
    public void A_local_letter_is_saved_reads_in_each_language_and_keeps_to_its_day()
    {
        var game = new TestGame();
        var template = new LocalMailItem
        {
            ExpiresTimeFromNow = 3600,
            MessageHeader = [new() { LanguageType = LanguageType.de, Message = "Ein \"Brief\" \\" }],
            Message = [],
        };
        // Posted twice, first without and then with five coins, yet a single letter is expected
        // after the restart. The five coins claimed at the end show that it is the one from the
        // second call.
        game.Get<LocalMailModule>().Post(template, []);
        game.Get<LocalMailModule>()
            .Post(template, [new ResourceRewardData(game.Get<DefinitionsProvider>().Get<GameResourceBase>(Coins), 5)]);

        using var again = game.Restart();
        var letter = Assert.Single(again.Get<LocalMailModule>().GetLocalMails());
        // The header holds the texts of all languages in one string. Hindi stands last, and as the
        // template has only a German title, its entry is there but empty.
        Assert.EndsWith("\"hi\":\"\",}", letter.MessageHeader);
        Assert.Equal(("Ein \"Brief\" \\", ""), (letter.TitleIn(LanguageType.de), letter.TitleIn(LanguageType.en)));
        // A text that merely begins with a brace must come back unchanged and not be taken for a
        // set of languages.
        Assert.Equal("{ plain", new MailItem { Message = "{ plain" }.TextIn(LanguageType.de));
        Assert.True(again.Get<MailManager>().CanShowMailPoi());
        // One hour is exactly the 3600 of the template, so the letter has to be gone at the limit
        // itself and not only after it.
        again.Later(TimeSpan.FromHours(1));
        Assert.False(again.Get<MailManager>().CanShowMailPoi());
        Assert.Empty(again.Get<LocalMailModule>().GetLocalMails());

        int before = again.Get<GameResourcesModule>().Count(Coins);
        Assert.True(again.Tester.Await(() => again.Get<MailManager>().ClaimMailCall(letter, 0, default)));      // it lay open meanwhile
        Assert.Equal(before + 5, again.Get<GameResourcesModule>().Count(Coins));
    }

    [Fact]
    public void Lines_become_items_then_sums_and_nonsense_is_left_out()
    {
        using var game = new TestGame();
        // The two coin lines add up to 5 + 7 = 12 and lose the grade Rare, while a weapon with
        // count 2 becomes two items of one that keep Epic. The unknown id, the grade "999", the
        // negative count and the null are dropped without spoiling the rest. Weapons come before
        // the sums, whatever the order of the lines.
        var rewards = game.Get<MailManager>().GetRewards(
            [Line(Coins, 5), Line("Riveter_Wpn", 2, "Epic"), Line("Gone_Res", 1),
                Line(Crystals, 1, "999"), Line(Crystals, -4), null!, Line(Coins, 7, "Rare")]);
        Assert.Equal(["Riveter_Wpn 1 Epic", "Riveter_Wpn 1 Epic", "Coins_Res 12 Common"],
            rewards.Select(r => $"{r.Id} {r.Count} {r.Grade}"));
        // A weapon line makes one item per piece, so a huge count has to be capped before it fills
        // the memory.
        Assert.InRange(game.Get<MailManager>().GetRewards([Line("Riveter_Wpn", int.MaxValue)]).Count, 1, 1000);
    }

    [Fact]
    public void Taking_all_passes_over_a_refusal_stops_without_an_answer_and_is_on_the_disk_at_once()
    {
        var script = new ScriptedServer();
        // The amounts 1, 20, 300 and 4000 differ so much that the final sum tells which letters
        // were paid. The letter without items and the null must not stop the round.
        script.Answer(Calls.GetItems,
            () => new List<MailItem> { new() { Items = [Line(Crystals, 1)] }, new(), new() { Items = [Line(Crystals, 20)] }, null!,
            new() { Items = [Line(Crystals, 300)] }, new() { Items = [Line(Crystals, 4000)] } });
        script.Answer(Calls.Claim, () =>
        {
            // The count already includes the call being answered. The first claim is accepted, the
            // second is refused and arranges for the third to be held back.
            if (script.Count(Calls.Claim) == 2) script.DelayedCall = Calls.Claim.Method.FullName;
            return script.Count(Calls.Claim) == 1;
        });
        using var game = new TestGame(script);
        var mail = game.Get<MailManager>();
        int before = game.Get<GameResourcesModule>().Count(Crystals);
        int announced = 0;
        game.Host.Scenes.Scope.Listen<MailChangedEvent>(_ => announced++);
        var letters = game.Tester.Await(() => mail.GetMailItemsSilenceCall(default));
        Task<List<ItemData>> claiming = null!;
        game.Tester.Do(() => claiming = mail.ClaimAll(letters, 1, default));
        game.Tester.WaitInRealTimeUntil(() => script.Count(Calls.Claim) == 3);

        // The third claim is still open here. The crystal of the first must be found by a game
        // that starts from the disk as it is now, not only once the whole round has ended.
        game.Get<SafeFolder>().Flush();
        using (var afterKill = game.AfterKill()) Assert.Equal(before + 1, afterKill.Get<GameResourcesModule>().Count(Crystals));
        game.Tester.Wait();
        game.Tester.Tap("Leave it");
        Assert.Single(game.Tester.Await(() => claiming));
        // Still three claims, so nothing was asked after the one without an answer, and one event
        // for the whole round rather than one per letter.
        Assert.Equal((3, 1, before + 1), (script.Count(Calls.Claim), announced, game.Get<GameResourcesModule>().Count(Crystals)));
        Assert.Single(game.TakeFaults());
    }

    [Fact]
    public void A_letter_that_has_run_out_leaves_the_open_mailbox()
    {
        var script = new ScriptedServer();
        List<MailItem> letters = [new() { MessageHeader = "Hello", Items = [Line(Crystals, 1)] }];
        script.Answer(Calls.GetItems, () => letters);
        script.Answer(Calls.Claim, () =>
        {
            // The answer to GetItems reads this variable anew at each call, so from now on the
            // mailbox is fetched empty.
            letters = [];
            return false;
        });
        using var game = new TestGame(script);
        var mailbox = game.Tester.Open<MailPanel>();
        game.Tester.Wait();
        game.Tester.Tap(mailbox.Find<MailPreview>()!);
        game.Tester.Tap("CLAIM");
        game.Tester.Wait(1);
        game.Tester.WaitInRealTimeUntil(() => game.Get<UiWindowsManager>().Top == mailbox);
        // The pattern covers both types before && applies: views may stay in the tree as long as
        // they are not active.
        Assert.DoesNotContain(mailbox.FindAll<Element>(), part => part is MailView or MailPreview && part.ActiveInTree);
    }

    /// <summary>
    /// With "answer lost" the server has done its work but the game doesn't hear of it; "killed"
    /// adds a restart from the disk of that moment. With "call lost" the call is held back for
    /// good, with "call late" it arrives after all.
    /// </summary>
    [Theory, InlineData("answer lost"), InlineData("call lost"), InlineData("call late"), InlineData("killed")]
    public void A_letter_and_a_code_are_paid_once_whatever_becomes_of_their_claim(string accident)
    {
        var script = new ScriptedServer();
        var game = new TestGame(script);
        var letter = LetterWithCoins(game);
        int expected = game.Get<GameResourcesModule>().Count(Coins) + CoinsIn(game, letter) + 100;
        // These lambdas read the variable game when they run. That matters after "killed", where
        // Claim puts a new game in its place and the code must be redeemed there.
        Claim(Calls.Claim, () => game.Get<MailManager>().ClaimMailCall(letter, 0, default));
        Claim(Calls.Activate, () => game.Get<ServerGifts>().Redeem("AHOY"));
        game.Tester.Wait(5);
        Assert.Equal(expected, game.Get<GameResourcesModule>().Count(Coins));
        Assert.Equal(PromocodeResponseCode.AlwaysActivated, game.Tester.Await(() => game.Get<ServerGifts>().Redeem("AHOY"))!.Code);
        game.TakeFaults();
        game.Dispose();

        void Claim<TArgs, TResult>(Call<TArgs, TResult> call, Func<Task> claim)
        {
            string path = call.Method.FullName, disk = "";
            bool isCall = accident.StartsWith("call");
            if (isCall) script.DelayedCall = path;
            script.OnAnswered = answered =>
            {
                // The disk copy doubles as the sign that the accident has happened. It strikes
                // once for each claim, so that the repeated call gets its answer.
                if (answered != path || isCall || disk != "") return;
                disk = game.CopyDisk();
                throw new IOException("lost");
            };
            game.Tester.Do(() => _ = claim());
            game.Tester.WaitInRealTimeUntil(() => isCall ? script.DelayedCall == null : disk != "");
            if (accident == "call late") script.DeliverDelayedCall!().Wait();
            if (accident == "killed")
            {
                game.TakeFaults();
                game.Dispose();
                game = new(script = new() { KeepsSave = true }, disk);
            }
            else if (game.Get<UiWindowsManager>().IsActive<ServerRequestBlockerWindow>())
            {
                game.Tester.Wait(1);
                game.Tester.Tap("Leave it");
            }
            game.Tester.WaitInRealTimeUntil(() =>
            {
                // Each check also moves the game on by 0.2 seconds, since the claim is sent again
                // by the running game.
                game.Tester.Wait(0.2f);
                return !game.Get<ServerGifts>().HasUnansweredClaims;
            });
            game.Tester.Wait(2);
            game.Tester.Do(() => game.Get<UiWindowsManager>().Get<RewardsWindow>()?.Close());
        }
    }

    [Fact]
    public void Nothing_is_claimed_until_the_disk_has_a_note_of_it()
    {
        var script = new ScriptedServer();
        using var game = new TestGame(script);
        int before = game.Get<GameResourcesModule>().Count(Coins);
        var letter = LetterWithCoins(game);
        game.Get<SafeFolder>().Flush();
        string obstacle = Path.Combine(game.Get<GameFolders>().Player, "SaveData", $"{typeof(LocalMailState).FullName}.binx.new");
        // A folder with the name of the file to be written makes saving the note fail. Then the
        // claim must return null and the server must not have been called.
        Directory.CreateDirectory(obstacle);
        Assert.Null(game.Tester.Await(() => game.Get<ServerGifts>().Claim(letter)));
        Assert.Equal(0, script.Count(Calls.Claim));
        Directory.Delete(obstacle);
        game.Get<SafeFolder>().Flush();
        Assert.NotEmpty(game.TakeFaults());
        // The claim was kept in spite of the failed write, so with the obstacle gone it can be
        // sent and is paid once.
        game.Tester.Await(() => game.Get<ServerGifts>().ResendClaims());
        game.Tester.WaitInRealTimeUntil(() => !game.Get<ServerGifts>().HasUnansweredClaims);
        Assert.Equal(before + CoinsIn(game, letter), game.Get<GameResourcesModule>().Count(Coins));
    }

    /// <summary>A letter with coins, whichever letters the game ships.</summary>
    static MailItem LetterWithCoins(TestGame game) => game.Tester
        .Await(() => game.Get<MailManager>().GetMailItemsSilenceCall(default)).First(letter => CoinsIn(game, letter) > 0);

    /// <summary>
    /// Counted through GetRewards, so it is what the game would pay and not what the raw lines say.
    /// A letter without items counts as zero.
    /// </summary>
    static int CoinsIn(TestGame game, MailItem letter) =>
        game.Get<MailManager>().GetRewards(letter.Items ?? []).Where(reward => reward.Id == Coins).Sum(reward => reward.Count);

    static ItemData Line(string id, int count, string grade = "Common") => new() { id = id, count = count, grade = grade };
}
