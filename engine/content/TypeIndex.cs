using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine.Content;

/// <summary>
/// The types of an assembly by name and by what they derive from, read from its tables. Only those that are asked for get loaded:
/// Assembly.GetTypes would load all, which takes as long as opening the window.
/// </summary>
public sealed class TypeIndex
{
    static readonly ConcurrentDictionary<Assembly, Lazy<TypeIndex>> known = [];

    readonly Module module;
    readonly Dictionary<string, List<int>> byName = [];
    readonly Dictionary<int, List<int>> byParent = [];

    unsafe TypeIndex(Assembly assembly)
    {
        module = assembly.ManifestModule;
        if (!assembly.TryGetRawMetadata(out byte* start, out int length)) throw new NotSupportedException($"{assembly} has no tables");
        var tables = new MetadataReader(start, length);
        foreach (var handle in tables.TypeDefinitions)
        {
            var type = tables.GetTypeDefinition(handle);
            int token = MetadataTokens.GetToken(handle);
            if (tables.StringComparer.StartsWith(type.Name, "<")) continue;     // the compiler's own
            Note(byName, tables.GetString(type.Name), token);
            if (!type.BaseType.IsNil) Note(byParent, TokenOf(tables, type.BaseType), token);
            foreach (var implementation in type.GetInterfaceImplementations())
                Note(byParent, TokenOf(tables, tables.GetInterfaceImplementation(implementation).Interface), token);
        }
    }

    public static TypeIndex Of(Assembly assembly) => known.GetOrAdd(assembly, static assembly => new(() => new(assembly))).Value;

    /// <summary>By the name without a namespace.</summary>
    public Type[] Named(string name) => byName.TryGetValue(name, out var tokens) ? [.. tokens.ConvertAll(module.ResolveType)] : [];

    /// <summary>The class that a file means. Several may have the same name, as long as only one fits where it stands.</summary>
    internal Type? Find(string name, Type wanted, out string wrong)
    {
        var fitting = Array.FindAll(Named(name), type => !type.IsAbstract && type.IsAssignableTo(wanted));
        wrong = fitting.Length switch
        {
            0 => $"\"{name}\" is no {wanted.Name}",
            1 => "",
            _ => $"\"{name}\" can be {string.Join(" or ", fitting.Select(type => type.FullName))}",
        };
        return fitting is [var one] ? one : null;
    }

    /// <summary>
    /// All types that derive from `type` or implement it, at any depth, if it belongs to this assembly; generic ones are left out.
    /// </summary>
    public IEnumerable<Type> HeirsOf(Type type)
    {
        var below = new List<int>();
        if (type.Module == module) Collect(type.MetadataToken);
        return below.ConvertAll(module.ResolveType).FindAll(heir => !heir.ContainsGenericParameters && heir.IsAssignableTo(type));

        void Collect(int parent)
        {
            foreach (int heir in byParent.GetValueOrDefault(parent) ?? [])
            {
                if (below.Contains(heir)) continue;
                below.Add(heir);
                Collect(heir);
            }
        }
    }

    public bool HasHeirs(Type type) => type.Module == module && byParent.ContainsKey(type.MetadataToken);

    /// <summary>The token of a type; for a generic one with arguments, that of the type without them.</summary>
    static int TokenOf(MetadataReader tables, EntityHandle type)
    {
        if (type.Kind != HandleKind.TypeSpecification) return MetadataTokens.GetToken(type);
        var signature = tables.GetBlobReader(tables.GetTypeSpecification((TypeSpecificationHandle)type).Signature);
        signature.Offset = 2;       // past "generic" and "class"
        return MetadataTokens.GetToken(signature.ReadTypeHandle());
    }

    static void Note<TKey>(Dictionary<TKey, List<int>> index, TKey key, int token) where TKey : notnull
    {
        if (!index.TryGetValue(key, out var tokens)) index[key] = tokens = [];
        tokens.Add(token);
    }
}
