namespace UI.Battles;

/// <summary>How many Grumbles the drones have cheered up in this run. It shows only if the player has a drone that counts them.</summary>
public sealed class DroneKillCounter : Box
{
    [Inject] readonly DroneModule drones = null!;

    readonly Picture icon;
    readonly Text droneKillCountText;

    public DroneKillCounter() : base(Skin.Chip) => this.Size(166, 60).With(
        icon = Icon("drone", 84).At(Left, -28),
        Row().At(Right, 18).With(new Text(Skin.Number) { Value = "+" }, droneKillCountText = Number()));

    protected override void Awake()
    {
        Listen<DroneKillsChangedEvent>(_ => RefreshSoon());
        if (drones.IsAnyDroneWithKillCountActive()) icon.Art = drones.Owned.First(drone => drone.CountsKills).Icon;
        else Alpha = 0;
    }

    protected override void Refresh() => droneKillCountText.Value = drones.GetBattleKilledCount().Prettify();
}
