using System.Reflection;

namespace Services;

/// <summary>An entry of the closed list; installers add them with AddKnown.</summary>
public sealed record KnownTypes(params Type[] Types);

/// <summary>
/// The closed list of classes that settings may name and that services may make, in the order of their installers. Nothing is scanned.
/// </summary>
public sealed class TypeExtension(IReadOnlyList<KnownTypes> known, Log log)
{
    public IReadOnlyList<Type> AllTypes { get; } = [.. known.SelectMany(entry => entry.Types).Distinct()];
    public OutsideClassNameLibrary OutsideNames => field ??= new(AllTypes, log);

    public IEnumerable<Type> GetTypesDerivedFrom<T>() => GetTypesDerivedFrom(typeof(T));
    public IEnumerable<Type> GetTypesDerivedFrom(Type baseType) =>
        AllTypes.Where(type => type != baseType && type.IsAssignableTo(baseType));

    public IEnumerable<Type> GetTypesWithAttribute<T>() where T : Attribute => GetTypesWithAttribute(typeof(T));
    public IEnumerable<Type> GetTypesWithAttribute(Type attribute) => AllTypes.Where(type => type.IsDefined(attribute, inherit: true));

    public IEnumerable<Type> GetTypesWithMethodAttribute<T>() where T : Attribute => AllTypes.Where(type =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Any(method => method.IsDefined(typeof(T))));

    public Type? GetTypeByFullName(string name) => AllTypes.FirstOrDefault(type => type.FullName == name);

    /// <summary>
    /// By full name, by its own where only one has it, or by its outside name. What follows a comma, the library, is ignored.
    /// </summary>
    public Type? GetServiceType(string storedName)
    {
        var name = storedName.Split(',')[0];
        if (GetTypeByFullName(name) is { } exact) return exact;
        if (AllTypes.Where(type => type.Name == name).ToArray() is [var only]) return only;
        return OutsideNames.TryGetType(name, out var renamed) ? renamed : null;
    }
}

/// <summary>Makes one of each kind of a behaviour, with its [Inject] fields filled.</summary>
public static class ServiceFabric
{
    public static IEnumerable<Type> CreatableTypes(this ServicesManager manager, Type baseType) =>
        manager.Types.GetTypesDerivedFrom(baseType).Prepend(baseType).Where(type => !type.IsAbstract && !type.IsGenericType);

    public static List<T> CreateAllInherited<T>(this ServicesManager manager, List<T>? buffer = null) where T : class
    {
        buffer ??= [];
        buffer.AddRange(manager.CreatableTypes(typeof(T)).Select(manager.Create<T>));
        return buffer;
    }

    /// <summary>Only those of one library. Each enumeration makes new ones.</summary>
    public static IEnumerable<T> CreateAllInherited<T>(this ServicesManager manager, Assembly assembly) where T : class =>
        manager.CreatableTypes(typeof(T)).Where(type => type.Assembly == assembly).Select(manager.Create<T>);

    public static T Create<T>(this ServicesManager manager, Type type) where T : class
    {
        var made = (T)Activator.CreateInstance(type)!;
        manager.Scope.Inject(made);
        return made;
    }

    /// <summary>Adds services and behaviours to the closed list.</summary>
    public static ServiceList AddKnown(this ServiceList services, params Type[] types) => services.Add(new KnownTypes(types));
}
