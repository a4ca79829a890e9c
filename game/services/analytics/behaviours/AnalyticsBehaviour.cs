/*
 * Defines what can be told to an analytics collector, a base class for single collectors, and a
 * composite that speaks to several. A collector overrides the calls it can use and inherits the
 * rest, which do nothing or lead to another overload. The composite passes each call to its
 * members in list order, and both share one interface, so a caller need not know which it holds.
 */
namespace Services.Analytics;

/// <summary>
/// Names matter as well as numbers, because a behaviour may send the value as text.
/// </summary>
public enum ChangeType { None = -1, Earned, Bought, Spent }

/// <summary>The value to keep when a property changes.</summary>
public delegate T UpdateMethod<T>(T previous, T next);

public interface IAnalyticsBehaviour
{
    Task Initialize(ServicesManager servicesManager);
    void PushEvent(string name);
    void PushEvent(string name, string paramName, string paramValue);
    void PushEvent(string name, AnalyticsParam[] parameters);
    void PushEvent(string name, List<AnalyticsParam> analyticsParams);
    void LevelUp(int level, IReadOnlyDictionary<string, long> currencies);
    void SetLevel(int level);
    void Tutorial(int step);
    void CurrencyAccrual(int amount, string name, ChangeType changeType, string source);
    void SetUserProperty(string key, string value);
    void SetUserProperty(string key, bool value);
    void SetUserProperty(string key, bool value, UpdateMethod<bool> checkUpdateMethodFunc, Action<IAnalyticsBehaviour>? onSetAction);
}

/// <summary>
/// The way to one collector. A call that a class does not override is dropped. It takes part only if InjectSettings returns true.
/// </summary>
public abstract class AnalyticsBehaviour : IAnalyticsBehaviour, IServiceBehaviour
{
    [Inject] protected readonly Log Log = null!;

    /// <summary>
    /// The place to keep one's settings, as it is called before Initialize. The default false keeps
    /// a class out until it overrides this.
    /// </summary>
    public virtual bool InjectSettings(ServiceSettings settings) => false;
    public virtual bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null) => false;
    public virtual Task Initialize(ServicesManager servicesManager) => Task.CompletedTask;

    /// <summary>
    /// The two short forms end in the array form, so a collector need only override that one. The
    /// typed empty array makes sure that the array overload is chosen and not the List one.
    /// </summary>
    public virtual void PushEvent(string name) => PushEvent(name, Array.Empty<AnalyticsParam>());
    public virtual void PushEvent(string name, string paramName, string paramValue) =>
        PushEvent(name, new AnalyticsParam[] { new(paramName, paramValue) });
    public virtual void PushEvent(string name, AnalyticsParam[] parameters) { }

    /// <summary>No collector takes this form.</summary>
    public void PushEvent(string name, List<AnalyticsParam> analyticsParams) { }

    public virtual void LevelUp(int level, IReadOnlyDictionary<string, long> currencies) { }
    public virtual void SetLevel(int level) { }
    public virtual void Tutorial(int step) { }
    public virtual void CurrencyAccrual(int amount, string name, ChangeType changeType, string source) { }
    public virtual void SetUserProperty(string key, string value) { }
    /// <summary>
    /// Gives "True" or "False". A collector that wants another spelling overrides this form.
    /// </summary>
    public virtual void SetUserProperty(string key, bool value) => SetUserProperty(key, value.ToString());

    /// <summary>
    /// Keeps no earlier value, so checkUpdateMethodFunc is not asked and the new value is set as it
    /// is. A class that remembers its properties can work out the value first and then call this.
    /// </summary>
    public virtual void SetUserProperty(
        string key, bool value, UpdateMethod<bool> checkUpdateMethodFunc, Action<IAnalyticsBehaviour>? onSetAction)
    {
        SetUserProperty(key, value);
        // Gets this one behaviour and not the composite, and only after the property was set. If
        // setting throws, it is not called.
        onSetAction?.Invoke(this);
    }
}

/// <summary>Tells its members in turn. One that throws is logged, and the others are told all the same.</summary>
public sealed class CompositeAnalyticsBehaviour(IReadOnlyList<AnalyticsBehaviour> behaviours, Log log) : IAnalyticsBehaviour
{
    public IReadOnlyList<AnalyticsBehaviour> Members => behaviours;

    public async Task Initialize(ServicesManager servicesManager)
    {
        // Members start one after another, so a slow one holds back those behind it. The await is
        // inside the try, so a task that fails later is caught as well as a direct throw.
        foreach (var member in behaviours)
            try { await member.Initialize(servicesManager); }
            catch (Exception e) { log.Error(member, e); }
    }

    /// <summary>
    /// Each overload calls the same overload of the member, so that a member's own override of a
    /// short form is respected.
    /// </summary>
    public void PushEvent(string name) => Tell(member => member.PushEvent(name));
    public void PushEvent(string name, string paramName, string paramValue) =>
        Tell(member => member.PushEvent(name, paramName, paramValue));
    public void PushEvent(string name, AnalyticsParam[] parameters) => Tell(member => member.PushEvent(name, parameters));
    public void PushEvent(string name, List<AnalyticsParam> analyticsParams) => Tell(member => member.PushEvent(name, analyticsParams));
    public void LevelUp(int level, IReadOnlyDictionary<string, long> currencies) => Tell(member => member.LevelUp(level, currencies));
    public void SetLevel(int level) => Tell(member => member.SetLevel(level));
    public void Tutorial(int step) => Tell(member => member.Tutorial(step));
    public void SetUserProperty(string key, string value) => Tell(member => member.SetUserProperty(key, value));
    public void SetUserProperty(string key, bool value) => Tell(member => member.SetUserProperty(key, value));

    public void CurrencyAccrual(int amount, string name, ChangeType changeType, string source) =>
        Tell(member => member.CurrencyAccrual(amount, name, changeType, source));

    /// <summary>
    /// The update method and onSetAction are handed to each member, so with three members
    /// onSetAction can run three times, each time with another behaviour.
    /// </summary>
    public void SetUserProperty(
        string key, bool value, UpdateMethod<bool> checkUpdateMethodFunc, Action<IAnalyticsBehaviour>? onSetAction) =>
        Tell(member => member.SetUserProperty(key, value, checkUpdateMethodFunc, onSetAction));

    /// <summary>
    /// A member whose Initialize failed stays in the list and is still told.
    /// </summary>
    void Tell(Action<AnalyticsBehaviour> tell)
    {
        foreach (var member in behaviours)
            try { tell(member); }
            catch (Exception e) { log.Error(member, e); }
    }
}
