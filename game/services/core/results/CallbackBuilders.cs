/*
 * Builds and reshapes outcomes, so that callers seldom spell out a struct's constructor.
 * CallbackSuccess and CallbackFailed hold no state: their methods fix the flag and let type
 * inference find the data types, and their conversions allow returning the bare marker.
 * CallbackExtensions starts from an existing outcome instead, adding data or wrapping it in a
 * task, and leaves its flag as it was.
 */
namespace Services;

/// <summary>Reached as Callback.Success.</summary>
public sealed class CallbackSuccess
{
    public Callback<T> With<T>(T data) => new(true, data);
    public Callback<T1, T2> With<T1, T2>(T1 data, T2 data2) => new(true, data, data2);
    public Task<Callback> AsTask() => new Callback(true).AsTask();

    public static implicit operator Callback(CallbackSuccess _) => new(true);
}

/// <summary>Reached as Callback.Failed.</summary>
public sealed class CallbackFailed
{
    public Callback WithError(string? error) => new(false, error);
    public Callback<T> With<T>(string? error, T data) => new(false, data, error);
    public Callback<T1, T2> With<T1, T2>(string? error, T1 data, T2 data1) => new(false, data, data1, error);

    /// <summary>A failure with the text of another outcome, even if that was a success.</summary>
    public Callback From<T>(Callback<T> callback) => new(false, callback.Error);
    /// <summary>
    /// The flag is not copied but set to false. A success without a text becomes a failure whose
    /// Error is "".
    /// </summary>
    public Callback From<T1, T2>(Callback<T1, T2> callback) => new(false, callback.Error);

    /// <summary>Without a text.</summary>
    public Callback<T> Without<T>(T data) => new(false, data);
    public Callback<T1, T2> Without<T1, T2>(T1 data, T2 data1) => new(false, data, data1);

    /// <summary>
    /// No text is stored, so Error reads "" and ToString gives "Error: " with nothing after it.
    /// </summary>
    public static implicit operator Callback(CallbackFailed _) => new(false);
}

public static class CallbackExtensions
{
    /// <summary>
    /// Attaches data whatever the outcome: a failure stays a failure and keeps its text.
    /// </summary>
    public static Callback<T> Params<T>(this Callback callback, T data) => new(callback.IsSuccess, data, callback.Error);

    public static Callback<T1, T2> Params<T1, T2>(this Callback callback, T1 data, T2 data1) =>
        new(callback.IsSuccess, data, data1, callback.Error);

    public static Callback<T1, T2> Params<T1, T2>(this Callback<T1> callback, T2 data1) =>
        new(callback.IsSuccess, callback.Data, data1, callback.Error);

    /// <summary>
    /// The task is already completed, so awaiting it goes on at once without yielding.
    /// </summary>
    public static Task<Callback> AsTask(this Callback callback) => Task.FromResult(callback);
    public static Task<Callback<T>> AsTask<T>(this Callback<T> callback) => Task.FromResult(callback);
    public static Task<Callback<T1, T2>> AsTask<T1, T2>(this Callback<T1, T2> callback) => Task.FromResult(callback);
}
