namespace Services;

/// <summary>Raises an event so that a subscriber that throws is logged, and stops neither the others nor the raiser.</summary>
public static class ActionExtensions
{
    public static void SafeInvoke(this Action? action, Log log) => CallEach(action, log, 0, static (one, _) => one());

    public static void SafeInvoke<T>(this Action<T>? action, Log log, T argument) =>
        CallEach(action, log, argument, static (one, argument) => one(argument));

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? action, Log log, T1 first, T2 second) =>
        CallEach(action, log, (first, second), static (one, both) => one(both.first, both.second));

    static void CallEach<TAction, TArguments>(TAction? action, Log log, TArguments arguments, Action<TAction, TArguments> call)
        where TAction : Delegate
    {
        foreach (var one in Delegate.EnumerateInvocationList(action))
            try { call(one, arguments); }
            catch (Exception e) { log.Error(one.Target, e); }
    }
}
