using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Engine.Content;

/// <summary>Reads and writes members by plain reflection. The JSON library would compile code for each, which pays only where one is set thousands of times.</summary>
public class PlainContracts : DefaultContractResolver
{
    readonly ConcurrentDictionary<Type, bool> prepared = [];

    /// <summary>Finds out about these classes and all that they hold, on all cores: that takes far longer than reading their values.</summary>
    public void Prepare(IEnumerable<Type> types) => Parallel.ForEach(types.Distinct(), Prepare);

    void Prepare(Type? type)
    {
        if (type == null || !prepared.TryAdd(type, true)) return;
        var contract = ResolveContract(type);
        Prepare((contract as JsonArrayContract)?.CollectionItemType ?? (contract as JsonDictionaryContract)?.DictionaryValueType);
        if (contract is JsonObjectContract parts) foreach (var member in parts.Properties.Where(p => p.Writable)) Prepare(member.PropertyType);
    }

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    protected override JsonContract CreateContract(Type type)
    {
        var contract = base.CreateContract(type);
        if (contract.DefaultCreator != null) contract.DefaultCreator = () => Activator.CreateInstance(contract.CreatedType, nonPublic: true)!;
        return contract;
    }
}
