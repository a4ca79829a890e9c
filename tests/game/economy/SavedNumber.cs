/*
 * Walks a saved state by reflection and yields each int, float and bool with a way to overwrite it
 * in place. AllIn opens dictionaries and the game's own types, Of sorts the values found and calls
 * AllIn again for objects.
 */
using System.Collections;
using System.Reflection;

namespace Tests.Game.Economy;

/// <summary>A number or a switch in a state, at any depth.</summary>
sealed record SavedNumber(object Value, Action<object> Write)
{
    public const BindingFlags Inner =
        BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly;

    public static IEnumerable<SavedNumber> AllIn(object state)
    {
        // The keys are copied first, so that a Write during the walk does not disturb a running
        // enumeration of the map.
        if (state is IDictionary map)
            return map.Keys.Cast<object>().ToList().SelectMany(key => Of(map[key], changed => map[key] = changed));
        // Lists, strings and types from outside the game's assembly end the walk.
        if (state is IEnumerable || state.GetType().Assembly != typeof(IronwakeGame).Assembly) return [];
        return state.GetType().GetProperties().Where(property => property.CanWrite)
            .SelectMany(property => Of(property.GetValue(state), changed => property.SetValue(state, changed)));
    }

    static IEnumerable<SavedNumber> Of(object? value, Action<object> write) => value switch
    {
        int or float or bool => [new(value, write)],
        null or ValueType => [],
        _ => AllIn(value),
    };
}
