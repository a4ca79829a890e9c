namespace Util;

/// <summary>Casts that can end a chain of calls.</summary>
public static class ObjectCastUtils
{
    /// <summary>Fails for an object of another class; nothing stays nothing, unless a value is asked for.</summary>
    public static T? CastTo<T>(this object? thing) => (T?)thing;
    /// <summary>Null for an object of another class.</summary>
    public static T? CastToSafe<T>(this object? thing) where T : class => thing as T;
}
