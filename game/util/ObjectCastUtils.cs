namespace Util;

/// <summary>Casts that can end a chain of calls.</summary>
public static class ObjectCastUtils
{
    /// <summary>Throws for an object of another class. Null gives null, but throws if `T` is a value type.</summary>
    public static T? CastTo<T>(this object? thing) => (T?)thing;
    /// <summary>Null for an object of another class.</summary>
    public static T? CastToSafe<T>(this object? thing) where T : class => thing as T;
}
