using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Core;

/// <summary>
/// The game's classes that a state can hold, in its members or in theirs. They are searched from the nearest on, and only until a name is
/// found, because some states lead to half of the game's classes.
/// </summary>
sealed class KnownTypes : ISerializationBinder
{
    readonly Type state;
    readonly IContractResolver contracts;
    readonly Dictionary<string, Type> known = [];
    readonly Queue<Type> unsearched = [];

    public KnownTypes(Type state, IContractResolver contracts)
    {
        (this.state, this.contracts) = (state, contracts);
        Add(state);
    }

    public Type BindToType(string? assembly, string type)
    {
        lock (known)
        {
            while (!known.ContainsKey(type) && unsearched.TryDequeue(out var next)) AddReachableFrom(next);
            return known.GetValueOrDefault(type) ?? throw new JsonSerializationException($"unknown type {type}");
        }
    }

    // Throws for a class that could not be read back, so that it is not written either.
    public void BindToName(Type type, out string? assembly, out string? name)
    {
        assembly = null;
        name = BindToType(null, type.FullName!).FullName;
    }

    void Add(Type type)
    {
        foreach (var inner in type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments) Add(inner);
        if (type.Assembly == state.Assembly && known.TryAdd(type.FullName!, type)) unsearched.Enqueue(type);
    }

    void AddReachableFrom(Type type)
    {
        foreach (var heir in TypeIndex.Of(state.Assembly).HeirsOf(type)) Add(heir);
        if (contracts.ResolveContract(type) is not JsonObjectContract contract) return;
        foreach (var member in contract.Properties)
            if (!member.Ignored) Add(member.PropertyType!);
    }
}
