using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace Engine.Content;

/// <summary>What a content file can say about a class: the parameters of its constructor, and the members that anybody may set.</summary>
sealed class ClassSchema
{
    /// <summary>`Member` null: it is the constructor's parameter at `Place`.</summary>
    public sealed record Slot(string Name, Type Type, MemberInfo? Member, int Place = -1)
    {
        public void Set(object holder, object? value)
        {
            if (Member is FieldInfo field) field.SetValue(holder, value);
            else ((PropertyInfo)Member!).SetValue(holder, value, BindingFlags.DoNotWrapExceptions, null, null, null);
        }
    }

    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;
    const MemberTypes FieldsAndProperties = MemberTypes.Field | MemberTypes.Property;
    static readonly ConcurrentDictionary<Type, ClassSchema> known = [];

    readonly Type type;
    readonly ConstructorInfo? constructor;
    readonly ParameterInfo[] parameters = [];
    readonly ConcurrentDictionary<string, Slot?> slots = new(concurrencyLevel: 1, capacity: 7);

    ClassSchema(Type type)
    {
        this.type = type;
        if (type.GetConstructors() is [var only] && only.GetParameters() is [_, ..] taken)
        {
            constructor = only;
            parameters = taken;
        }
        for (var level = type; level != null; level = level.BaseType)
        {
            if (!IsRequired(level)) continue;
            foreach (var member in level.FindMembers(
                FieldsAndProperties, Public | BindingFlags.DeclaredOnly, static (one, _) => IsRequired(one), null))
                Required.Add(member.Name);
        }
    }

    /// <summary>The members that are marked `required`.</summary>
    public List<string> Required { get; } = [];

    public static ClassSchema Of(Type type) => known.GetOrAdd(type, static type => new(type));

    /// <summary>Every spelling of a member's name that files have used so far, without the keys of maps and the ids.</summary>
    public static HashSet<string> WrittenNames() =>
        [.. known.Values.SelectMany(schema => schema.slots).Where(found => found.Value != null).Select(found => found.Key)];

    /// <summary>Capitals don't matter, unless two members differ by nothing else.</summary>
    public Slot? Find(string name) => slots.GetOrAdd(name, static (name, schema) => schema.Parameter(name) ?? schema.Member(name), this);

    /// <summary>The constructor's arguments while a file has said nothing about them.</summary>
    public object?[] DefaultArguments() =>
        Array.ConvertAll(parameters, static parameter => parameter.HasDefaultValue ? parameter.DefaultValue : null);

    public object Make(object?[] arguments) =>
        constructor?.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null) ?? Activator.CreateInstance(type)!;

    Slot? Parameter(string name) => Array.Find(parameters, parameter => Same(parameter.Name, name)) is { } found
        ? new(found.Name!, found.ParameterType, null, found.Position)
        : null;

    Slot? Member(string name) =>
        Settable(type.GetMember(name, FieldsAndProperties, Public)) ??
        Settable(type.GetMember(name, FieldsAndProperties, Public | BindingFlags.IgnoreCase)) ??
        Settable(
            Array.FindAll(type.GetMembers(Public), member => Same(member.GetCustomAttribute<JsonPropertyAttribute>()?.PropertyName, name)));

    static Slot? Settable(MemberInfo[] members)
    {
        foreach (var member in members)
        {
            var held = member switch
            {
                PropertyInfo { SetMethod.IsPublic: true } property => property.PropertyType,
                FieldInfo { IsInitOnly: false } field => field.FieldType,
                _ => null,
            };
            if (held != null && !member.IsDefined(typeof(JsonIgnoreAttribute), inherit: false)) return new(member.Name, held, member);
        }
        return null;
    }

    static bool Same(string? one, string other) => other.Equals(one, StringComparison.OrdinalIgnoreCase);

    /// <summary>True for a `required` member, and for a class that declares one: the compiler marks both.</summary>
    static bool IsRequired(MemberInfo member) => member.IsDefined(typeof(RequiredMemberAttribute), inherit: false);
}
