using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Engine.Content;

/// <summary>Reads and writes members by plain reflection. The JSON library would compile code for each, which pays only where one is set thousands of times.</summary>
public class PlainContracts : DefaultContractResolver
{
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    protected override JsonContract CreateContract(Type type)
    {
        var contract = base.CreateContract(type);
        if (contract.DefaultCreator != null) contract.DefaultCreator = () => Activator.CreateInstance(contract.CreatedType, nonPublic: true)!;
        return contract;
    }
}
