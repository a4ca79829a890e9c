/*
 * Plays the part of a player over gRPC, with no game running. SignIn makes a random identity and
 * keeps the encrypted id that the server answers with; from then on Ask sends each call with the
 * secret in its headers. Save, Join and Score only arrange arguments for Ask, while Chat opens a
 * hub on the same invoker.
 */
using Grpc.Core;
using IronwakeServerShared.Services;
using IronwakeServerShared.Services.Chat;

namespace Moments;

/// <summary>A player without a game, who only makes the server's calls.</summary>
public sealed record Caller(CallInvoker Server, string Id, string Secret)
{
    public const string StateName = "Meta.Shop.ShopModuleState";

    public string PublicId { get; private set; } = "";
    /// <summary>
    /// Built anew at each read, so calls do not share one set of headers.
    /// </summary>
    public CallOptions Options => new([new(Wire.SecretHeader, Secret)]);

    /// <summary>Signs in somebody new.</summary>
    public static async Task<Caller> SignIn(CallInvoker server, string name = "Somebody")
    {
        var caller = new Caller(server, Guid.NewGuid().ToString("N"), Guid.NewGuid().ToString("N"));
        // PublicId is empty until this answer arrives, which is why callers come from SignIn and
        // not from the constructor.
        caller.PublicId = (await caller.Ask(Calls.GetUserInfo, (caller.Id, name, "1.0.0")).ConfigureAwait(false))!.EncryptedId!;
        return caller;
    }

    public Task<TResult> Ask<TArgs, TResult>(Call<TArgs, TResult> call, TArgs args) => Server.Ask(call, args, Options);

    public Task<bool> Save(long number, string text, string name = StateName) =>
        Ask(Calls.Save, (Id, null, [new(name, text)], "here", number));

    public Task<GroupDataShared_V2?> Join(string type = "Base") => Ask(Calls.GetOrCreateCurrentGroupData_V2, (Id, null, null, type));
    public Task<GroupDataShared_V2?> Score(long points, string type = "Base") => Ask(Calls.IncrementPoints_V2, (Id, points, type));

    public async Task<ChatHubClient> Chat(string language = "English", Action<ChatMessage>? heard = null)
    {
        // The listener is handed over before the language is joined, so it is in place for the
        // first message. Whoever asked for the hub disposes it.
        var hub = await ChatHubClient.Connect(Server, Options, new Listener(heard));
        await hub.JoinAsyncByLanguage(Id, language);
        return hub;
    }

    public sealed class Listener(Action<ChatMessage>? heard) : IChatHubReceiver
    {
        public void OnSendMessage(ChatMessage message) => heard?.Invoke(message);
    }
}
