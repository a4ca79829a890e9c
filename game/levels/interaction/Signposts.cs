namespace Levels;

/// <summary>If its lock is open a second after the start, the hero's guide arrow points here until the lock closes.</summary>
public sealed class ShowGreenArrow : SceneBehaviour
{
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly LocksResolver locks = null!;

    public Lock? @lock;

    protected override async void Start()
    {
        await Wait(1);
        if (locks.IsUnlocked(@lock))
        {
            playerFinder.P.SetActiveGreenArrow(true, Body);
            await Until(() => !locks.IsUnlocked(@lock));
            playerFinder.P.SetActiveGreenArrow(false, Body);
        }
        Node.Active = false;
    }
}

/// <summary>The two marks of a point of interest; "new" wins over the other.</summary>
public sealed class NewNotify : SceneBehaviour
{
    [InScene] public string newText = "", poiImage = "";
    Node? label, mark;

    bool IsNew { get; set; }

    public void DisableAll() => Show(false, false);
    public void SetNew(bool on) => Show(on, !on && mark is { Active: true });
    public void SetPoi(bool on) => Show(IsNew, on && !IsNew);

    protected override void Awake()
    {
        label = Find<Node>(newText);
        mark = Find<Node>(poiImage);
        DisableAll();
    }

    void Show(bool showsLabel, bool showsMark)
    {
        IsNew = showsLabel;
        label?.Active = showsLabel;
        mark?.Active = showsMark;
    }
}
