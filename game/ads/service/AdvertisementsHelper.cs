/*
 * Helpers shared by code that serves advertisements: choosing settings, building controllers and
 * preload orders, and reporting failures. GetCurrentSettings asks TryGet for the entry that fits
 * the running platform and package, and logs when there is none. WrapCancel turns a request that
 * answers through a completion source into a task that a token can cancel. The class keeps no
 * state; each method works on the environment and arguments it is given.
 */
using System.Diagnostics.CodeAnalysis;
using System.Threading;

namespace Services.Advertisements.Common;

public static class AdvertisementsHelper
{
    const string Prefix = "Ads[AdvertisementsHelper]";

    static string NotFound => $"Settings not found with app platform: {Running.Platform}, identifier: {AppRoot.PackageName} ";
    public static string SettingsNotFoundMessage => $"{Prefix} {NotFound}";

    /// <summary>
    /// Null means either no collection or no matching entry; `disableLogs` silences the error but
    /// does not change the result.
    /// </summary>
    public static T? GetCurrentSettings<T>(this AdsEnvironment environment, IdsCollection<T>? settingsCollection, bool disableLogs = false)
        where T : Definition, IAdvertisementsSupportedSettings
    {
        if (settingsCollection != null && TryGet(settingsCollection, Running.Platform, AppRoot.PackageName, out var settings))
            return settings;
        if (disableLogs) return null;
        environment.LogAs(Prefix)
            .Error(settingsCollection == null ? $"{nameof(settingsCollection)} {typeof(T).FullName} can't be null" : NotFound);
        return null;
    }

    public static bool TryGet<T>(
        IdsCollection<T> settingsCollection, RuntimePlatform platform, string appIdentifier, [NotNullWhen(true)] out T? settings)
        where T : Definition, IAdvertisementsSupportedSettings
    {
        // Both tests must pass on the same entry, and the first such entry wins, so the order of
        // the collection matters when two overlap.
        settings = settingsCollection.FirstOrDefault(one => one.IsSupportPlatform(platform) && one.IsSupportIdentifier(appIdentifier));
        return settings != null;
    }

    public static string PlacementNotFoundText(string id) => "Placement not found with id: " + id;

    /// <summary>
    /// Logs the error and returns a failed callback that still carries the placement's id, so the
    /// caller can return it as its own answer.
    /// </summary>
    public static Callback<AdsData> PlacementNotFound(this AdsEnvironment environment, AdPlacement placement)
    {
        string message = PlacementNotFoundText(placement.Id);
        environment.LogAs(Prefix).Error(message);
        return Callback.Failed.With(message, new AdsData(placement.Id, AdsResult.Failed));
    }

    public static AdsPreloadedController<TRequest, TResponse> CreateController<TRequest, TResponse>(
        this AdsEnvironment environment, IAndControllerProvider<TRequest, TResponse> provider, bool softException = false)
            where TRequest : notnull
    {
        var controller = new AdsController<TRequest, TResponse>(provider, softException);
        // The same controller goes to the outer object and to the one built inside it, so both
        // work on one instance.
        return new(controller, new(controller, environment), environment);
    }

    /// <summary>One order for each unit that `isBelong` accepts, even if it is listed twice.</summary>
    public static IEnumerable<AdsPreloadRequest<TRequest>> CreatePreloadRequest<TRequest>(
        IEnumerable<TRequest> unitSettingsCollection, Func<TRequest, bool> isBelong, Func<TRequest, AdsPreloadRequest<TRequest>> create) =>
        [.. unitSettingsCollection.Where(isBelong).Distinct().Select(create)];

    /// <summary>
    /// Starts `request`, which completes `tcs` when it has an answer. If `ct` fires first, on whichever thread, `cancel` runs on the game's
    /// and the task ends cancelled.
    /// </summary>
    public static async Task<T> WrapCancel<T>(
        this AdsEnvironment environment, TaskCompletionSource<T> tcs, Action cancel, Action request, CancellationToken ct)
    {
        // Disposed when the method ends, also if `request` throws, so a later cancellation of a
        // long-lived token no longer calls `cancel`.
        using var hook = ct.Register(() => environment.Post(() =>
        {
            cancel();
            // The Try form matters: the answer may already have completed `tcs`, and SetCanceled
            // would then throw.
            tcs.TrySetCanceled(ct);
        }));
        request();
        return await tcs.Task;
    }
}
