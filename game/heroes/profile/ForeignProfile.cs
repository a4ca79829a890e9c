using System.Threading;
using IronwakeServerShared.Services;

namespace Meta.PlayerInfo;

/// <summary>What the server tells of another player, and whether this player has liked or reported him.</summary>
public sealed record ForeignProfile(MightSources States, bool IsLiked, bool IsDisliked);

/// <summary>Fetches other players' states. They are only read, never migrated: a migration may change the player's own.</summary>
public sealed class ForeignProfiles(ServerManager server, StatesSerializer serializer)
{
    const int MostLetters = 1 << 20;

    /// <summary>Null when the server has nothing to say of him. Throws an InvalidDataException for a state that cannot be read.</summary>
    public async Task<ForeignProfile?> Fetch(string publicId, CancellationToken token)
    {
        var liked = server.IsLikedBy(publicId, token);
        var disliked = server.IsDislikedBy(publicId, token);
        if (await server.GetUserStateInfo(publicId, [.. ProfileStates.Names], token) is not { Count: > 0 } texts) return null;
        var read = ProfileStates.Names.Select((name, place) => Read(name, texts.ElementAtOrDefault(place)));
        List<IState> states = [.. read.OfType<IState>()];
        var sources = new MightSources(
            StateOf<EquipmentModuleState>(), StateOf<SlotsUpgradeState>(), StateOf<PlayerSkinsState>(),
            StateOf<AccountProgressionTreeModuleState>(), StateOf<SkinsProgressionState>(), Others: states);
        return new(sources, await liked, await disliked);

        T StateOf<T>() => states.OfType<T>().First();
    }

    IState? Read(string name, string? text)
    {
        if (StateNames.TypeOf(name) is not { } type) return null;
        if (text?.Length > MostLetters) throw new InvalidDataException($"another player's {type.Name} is too long");
        return (IState)(string.IsNullOrEmpty(text) ? Activator.CreateInstance(type)! : serializer.DeserializeAs(type, text));
    }
}
