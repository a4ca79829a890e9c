/*
 * Tries the server's rules for boards, profiles, mail, codes, operators' edits and damaged files
 * by calling an embedded server as a player would. Each test builds its own OwnServer, signs in
 * players, turns server.Now by hand and compares the answers; the clock stands in between, so
 * deadlines can be hit to the second. Content that a test counts on is passed in as JSON, and
 * townsfolk.json is emptied where extra rivals would upset places or group sizes. Disposing the
 * server asserts that Faults is empty, so a test that provokes faults has to clear them first.
 */
using Grpc.Core;
using IronwakeServerShared.Services;
using Moments;
using static IronwakeServerShared.Services.PromocodeResponseCode;

namespace Tests.Server;

public class RulesTests
{
    /// <summary>
    /// An entry without a LeaderboardType belongs to the Base board: groups of three that last
    /// 864000 seconds, or ten days, and pay first place nine rewards out of a set of two. The Event
    /// board opens on 8 January, one day after the server's starting clock, for 86400 seconds, and
    /// again every 604800, a week. The dates and places expected below follow from these numbers.
    /// </summary>
    const string Boards = """
        [
          { "LeaderboardVersion": 1, "UsersFillEndTime": "2100-01-01", "GroupActiveTime": 864000, "TargetGroupSize": 3,
            "Rewards": { "Places": [{ "PlaceFromInclusive": 1, "PlaceToInclusive": 1, "Rewards": [{ "count": 9, "sets": [{ "list": [
              { "resource": "Coins_Res" }, { "resource": "Riveter_Wpn", "grade": "Epic" }] }] }] }] } },
          { "LeaderboardType": "Event", "LeaderboardVersion": 2, "StartTime": "2030-01-08", "UsersFillEndTime": "2100-01-01",
            "GroupActiveTime": 86400, "RepeatPeriod": 604800 }
        ]
        """;

    static OwnServer WithSmallBoards() => new(("boards.json", Boards), ("townsfolk.json", "[]"));

    [Fact]
    public async Task A_group_ranks_by_points_then_time_hides_cheaters_and_pays_once_what_it_showed()
    {
        using var server = WithSmallBoards();
        // All of them sign in under the same default name, so it is their ids that tell them
        // apart.
        Caller first = await server.SignIn(), second = await server.SignIn(), cheater = await server.SignIn(), late = await server.SignIn();
        Assert.Null(await first.Score(5));
        // The clock does not move in this loop, so first and second reach 10 at the same instant
        // and the earlier call has to win. The cheater's 99 would lead the group if it counted.
        foreach (var (player, points) in new[] { (first, 10), (second, 10), (cheater, 99) })
        {
            await player.Join();
            await player.Score(points);
        }
        await cheater.Ask(Calls.MarkAsCheater, cheater.Id);
        // Joining again returns the group a player is already in, so Join also serves to read it.
        // The cheater is missing from the others' rows but still takes the third seat: the group
        // is full, and late has to begin another.
        var group = (await second.Join())!;
        Assert.Equal([first.PublicId, second.PublicId], group.Users!.Select(row => row.Id));
        Assert.Equal((2, true), (group.YourPlace, group.IsFilled));
        Assert.Contains((await cheater.Join())!.Users!, row => row is { IsYou: true, IsCheater: true });
        Assert.NotEqual(group.GroupId, (await late.Join())!.GroupId);
        Assert.Empty(await Won(first, Calls.GetUnclaimedRewards_V2));
        // Late sits alone in a group for three, which still takes a newcomer an hour before its
        // end.
        server.Now = group.EndTime.AddHours(-1);
        Assert.Equal((await late.Join())!.GroupId, (await (await server.SignIn()).Join())!.GroupId);

        // EndTime itself lies outside the group: at that very moment points are refused and
        // joining begins a new one.
        server.Now = group.EndTime;
        Assert.Null(await first.Score(5));
        Assert.NotEqual(group.GroupId, (await first.Join())!.GroupId);
        var ended = (await first.Ask(Calls.GetEndedGroup, (first.Id, "Base", group.GroupId)))!;
        Assert.Equal((1, group.EndTime), (ended.YourPlace, ended.EndTime));
        // An ended group is shown to its members; late was in another one and gets null.
        Assert.Null(await late.Ask(Calls.GetEndedGroup, (late.Id, "Base", group.GroupId)));
        // Showing must settle the draw: claiming has to pay the same nine rewards in the same
        // order, and a second claim finds nothing. The second player gets nothing because Places
        // covers place 1 alone.
        var shown = await Won(first, Calls.GetUnclaimedRewards_V2);
        Assert.Equal(9, shown.Length);
        Assert.Equal(shown, await Won(first, Calls.ClaimUnclaimedRewards_V2));
        Assert.Empty(await Won(first, Calls.ClaimUnclaimedRewards_V2));
        Assert.Empty(await Won(second, Calls.ClaimUnclaimedRewards_V2));
        Assert.Empty(await Won(late, Calls.ClaimUnclaimedRewards_V2));      // the first of his group, but without a point

        // Showing and claiming share one signature, so this serves both. Turning each reward into
        // a text of id and grade lets two answers be compared by value.
        static async Task<string[]> Won(Caller player, Call<(string, string), UserRewardData?> call) =>
            [.. (await player.Ask(call, (player.Id, "Base")))!.Rewards!.Select(reward => $"{reward.Id} {reward.ExtraData!["Grade"]}")];
    }

