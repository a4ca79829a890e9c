using System.Threading;
using Grpc.Core;
using IronwakeServerShared.Services;
using IronwakeServerShared.Services.Chat;

namespace Server;

// Mail, codes, likes and the way into the chat. Other players are named by their public ids.
partial class ServerManager
{
    List<MailItem> cachedMailItems = [];
    Task mailRequest = Task.CompletedTask;

    /// <summary>The player's own public id; null until he has signed in.</summary>
    public string? PublicId => cachedUserInfo?.EncryptedId;

    /// <summary>What the player tells support: the operator of a host knows him by nothing else.</summary>
    public string SupportId => PublicId ?? NickName;

    /// <summary>As the server last listed them. A claim or a deletion does not show here.</summary>
    public List<MailItem> GetCachedMailItems() => cachedMailItems;

    /// <summary>Calls that come while a request runs get its list.</summary>
    public async Task<List<MailItem>?> GetMailItems(CancellationToken token)
    {
        if (!IsOnline) return null;
        if (!mailRequest.IsCompleted)
        {
            await mailRequest.WaitAsync(token);
            return cachedMailItems;
        }
        var request = FetchMail(token);
        mailRequest = request;
        return await request;
    }

    /// <summary>Null when no answer has come. `claim`: see Wire.ClaimHeader.</summary>
    public async Task<bool?> ClaimMail(string guid, CancellationToken token, string? claim = null)
    {
        var answer = await TryExclusively(Calls.Claim, (UserId, guid), token, ClaimEntry(claim));
        LogAnswer(answer);
        return answer.Arrived ? answer.Value : null;
    }

    public async Task<bool> DeleteMail(string guid, CancellationToken token) =>
        LogAnswer(await TryExclusively(Calls.Delete, (UserId, guid), token));

    /// <summary>Null when no answer has come. `claim`: see Wire.ClaimHeader.</summary>
    public async Task<PromocodeResponse?> ActivatePromocode(string code, CancellationToken token, string? claim = null) =>
        LogAnswer(await TryExclusively(Calls.Activate, (UserId, code), token, ClaimEntry(claim)));

    /// <summary>Without an id: the player's own.</summary>
    public async Task<int> GetLikesCount(string? other, CancellationToken token) =>
        LogAnswer(await Try(Calls.LikesCount, string.IsNullOrEmpty(other) ? PublicId ?? "" : other, token));

    public Task SetLike(string other, CancellationToken token) => Try(Calls.Like, (UserId, other), token);
    public Task SetDislike(string other, CancellationToken token) => Try(Calls.Dislike, (UserId, other), token);
    public async Task<bool> IsLikedBy(string other, CancellationToken token) => (await Try(Calls.IsLikedBy, (UserId, other), token)).Value;
    public async Task<bool> IsDislikedBy(string other, CancellationToken token) =>
        (await Try(Calls.IsDislikedBy, (UserId, other), token)).Value;

    /// <summary>The caller has to dispose of the hub. The token ends the connection, too.</summary>
    public async Task<IChatHub?> CreateChatHub(CancellationToken token, IChatHubReceiver receiver)
    {
        if (!Available) return null;
        try { return await ChatHubClient.Connect(link.Invoker!, new([SecretHeader()], cancellationToken: token), receiver); }
        catch (Exception e)
        {
            Report(e, token);
            return null;
        }
    }

    static Metadata.Entry? ClaimEntry(string? claim) => claim == null ? null : new(Wire.ClaimHeader, claim);

    async Task<List<MailItem>?> FetchMail(CancellationToken token)
    {
        if ((await Try(Calls.GetItems, UserId, token)).Value is not { } letters) return null;
        letters.RemoveAll(letter => letter?.UniqueId == null);
        return cachedMailItems = letters;
    }
}
