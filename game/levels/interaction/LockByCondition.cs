using System.Runtime.CompilerServices;

namespace Levels;

/// <summary>
/// Published by a feature when something has changed that its locks ask about, such as a drone that has left or a board that has ended.
/// </summary>
public readonly record struct LocksChanged;

/// <summary>
/// Switches objects by whether its locks are open. Changes of level and time are not announced, so it also looks once a second.
/// </summary>
public class LockByCondition : SceneBehaviour
{
    const float CheckInterval = 1;

    [Inject] readonly LocksResolver locks = null!;

    public Lock[] conditions = [];
    [InScene] public string[] hideWhenTrueOpenWhenFalseGo = [], hideWhenFalseOpenWhenTrueGo = [];
    /// <summary>Of these objects only the behaviours are switched.</summary>
    [InScene] public string[] disableWhenFalseEnableWhenTrueComponents = [], disableWhenTrueEnableWhenFalseComponents = [];

    bool? wasMet;
    float nextCheckIn;

    public bool IsUnlocked => locks.IsUnlocked(conditions);

    public void Check()
    {
        nextCheckIn = CheckInterval;
        if (!Alive || wasMet == IsUnlocked) return;
        bool met = IsUnlocked;
        wasMet = met;
        SetActive(hideWhenTrueOpenWhenFalseGo, !met);
        SetActive(hideWhenFalseOpenWhenTrueGo, met);
        SetEnabled(disableWhenFalseEnableWhenTrueComponents, met);
        SetEnabled(disableWhenTrueEnableWhenFalseComponents, !met);
    }

    protected override void Start()
    {
        Listen<ItemBoughtEvent>(_ => Check());
        Listen<TutorialStepUpdated>(_ => Check());
        Listen<ItemPurchasedEvent>(_ => Check());
        Listen<VipCardUpdateEvent>(_ => Check());
        Listen<LocksChanged>(_ => Check());
        ReportMissing(hideWhenTrueOpenWhenFalseGo);
        ReportMissing(hideWhenFalseOpenWhenTrueGo);
        ReportMissing(disableWhenFalseEnableWhenTrueComponents);
        ReportMissing(disableWhenTrueEnableWhenFalseComponents);
        Check();
    }

    protected override void Update(float dt)
    {
        if ((nextCheckIn -= dt) <= 0) Check();
    }

    void SetEnabled(string[] names, bool enabled)
    {
        foreach (var behaviour in FindEach<Node>(names).SelectMany(node => node.FindAll<SceneBehaviour>().Where(part => part.Node == node)))
            if (behaviour != this) behaviour.Enabled = enabled;
    }

    void ReportMissing(string[] names, [CallerArgumentExpression(nameof(names))] string list = "")
    {
        foreach (string _ in names.Where(name => Find<Node>(name) == null)) Loop.Log.Error($"Null object in {Name}-{list}");
    }
}