    /// <summary>
    /// Follows one period: closed on 7 January, open on the 8th, closed from the 9th, open again on
    /// the 15th. While the board is closed the time named is the next start; while it is open, the
    /// end of the round.
    /// </summary>
    [Fact]
    public async Task A_periodical_board_has_one_group_a_round_and_always_names_a_time_to_come()
    {
        using var server = WithSmallBoards();
        var me = await server.SignIn();
        var other = await server.SignIn();
        var start = server.Now.AddDays(1);
        Assert.Equal((false, start), await Info("Event"));
        Assert.Null(await me.Join("Event"));
        Assert.True((await Info("Unheard")).Next > server.Now);

        server.Now = start;
        var round = (await me.Join("Event"))!.GroupId;
        server.Now = start.AddHours(23);
        Assert.Equal(round, (await other.Join("Event"))!.GroupId);
        Assert.Equal((true, start.AddDays(1)), await Info("Event"));

        // In the pause joining still answers with the group of the round that has just ended; a
        // new group comes with the next start.
        server.Now = start.AddDays(1);
        Assert.Equal((false, start.AddDays(7)), await Info("Event"));
        Assert.Equal(round, (await me.Join("Event"))!.GroupId);
        server.Now = start.AddDays(7);
        Assert.NotEqual(round, (await me.Join("Event"))!.GroupId);
        Assert.IsType<LeaderBoardsPeriodicalConfigShared>(await me.Ask(Calls.GetConfigByVersion_V2, 2));

        Task<(bool Active, DateTime Next)> Info(string type) => me.Ask(Calls.GetInfo, (me.Id, type));
    }

    [Fact]
    public async Task Groups_that_a_clock_far_ahead_has_begun_end_when_it_is_put_right()
    {
        using var server = WithSmallBoards();
        var me = await server.SignIn();
        var late = await server.SignIn();
        var right = server.Now;
        var traveller = await server.SignIn();
        var joined = (await traveller.Join())!.GroupId;
        // One hour back is a small correction and leaves the group standing, unlike the jump of
        // three years below.
        server.Now = right.AddHours(-1);
        Assert.Equal(joined, (await traveller.Join())!.GroupId);
        // This group would end three years and ten days from the right date and hold its player
        // until then. Once the clock is put right it counts as over: late is kept out of it, its
        // player gets a group that ends within ten days, and his first place there pays.
        server.Now = right.AddYears(3);
        var group = (await me.Join())!.GroupId;
        await me.Score(10);
        server.Now = right;
        Assert.NotEqual(group, (await late.Join())!.GroupId);
        var next = (await me.Join())!;
        Assert.NotEqual(group, next.GroupId);
        Assert.InRange(next.EndTime, right, right.AddDays(10));
        Assert.NotEmpty((await me.Ask(Calls.GetUnclaimedRewards_V2, (me.Id, "Base")))!.Rewards!);

        // Event rounds open on 8, 15 and 22 January, so both moments, 14 days apart, fall inside a
        // round. The group of the later round must not be handed out in the earlier one.
        var lateInRound = new DateTime(2030, 1, 8, 18, 0, 0, DateTimeKind.Utc);
        server.Now = lateInRound.AddDays(14);
        group = (await me.Join("Event"))!.GroupId;
        server.Now = lateInRound;
        Assert.NotEqual(group, (await me.Join("Event"))!.GroupId);
    }

