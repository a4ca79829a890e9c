namespace UI.Shop;

/// <summary>A service of the hub that sells drones.</summary>
public interface IDroneSeller
{
    /// <summary>Asked once a second.</summary>
    bool Sells(BaseDronePersistentBuffItem drone);

    /// <summary>The time until the subscription to the drone ends; null without one.</summary>
    TimeSpan? PaidFor(BaseDronePersistentBuffItem drone);

    /// <summary>Shows the offer. It is withdrawn when `asker` ends.</summary>
    void Offer(BaseDronePersistentBuffItem drone, Owner asker);
}

sealed class DroneShelf(GlobalDroneConfig config, LocksResolver locks, DroneModule drones) : IShopShelf
{
    public int Place => 60;
    public string TitleKey => "drones_title";
    public bool Available => drones.IsAnyDroneActive() || locks.IsUnlocked(config.ShelfLock);
    public Element Make() => new DroneShopView(config.OnShelf);
}

/// <summary>The drones side by side, above the might that their kills have added.</summary>
public sealed class DroneShopView : Element
{
    [Inject] readonly DroneModule drones = null!;

    readonly Text killCountText, infoDescText;

    public DroneShopView(IEnumerable<BaseDronePersistentBuffItem> shown) => this.Column(16).Wide(1000).With(
        Row(gap: 16).With([.. shown.Select(drone => new DroneCard(drone))]),
        Card().Wide(Full).Row(18).With(
            Icon("snapper_icon", 84),
            killCountText = Heading().Colored(Skin.Highlight),
            infoDescText = Body().Aligned(Align.Left).Wide(Full)));

    protected override void Refresh()
    {
        killCountText.Value = "+" + drones.MightOfKills.Prettify();
        infoDescText.Say("drones_kills", drones.GetKilledCountLimit().Prettify());
    }
}

/// <summary>One drone: active, or with a button to get it, or with a text that says where it comes from.</summary>
public sealed class DroneCard : Box
{
    [Inject] readonly DroneModule drones = null!;
    [Inject] readonly IReadOnlyList<IDroneSeller> sellers = null!;

    readonly BaseDronePersistentBuffItem drone;
    readonly Button getButton;
    readonly Element active;
    readonly CountdownView timer;
    readonly Text origin;

    public DroneCard(BaseDronePersistentBuffItem drone) : base(Skin.Card)
    {
        this.drone = drone;
        RefreshEvery = 1;
        this.Wide(322).Pad(new(14, 16, 14, 24)).Column(gap: 8).With(
            Label(drone.TitleLocalizationKey).Wide(Full),
            new ResourceItemView(220).Setup(new ResourceRewardData(drone, 1, drone.Grade)).Do(cell => cell.PictureShare = 0.84f),
            Stack().Size(Full, 112).With(
                getButton = Button(Tone.Green, "drones_get").Wide(Full),
                active = Column().With(Label("drones_active").Colored(Skin.Gain), timer = new CountdownView(null, bare: true)),
                origin = Body(drone.LockDescLocalizationKey).Wide(Full)));
    }

    protected override void Awake()
    {
        getButton.Clicked = () => Seller()?.Offer(drone, this);
        timer.TimeLeft = () => TimeLeft() ?? TimeSpan.Zero;
    }

    protected override void Refresh()
    {
        active.Active = drones.IsDroneActive(drone);
        timer.Active = TimeLeft() != null;
        getButton.Active = !active.Active && Seller() != null;
        origin.Active = !active.Active && !getButton.Active;
    }

    TimeSpan? TimeLeft() => drones.GetTimeLeft(drone) ?? sellers.Select(seller => seller.PaidFor(drone)).Max();
    IDroneSeller? Seller() => sellers.FirstOrDefault(seller => seller.Sells(drone));
}
