/*
 * Pins the wire format: the names and order of record keys, exact bytes of arguments and frames,
 * the ids and paths of calls, and how incomplete or unknown input is read. Values go through
 * Wire.Pack and Wire.Unpack, with JSON as the readable form on the other side. An expectation that
 * fails here means that other clients would no longer understand the server.
 */
using IronwakeServerShared.Services.Chat;
using MessagePack;
using Newtonsoft.Json.Linq;

namespace Tests.Server;

using IronwakeServerShared.Services;

/// <summary>Other clients are written against these bytes.</summary>
public class WireTests
{
    /// <summary>
    /// These are 15 keys, the most a one-byte MessagePack map header can count; the periodical
    /// board's extra Period makes 16 and changes the header, as the union bytes below show.
    /// </summary>
    const string BoardKeys =
        "LeaderBoardVersion Type From UsersFillEndTime GroupActiveTime CooldownForUser TargetGroupSize MinSizeToShow MinVersion "
        + "MaxVersion Rewards MinAccountLifeTime MaxAccountLifeTime MinGroupsCountInHistory MaxGroupsCountInHistory";

    [Fact]
    public void Records_have_all_their_keys_in_order()
    {
        Keys<AccountInfoResult>("Result IsNewUser LastSaveDate LastSaveSource NickName Avatar LastSaveNumber EncryptedId IsBanned");
        Keys<StatesResponse>("Success States");
        Keys<GroupDataShared>("LeaderBoardVersion GroupId Users EndTime IsFilled");
        Keys<LeaderBoardUserDataShared>("Id NickName Points Avatar Frame IsYou IsCheater");
        Keys<UserRewardData>("GroupID Place Rewards");
        Keys<RewardData>("Id Count ExtraData");
        Keys<RewardDataWithWeight>("Weight Id Count ExtraData");
        Keys<RewardList>("Weight Rewards");
        Keys<RewardSettings>("Count Sprite RewardSets");
        Keys<PlaceRewardData>("PlaceFrom PlaceTo Icon RewardSettings");
        Keys<LeaderBoardsConfigShared>(BoardKeys);
        Keys<LeaderBoardsPeriodicalConfigShared>("Period " + BoardKeys);
        Keys<MailItem>("UniqueId Date ExpiresDate MessageHeader Message Items IsClaimed");
        Keys<ItemData>("id grade count");
        Keys<PromocodeResponse>("Code Items");
        Keys<ChatMessage>("UserId Avatar Frame NickName Message TimeStamp");
        Keys<ClientChatSettings>("MessageTimeOut MinMessageSize MaxMessageSize");

        // Packs a fresh T, so keys whose values are null or default must be written too. The list
        // is compared in order: moving a property breaks it as surely as renaming one.
        static void Keys<T>(string keys) where T : new() =>
            Assert.Equal(keys.Split(' '), JObject.Parse(MessagePackSerializer.ConvertToJson(Wire.Pack(new T())))
                .Properties().Select(key => key.Name));
    }

    [Fact]
    public void Arguments_rows_unions_and_frames_have_their_bytes()
    {
        List<KeyValuePair<string, string>> states = [new("a", "b")];
        Assert.Equal("C0", Hex(Nil.Default));
        // 95 opens an array of five: the text "i", C0 for null, a list of one pair written as an
        // array of two, the text "s", and the long 7 in a single byte.
        Assert.Equal("95A169C09192A161A162A17307", Hex(("i", (string?)null, states, "s", 7L)));
        Assert.Equal("92A169A3312E32", Hex(("i", new Version(1, 2))));
        // C3 is true, and D6FF opens a timestamp of four bytes of seconds.
        Assert.Equal("92C3D6FF00000000", Hex((true, DateTime.UnixEpoch)));
        Assert.Equal("97A169C005C0C0C3C2", Hex(new LeaderBoardUserDataShared_V2("i", null, 5, null, null, true, false)));
        Assert.StartsWith("9700D924", Hex(new GroupDataShared_V2()));
        // A union is an array of two: the type's number as a full four-byte integer after D2,
        // though 2 would fit in one byte, then the map. 8F is a map of 15 keys, DE0010 one of 16.
        Assert.StartsWith("92D2000000028F", Hex<LeaderBoardConfig>(new LeaderBoardsConfigShared()));
        Assert.StartsWith("92D200000001DE0010", Hex<LeaderBoardConfig>(new LeaderBoardsPeriodicalConfigShared()));
        // The packed argument 05 stands in the frame as it is, without a length or a wrapper.
        Assert.Equal("9401CE5C0423690005", Convert.ToHexString(new HubFrame(1, HubCalls.GetHistory.Id, 0, Wire.Pack(5)).Pack()));
        Assert.Equal(
            [-614171478, -733403293, -1227996612, 322514682, -601690414, -552695459],
            [HubCalls.GetSettings.Id, HubCalls.JoinAsync.Id,
                HubCalls.JoinAsyncByLanguage.Id, HubCalls.IsILocked.Id, HubCalls.SendMessageAsync.Id,
                HubCalls.OnSendMessage.Id]);
        Assert.Equal("/ILeaderBoardService/IncrementPoints_V2", Calls.IncrementPoints_V2.Method.FullName);
        Assert.Equal("/ILikeDislikeService/Dislike", Calls.Dislike.Method.FullName);

        static string Hex<T>(T value) => Convert.ToHexString(Wire.Pack(value));
    }

    [Fact]
    public void What_is_missing_keeps_its_default_and_what_is_unknown_is_skipped()
    {
        // Number 2 picks the plain board, which has no Period and skips it.
        var board = Assert.IsType<LeaderBoardsConfigShared>(Read<LeaderBoardConfig>("""[2, { "Period": 5, "LeaderBoardVersion": 3 }]"""));
        Assert.Equal((3, "Base", new Version(1, 1, 1, 1), -1),
            (board.LeaderBoardVersion, board.Type, board.MaxVersion, board.MaxGroupsCountInHistory));
        // A periodical board keeps its own group size, whatever the message says.
        Assert.Equal(1_000_000, Read<LeaderBoardsPeriodicalConfigShared>("""{ "TargetGroupSize": 50 }""").TargetGroupSize);
        Assert.Null(Read<LeaderBoardConfig>("""[3, { "a": [1] }]"""));
        // Keys are matched by case, so "Id" does not fill id.
        Assert.Null(Read<ItemData>("""{ "Id": "Coins_Res" }""").id);
        var mail = Read<MailItem>("{}");
        Assert.Equal((36, TimeSpan.FromHours(1)), (mail.UniqueId!.Length, mail.ExpiresDate - mail.Date));
        Assert.Equal(3, Read<ClientChatSettings>("""{ "MessageTimeOut": 3 }""").MessageTimeOut);
        Assert.Equal("Epic", Read<RewardData>("""{ "ExtraData": { "Grade": "Epic" } }""").ExtraData!["Grade"]);
        // Three inputs are refused instead of filled with defaults: null for a message, a pair of
        // three elements, and a union without its body.
        Assert.Throws<MessagePackSerializationException>(() => Read<ChatMessage>("null"));
        Assert.Throws<MessagePackSerializationException>(() => Read<StatesResponse>("""{ "States": [["a", "b", "c"]] }"""));
        Assert.Throws<MessagePackSerializationException>(() => Read<LeaderBoardConfig>("[2]"));

        static T Read<T>(string json) => Wire.Unpack<T>(MessagePackSerializer.ConvertFromJson(json));
    }
}