    [Fact]
    public async Task A_board_takes_whom_its_limits_name_and_without_any_everybody()
    {
        // Board 1 has no limits and takes whoever is left. Board 2 wants accounts up to an hour
        // old without past groups, board 3 two past groups and a rest of 7200 seconds, board 4 a
        // client from 1.2 to 1.3.
        const string Common = """ "UsersFillEndTime": "2100-01-01", "GroupActiveTime": 86400, "TargetGroupSize": 9 """;
        using var server = new OwnServer(("townsfolk.json", "[]"), ("boards.json", $$"""
            [
              { "LeaderboardVersion": 1, {{Common}} },
              { "LeaderboardVersion": 2, "MaxAccountLifeTime": 3600, "MaxGroupsCountInHistory": 0, {{Common}} },
              { "LeaderboardVersion": 3, "MinGroupsCountInHistory": 2, "CooldownForUser": 7200, {{Common}} },
              { "LeaderboardVersion": 4, "MinVersion": "1.2.0.0", "MaxVersion": "1.3.0.0", {{Common}} }
            ]
            """));
        var me = await server.SignIn();
        var late = await server.SignIn();
        Assert.Equal((2, 4), (await Join(me), await Join(await server.SignIn(), new(1, 2, 0))));
        // After a day both accounts are too old for board 2. One player has a single past group,
        // one too few for board 3, and the other's 99.0 is above board 4's maximum, so both fall
        // to board 1.
        server.Now = server.Now.AddDays(1);
        Assert.Equal((1, 1), (await Join(me), await Join(late, new(99, 0))));
        server.Now = server.Now.AddDays(1).AddHours(1);
        Assert.Equal(1, await Join(me));        // his last one: he is to rest for two hours
        // His second group ended exactly 7200 seconds ago, and that is rest enough for board 3.
        server.Now = server.Now.AddHours(1);
        Assert.Equal(3, await Join(me));

        async Task<int> Join(Caller player, Version? version = null) =>
            (await player.Ask(Calls.GetOrCreateCurrentGroupData_V2, (player.Id, null, version, "Base")))!.LeaderBoardVersion;
    }

    [Fact]
    public async Task Townsfolk_score_by_the_hour_whatever_the_player_does()
    {
        using var server = new OwnServer();
        var me = await server.SignIn();
        Assert.All((await me.Join())!.Users!, row => Assert.Equal(0, row.Points));
        server.Now = server.Now.AddDays(2);
        // Without a point the player is last after two days; a million bring him to the top. The
        // other rows must be equal in both answers, since they depend on the clock and not on him.
        var before = (await me.Join())!;
        var after = (await me.Score(1_000_000))!;
        Assert.Equal((before.Users!.Count, 1), (before.YourPlace, after.YourPlace));
        Assert.Equal(before.Users.Where(row => !row.IsYou), after.Users!.Where(row => !row.IsYou));
        // The first row cannot be the player, who is last, so this asks for the skins of one of
        // the townsfolk and gets an empty text in their place.
        Assert.Equal([""], await me.Ask(Calls.GetUserStateInfoArr, (before.Users[0].Id!, ["Meta.Skins.PlayerSkinsState"])));

        // The points shown a minute before the end must be those of the ended group, or places
        // would shift at the last moment.
        server.Now = before.EndTime.AddMinutes(-1);
        var last = (await me.Join())!;
        server.Now = before.EndTime;
        var ended = (await me.Ask(Calls.GetEndedGroup, (me.Id, "Base", before.GroupId)))!;
        Assert.Equal(last.Users!.Select(row => (row.Id, row.Points)), ended.Users!.Select(row => (row.Id, row.Points)));
    }

