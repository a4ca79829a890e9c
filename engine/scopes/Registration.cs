using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>One line of a ServiceList: a service, and how it comes to be.</summary>
sealed class Registration(Type type)
{
    sealed record Recipe(ConstructorInfo Constructor, ParameterInfo[] Parameters);

    static readonly ConcurrentDictionary<Type, Recipe> recipes = [];
    static readonly ConcurrentDictionary<Type, Type[]> interfaces = [];

    public Type Type => type;

    /// <summary>The type that it was registered as, by which it is asked for, too.</summary>
    public Type? AlsoAs { get; init; }

    /// <summary>Null: its constructor makes it.</summary>
    public Func<Scope, object>? Make { get; init; }
    public bool IsForEach { get; init; }
    public object? Made { get; set; }
    public bool IsBeingMade { get; set; }

    public Type[] Interfaces =>
        interfaces.GetOrAdd(type, static type => Array.FindAll(type.GetInterfaces(), static service => service != typeof(IDisposable)));

    public void WarmUp()
    {
        _ = Interfaces;
        if (Make == null && Made == null) RecipeOf(type);
    }

    /// <summary>A parameter with a default value gets that where there is no such service.</summary>
    public object Construct(Container services)
    {
        var (constructor, parameters) = RecipeOf(type);
        var arguments = new object?[parameters.Length];
        for (int i = 0; i < arguments.Length; i++)
        {
            var wanted = parameters[i];
            arguments[i] = services.Find(wanted.ParameterType) ?? (wanted.HasDefaultValue
                ? wanted.DefaultValue
                : throw new InvalidOperationException($"{type.Name} needs a {wanted.ParameterType}, and there is none"));
        }
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    static Recipe RecipeOf(Type type) => recipes.GetOrAdd(type, static type =>
    {
        Recipe? longest = null;
        foreach (var constructor in type.GetConstructors())
            if (constructor.GetParameters() is var taken && (longest == null || taken.Length > longest.Parameters.Length))
                longest = new(constructor, taken);
        return longest ?? throw new InvalidOperationException($"{type.Name} has no public constructor");
    });
}
