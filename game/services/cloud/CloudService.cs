/*
 * Passes requests for named saves on to an ICloudBehaviour, which does the platform's part.
 * ServicesManager calls Inject and later Initialize, whose outcome becomes the service's state.
 * Each request then exists in two forms: one returns a task, and the other, such as LoadData,
 * wraps it and hands the result to a callback that may be null.
 */
namespace Services;

public interface ICloudBehaviour
{
    void Inject(ServicesManager manager);
    Task<bool> Initialize();
    Task<Callback<IEnumerable<CloudSave>>> Fetch();
    Task<Callback<CloudResult>> Load(CloudSave save);

    /// <summary>`force`: a player who is not signed in is asked to.</summary>
    Task<Callback<CloudSave>> Save(string name, CloudResult result, bool force);
    Task<Callback> Delete(CloudSave save);
    void Disconnect();
    void LockSave(CloudSave save);
    void UnlockSave(CloudSave save);
}

/// <summary>Named saves in the platform's cloud. The game's own saves do not go this way, but to its server.</summary>
public sealed class CloudService : AbstractService, IDisposable
{
    public ICloudBehaviour? behaviour { get; init; }

    public override bool IsNecessary => false;

    /// <summary>
    /// Requests go through here and throw when there is no behaviour, while Initialize and Dispose
    /// read the nullable property and accept null. Load, Save and Delete throw at the call itself;
    /// the async Fetch puts the exception into its task.
    /// </summary>
    ICloudBehaviour Cloud => behaviour ?? throw new MissingDependencyException(nameof(ICloudBehaviour));

    public override void Inject(ServicesManager manager)
    {
        // Only logged, so that the other services still start; Initialize then ends in Failed.
        if (behaviour == null) Log.Error("CloudService : Inject: Inject() behaviour is null");
        manager.Prepare(behaviour)?.Inject(manager);
    }

    /// <summary>
    /// Without a behaviour the right side is not run and the result is false. If the behaviour
    /// throws, EndInitialization is skipped, and the state is left to the manager, which catches
    /// the exception.
    /// </summary>
    public override async Task<bool> Initialize() => EndInitialization(behaviour != null && await behaviour.Initialize());

    /// <summary>A failure leaves the list as it was.</summary>
    public async Task<Callback> Fetch(List<CloudSave> saves)
    {
        var result = await Cloud.Fetch();
        if (result.IsFailed(out var fetched)) return Callback.Failed.From(result);
        // The caller's own list is refilled, and only after the answer has come, so until the task
        // ends it still holds the old saves. A success with null contents empties it.
        saves.Clear();
        saves.AddRange(fetched ?? []);
        return Callback.Success;
    }

    public Task<Callback<CloudResult>> Load(CloudSave save) => Cloud.Load(save);
    public Task<Callback<CloudSave>> Save(string name, CloudResult result, bool force) => Cloud.Save(name, result, force);
    public Task<Callback> Delete(CloudSave save) => Cloud.Delete(save);

    /// <summary>
    /// The list is already refilled when the callback hears of a success.
    /// </summary>
    public void FetchSaves(List<CloudSave> saves, Action<Callback<bool>>? callback) =>
        Fetch(saves).Then(result => callback?.Invoke(result));
    public void LoadData(CloudSave save, Action<Callback<CloudResult>>? callback) => Load(save).Then(callback);
    public void SaveData(string name, CloudResult result, bool force, Action<Callback<CloudSave>>? callback) =>
        Save(name, result, force).Then(callback);
    public void DeleteSave(CloudSave save, Action<Callback>? callback) => Delete(save).Then(callback);

    public void Disconnect() => Cloud.Disconnect();
    public void LockSave(CloudSave save) => Cloud.LockSave(save);
    public void UnlockSave(CloudSave save) => Cloud.UnlockSave(save);
    /// <summary>
    /// The behaviour ends with this service, if it is disposable at all.
    /// </summary>
    public void Dispose() => (behaviour as IDisposable)?.Dispose();
}