    /// <summary>
    /// MaxGroupsCountInHistory is 0, so the board is for players without past groups. Having joined
    /// must not shut the player out: GetInfo still calls the round open until his group ends.
    /// </summary>
    [Fact]
    public async Task A_round_goes_on_for_those_in_it_when_it_takes_nobody_new()
    {
        using var server = new OwnServer(("townsfolk.json", "[]"), ("boards.json", """
            [{ "LeaderboardType": "Event", "LeaderboardVersion": 1, "StartTime": "2020-01-01", "UsersFillEndTime": "2100-01-01",
               "GroupActiveTime": 86400, "RepeatPeriod": 86400, "TargetGroupSize": 9, "MaxGroupsCountInHistory": 0 }]
            """));
        var me = await server.SignIn();
        var group = (await me.Join("Event"))!;
        Assert.Equal((true, group.EndTime), await me.Ask(Calls.GetInfo, (me.Id, "Event")));
    }

    [Fact]
    public async Task On_the_board_for_boxes_a_dozen_is_a_good_week()
    {
        using var server = new OwnServer();
        var me = await server.SignIn();
        // An hour before the end the rivals have had nearly all their time to score, so 12 points
        // must earn a good place but not the first. Changed numbers in the server's content can
        // break this range.
        server.Now = (await me.Join("Boxes"))!.EndTime.AddHours(-1);
        var group = (await me.Score(12, "Boxes"))!;
        Assert.InRange(group.YourPlace, 2, 8);
    }

    [Fact]
    public async Task Others_see_only_the_profile_of_a_save_and_like_it_once()
    {
        const string Skins = "Meta.Skins.PlayerSkinsState";
        using var server = new OwnServer();
        var me = await server.SignIn();
        var other = await server.SignIn();
        await me.Ask(Calls.Save, (me.Id, null, [new(Skins, "hero"), new(Caller.StateName, "purchases")], "here", 1));
        // Answers keep the order of the names asked for, and a state closed to others comes back
        // as an empty text instead of being left out, so positions still match.
        Assert.Equal(["", "hero"], await other.Ask(Calls.GetUserStateInfoArr, (me.PublicId, [Caller.StateName, Skins])));
        Assert.Empty((await other.Ask(Calls.GetUserStateInfoArr, (me.Id, [Skins])))!);
        // Three likes count as one: the second is a repeat, and the third is the player's own.
        foreach (var fan in new[] { other, other, me }) await fan.Ask(Calls.Like, (fan.Id, me.PublicId));
        Assert.Equal((1, 0), (await me.Ask(Calls.LikesCount, me.PublicId), await me.Ask(Calls.DislikesCount, me.PublicId)));
        Assert.True(await other.Ask(Calls.IsLikedBy, (other.Id, me.PublicId)));
    }

    const string Letter = """
        [{ "Id": "6f1b0c1e-0000-4000-8000-000000000009", "Days": 30, "Header": { "en": "Ahoy" }, "Text": { "en": "You", "de": "Du" } }]
        """;

    [Fact]
    public async Task Mail_and_codes_pay_once_and_within_their_days()
    {
        using var server = new OwnServer(("mail.json", Letter));
        var me = await server.SignIn();
        var slow = await server.SignIn();
        var letter = Assert.Single((await me.Ask(Calls.GetItems, me.Id))!);
        string welcome = letter.UniqueId!;
        // A single text is for everybody.
        Assert.Equal(("Ahoy", """{"en":"You","de":"Du"}"""), (letter.MessageHeader, letter.Message));
        Assert.Equal((true, false), (await me.Ask(Calls.Claim, (me.Id, welcome)), await me.Ask(Calls.Claim, (me.Id, welcome))));
        Assert.True(await me.Ask(Calls.Delete, (me.Id, welcome)));
        Assert.Empty((await me.Ask(Calls.GetItems, me.Id))!);
        // At exactly 30 days the letter has run out. This player had not claimed it, so it is the
        // date that refuses him.
        server.Now = server.Now.AddDays(30);
        Assert.False(await slow.Ask(Calls.Claim, (slow.Id, welcome)));

        // The order matters: "ahoy" uses up the code, and "AHOY" is then the same code again, as
        // case makes no difference.
        foreach (var (code, outcome) in new[]
        {
            ("ahoy", Success), ("AHOY", AlwaysActivated), ("MONDAY", InvalidDate), ("TUESDAY", NotExist)
        })
            Assert.Equal(outcome, (await me.Ask(Calls.Activate, (me.Id, code)))!.Code);
    }

