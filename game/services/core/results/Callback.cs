/*
 * Carries the outcome of an operation as a value: a success flag, an optional error text and up to
 * two pieces of data. The three structs convert into one another implicitly, so a method can
 * return a received outcome in a narrower or wider form. Widening fills the data with defaults and
 * narrowing drops it, while flag and text survive both. A default struct has a false flag, so it
 * reads as a failure.
 */
namespace Services;

/// <summary>How an operation of a service went. Services tell failures this way and do not throw. Only `isSuccess` counts.</summary>
public readonly struct Callback(bool isSuccess, string? error = null)
{
    public static readonly CallbackSuccess Success = new();
    /// <summary>
    /// A marker that converts implicitly only to the plain Callback. C# does not chain two
    /// user-defined conversions, so a failed Callback&lt;T&gt; needs a builder such as Without, or
    /// Callback&lt;T&gt;.Failed.
    /// </summary>
    public static readonly CallbackFailed Failed = new();

    public string Error => error ?? "";
    public bool IsSuccess => isSuccess;
    public bool IsFailed => !isSuccess;

    public override string ToString() => isSuccess ? "Success" : "Error: " + error;
}

/// <summary>An outcome with a value, which a failure may carry too.</summary>
public readonly struct Callback<T>(bool isSuccess, T data = default!, string? error = null)
{
    public string Error => error ?? "";
    public bool IsSuccess => isSuccess;
    public T Data => data;

    public static Callback<T> Success(T data) => new(true, data);
    public static Callback<T> Failed(string? error = null) => new(false, error: error);

    /// <summary>
    /// Fills `data` in both cases; after a failure without a value it is the default, so null for a
    /// class.
    /// </summary>
    public bool IsFailed(out T data)
    {
        data = Data;
        return !isSuccess;
    }

    public override string ToString() => ((Callback)this).ToString();

    /// <summary>
    /// Even a success arrives here without a value: Data is then the default although IsSuccess is
    /// true.
    /// </summary>
    public static implicit operator Callback<T>(Callback plain) => new(plain.IsSuccess, error: plain.Error);
    public static implicit operator Callback<T>(CallbackSuccess _) => new(true);
    public static implicit operator Callback(Callback<T> callback) => new(callback.IsSuccess, callback.Error);
}

public readonly struct Callback<T1, T2>(bool isSuccess, T1 data = default!, T2 data1 = default!, string? error = null)
{
    public string Error => error ?? "";
    public bool IsSuccess => isSuccess;
    public T1 Data => data;
    public T2 Data1 => data1;

    public bool Success(out T1 data, out T2 data1)
    {
        data = Data;
        data1 = Data1;
        return isSuccess;
    }

    public bool IsFailed(out T1 data, out T2 data1) => !Success(out data, out data1);

    public override string ToString() => ((Callback)this).ToString();

    public static implicit operator Callback<T1, T2>(Callback plain) => new(plain.IsSuccess, error: plain.Error);
    public static implicit operator Callback<T1, T2>(CallbackSuccess _) => new(true);
    public static implicit operator Callback(Callback<T1, T2> callback) => new(callback.IsSuccess, callback.Error);
    /// <summary>
    /// Keeps the first value; the next conversion keeps the second.
    /// </summary>
    public static implicit operator Callback<T1>(Callback<T1, T2> callback) => new(callback.IsSuccess, callback.Data, callback.Error);
    public static implicit operator Callback<T2>(Callback<T1, T2> callback) => new(callback.IsSuccess, callback.Data1, callback.Error);
}
