using System.Runtime.CompilerServices;
using States = System.Collections.Generic.List<System.Collections.Generic.KeyValuePair<string, string>>;

namespace IronwakeServerShared.Services;

/// <summary>One question to the server. A tuple of arguments travels as an array, a single one bare, none as nil.</summary>
public sealed class Call<TArgs, TResult>(string service, [CallerMemberName] string name = "")
{
    public Method<byte[], byte[]> Method { get; } = Calls.Raw(MethodType.Unary, service, name);
}

/// <summary>
/// The server's calls, named on the wire like their fields; the chat's are HubCalls. `Id` is the caller's private id, and so is a single
/// string where nothing else is said. `Other` is somebody's public id.
/// </summary>
public static class Calls
{
    const string Account = "IAccountInfoService", Boards = "ILeaderBoardService", Likes = "ILikeDislikeService", Mail = "IMailService",
        Rounds = "IPeriodicalLeaderBoardService", Codes = "IPromocodeService", Saves = "ISaveLoadService";

    static readonly Marshaller<byte[]> unchanged = new(bytes => bytes, bytes => bytes);

    public static readonly Call<(string Id, string? NickName, string? Version), AccountInfoResult?> GetUserInfo = new(Account);
    public static readonly Call<Nil, DateTime> GetUtcTime = new(Account);

    public static readonly Call<(string Id, string? NickName, States States, string Source, long Number), bool> Save = new(Saves);
    public static readonly Call<(string Id, string? NickName), StatesResponse?> Load = new(Saves);

    public static readonly Call<(string Other, string State), string?> GetUserStateInfo = new(Boards);
    public static readonly Call<(string Other, List<string> States), List<string>?> GetUserStateInfoArr = new(Boards);
    public static readonly Call<(string Id, string? NickName), Nil> SetLeaderBoardNickName = new(Boards);
    public static readonly Call<(string Id, string? Avatar), Nil> SetAvatar = new(Boards);
    public static readonly Call<(string Id, string? Avatar, string? Frame), Nil> SetAvatarAndFrame = new(Boards);
    public static readonly Call<string, Nil> MarkAsCheater = new(Boards);

    public static readonly Call<(string Id, string Type), bool> IsUserInGroup = new(Boards);
    public static readonly Call<int, LeaderBoardConfig?> GetConfigByVersion_V2 = new(Boards);
    public static readonly Call<(string Id, string? NickName, Version? Version, string Type), GroupDataShared_V2?>
        GetOrCreateCurrentGroupData_V2 = new(Boards);
    public static readonly Call<(string Id, long Count, string Type), GroupDataShared_V2?> IncrementPoints_V2 = new(Boards);
    public static readonly Call<(string Id, string Type), UserRewardData?> GetUnclaimedRewards_V2 = new(Boards);
    public static readonly Call<(string Id, string Type), UserRewardData?> ClaimUnclaimedRewards_V2 = new(Boards);

    /// <summary>A group that is over, as it stood at its end: the player may be in the next one when he hears of his prize.</summary>
    public static readonly Call<(string Id, string Type, Guid Group), GroupDataShared_V2?> GetEndedGroup = new(Boards);
    public static readonly Call<(string Id, string Type), (bool Active, DateTime Next)> GetInfo = new(Rounds);

    // The first version of the boards knows only the type "Base".
    public static readonly Call<int, LeaderBoardsConfigShared?> GetConfigByVersion = new(Boards);
    public static readonly Call<(string Id, string? NickName,
        Version? Version), GroupDataShared?> GetOrCreateCurrentGroupData = new(Boards);
    public static readonly Call<(string Id, long Count), GroupDataShared?> IncrementPoints = new(Boards);
    public static readonly Call<string, UserRewardData?> GetUnclaimedRewards = new(Boards), ClaimUnclaimedRewards = new(Boards);

    /// <summary>Likes and dislikes of the player with this public id.</summary>
    public static readonly Call<string, int> LikesCount = new(Likes), DislikesCount = new(Likes);
    public static readonly Call<(string Id, string Other), Nil> Like = new(Likes), Dislike = new(Likes);
    public static readonly Call<(string Id, string Other), bool> IsLikedBy = new(Likes), IsDislikedBy = new(Likes);

    public static readonly Call<string, List<MailItem>?> GetItems = new(Mail);
    public static readonly Call<(string Id, string Mail), bool> Claim = new(Mail), Delete = new(Mail);
    public static readonly Call<(string Id, string Code), PromocodeResponse?> Activate = new(Codes);

    /// <summary>The chat's stream: one HubFrame a message, either way.</summary>
    public static readonly Method<byte[], byte[]> ConnectChat = Raw(MethodType.DuplexStreaming, "IChatHub", "Connect");

    internal static Method<byte[], byte[]> Raw(MethodType type, string service, string name) =>
        new(type, service, name, unchanged, unchanged);
}