    [Fact]
    public async Task A_claim_that_is_repeated_with_its_token_gets_the_same_answer_whatever_has_happened_since()
    {
        using var server = new OwnServer(("mail.json", Letter));
        var me = await server.SignIn();
        string welcome = Assert.Single((await me.Ask(Calls.GetItems, me.Id))!).UniqueId!;
        server.Restart(() =>
        {
            // The server is stopped at this point, and the next one has to create the missing
            // table for the tokens below to work. Pooling is off because a pooled connection would
            // keep the file open after it is disposed.
            using var early = new Microsoft.Data.Sqlite.SqliteConnection($"Data Source={server.File};Pooling=False");
            early.Open();
            using var command = new Microsoft.Data.Sqlite.SqliteCommand("DROP TABLE answers", early);       // a file of the first version
            command.ExecuteNonQuery();
        });
        // The old invoker went with the stopped server; the copy keeps the player's id and
        // headers.
        me = me with { Server = server.Invoker };

        // Both calls use token "a", and each must keep an answer of its own.
        Assert.True(await Repeat(Calls.Claim, (me.Id, welcome), "a"));
        Assert.Equal(Success, (await Repeat(Calls.Activate, (me.Id, "AHOY"), "a"))!.Code);
        await me.Ask(Calls.Delete, (me.Id, welcome));
        Assert.True(await me.Ask(Calls.Delete, (me.Id, welcome)));
        // By now the letter is deleted and out of date and the code is used up. Token "a" still
        // brings the first answers, items included, while "b" is judged afresh and refused.
        server.Now = server.Now.AddYears(1);
        Assert.Equal((true, false), (await Repeat(Calls.Claim, (me.Id, welcome), "a"), await Repeat(Calls.Claim, (me.Id, welcome), "b")));
        Assert.Equal(100, Assert.Single((await Repeat(Calls.Activate, (me.Id, "AHOY"), "a"))!.Items!).count);
        Assert.Equal(AlwaysActivated, (await Repeat(Calls.Activate, (me.Id, "AHOY"), "b"))!.Code);

        Task<TResult> Repeat<TArgs, TResult>(Call<TArgs, TResult> call, TArgs args, string token) =>
            server.Invoker.Ask(call, args, new([.. me.Options.Headers!, new(Wire.ClaimHeader, token)]));
    }

    [Fact]
    public async Task The_operators_edits_count_soon_and_a_broken_one_changes_nothing()
    {
        using var server = new OwnServer();
        var me = await server.SignIn();
        // The server notices edits in real time, not by its standing clock, hence the polling.
        server.Edit("barred.json", $$"""{ "Banned": ["{{me.PublicId}}"], "Muted": [] }""");
        while (!await IsBanned()) await Task.Delay(100, TestContext.Current.CancellationToken);
        await OwnServer.Refused(StatusCode.PermissionDenied, me.Save(1, "{}"));
        // The first text is cut off; the second is well-formed JSON with a null where a list
        // belongs.
        foreach (var broken in new[] { """{ "Banned": [] """, """{ "Banned": null, "Muted": [] }""" })
        {
            server.Edit("barred.json", broken);
            while (await IsBanned() && server.Faults.Count == 0) await Task.Delay(100, TestContext.Current.CancellationToken);
            Assert.True(await IsBanned());
            // The next pass would stop waiting at once on an old fault, and Dispose demands an
            // empty list.
            server.Faults.Clear();
        }

        async Task<bool> IsBanned() => (await me.Ask(Calls.GetUserInfo, (me.Id, null, null)))!.IsBanned;
    }

    /// <summary>
    /// Offset 0 destroys the SQLite header at the start of the file; 4096 leaves it whole and
    /// spoils what follows.
    /// </summary>
    [Theory, InlineData(0), InlineData(4096)]
    public async Task A_damaged_file_is_set_aside(int from)
    {
        using var server = new OwnServer();
        await server.SignIn();
        server.Restart(() =>
        {
            var bytes = File.ReadAllBytes(server.File);
            // The file must hold at least from + 8192 bytes, 12288 in the second case, or AsSpan
            // throws.
            bytes.AsSpan(from, 8192).Fill(0x5A);
            File.WriteAllBytes(server.File, bytes);
        });
        // The server has to start with a usable file, keep the bad one beside it and report one
        // fault.
        Assert.True(await (await server.SignIn()).Save(1, "{}"));
        Assert.True(File.Exists(server.File + ".damaged"));
        Assert.Single(server.Faults);
        server.Faults.Clear();
    }
}
