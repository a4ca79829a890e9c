namespace Levels;

/// <summary>A shop that opens when the hero walks in.</summary>
public abstract class ShopEnterPointBase : OpenFullScreenInteractionPointBase
{
    protected ShopEnterPointBase() => activateRadius = 1;

    /// <summary>The key under which all notes about this shop are saved.</summary>
    public abstract string WindowName { get; }
    public abstract IReadOnlyList<IOldShopData> ShopData { get; }

    /// <summary>At the dock its window bears the name of its station.</summary>
    public ShopWindow.ShowParam ShowParameters =>
        new(WindowName, ShopData, OnWindowClosed) { TitleKey = (Node as DockStation)?.Spot.TitleLocalizationKey };

    protected virtual void OnWindowClosed() { }

    protected override void Show()
    {
        ui.Show<ShopWindow>(w => w.SetParameters(ShowParameters));
        StopPlayerMove();
    }
}

/// <summary>Sells all definitions of a class, unless a derived class chooses among them.</summary>
public abstract class MetaShopEnterPointBase<T> : ShopEnterPointBase where T : Definition, IOldShopData
{
    [Inject] readonly DefinitionsProvider definitions = null!;

    public override IReadOnlyList<IOldShopData> ShopData => Items;

    protected T[] Items => field ??= [.. ModifyShopData(definitions.GetAllOf<T>())];

    protected virtual IEnumerable<T> ModifyShopData(IEnumerable<T> all) => all;
}

/// <summary>Says NEW until the player has been shown all goods that are open to him.</summary>
public abstract class MetaShopEnterPointBaseWithNotify<T> : MetaShopEnterPointBase<T> where T : Definition, IOldShopData
{
    [Inject] protected readonly ShopNotificationHelper shopNotificationHelper = null!;
    [Inject] readonly ShopElementsFactory shopElementsFactory = null!;

    public bool IsShowingNewNotification { get; private set; }

    protected override bool HasNew => IsShowingNewNotification;

    List<string> UnlockedItems =>
    [
        .. ShopData.Select(item => shopElementsFactory.CreateShopElementFor(item, ""))
            .Where(element => element is ILockable { IsLocked: false }).Select(element => element.NameLocalizationKey),
    ];

    protected override void Start()
    {
        IsShowingNewNotification = UnlockedItems.Except(shopNotificationHelper.GetSeenItemsForShop(WindowName)).Any();
        if (IsShowingNewNotification) Loop.Log.Info($"Shop [{WindowName}] has something new!");
    }

    protected override void Show()
    {
        base.Show();
        shopNotificationHelper.SaveSeenItems(WindowName, UnlockedItems);
        IsShowingNewNotification = false;
    }
}
