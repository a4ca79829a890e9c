/*
 * Maps classes to their fixed outside names and back. The constructor reads the attribute of each
 * given type once and fills both dictionaries, which nothing changes afterwards. TypeExtension
 * makes the library on first use of OutsideNames, and GetServiceType asks it last, after the class
 * names have failed to match.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Services;

/// <summary>A name for files and servers that stays when the class is renamed.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OutsideTypeNameAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>The outside names of the closed list's classes. Of two with one name, the later counts.</summary>
public sealed class OutsideClassNameLibrary
{
    const string LogTag = "[OutsideClassNameLibrary]";

    readonly Dictionary<string, Type> dictionary = [];
    readonly Dictionary<Type, string> reverseDictionary = [];

    public OutsideClassNameLibrary(IEnumerable<Type> types, Log log)
    {
        foreach (var type in types)
        {
            // The attribute is not inherited, so a subclass of a named class needs its own or is
            // passed over here.
            if (type.GetCustomAttribute<OutsideTypeNameAttribute>() is not { Name: var name }) continue;
            if (string.IsNullOrEmpty(name))
            {
                log.Error($"{LogTag} Type '{type.FullName}' has an [OutsideTypeName] with null/empty Name — skipped.");
                continue;
            }
            // Asked before the write below, while the earlier type can still be named in the
            // warning.
            if (TryGetType(name, out var earlier))
                log.Warn($"{LogTag} Duplicate OutsideName '{name}' — was '{earlier.FullName}', now '{type.FullName}'. Overwriting.");
            // The indexer replaces an existing entry, where Add would throw on a duplicate name.
            dictionary[name] = type;
            reverseDictionary[type] = name;
        }
    }

    public Type GetType(string name) => TryGetType(name, out var type) ? type : throw new ArgumentException($"Type {name} not found");
    public bool TryGetType(string name, [NotNullWhen(true)] out Type? type) => dictionary.TryGetValue(name, out type);
    /// <summary>
    /// Throws KeyNotFoundException for a type without an outside name; TryGetOutsideName returns
    /// false instead.
    /// </summary>
    public string GetOutsideName(Type type) => reverseDictionary[type];
    public bool TryGetOutsideName(Type type, [NotNullWhen(true)] out string? name) => reverseDictionary.TryGetValue(type, out name);
}
