namespace UI.Hub;

/// <summary>The plate over the bell, with the count of shards that the player has won.</summary>
public sealed class BellPlate : PromptBase<PromptParametersBase>
{
    const float RiseTime = 0.45f, HoldTime = 0.45f, FlightTime = 0.7f;

    readonly Element plate;
    readonly Picture shard;
    readonly Text count;

    public BellPlate() => this.Size(0).With(
        plate = new Box(Skin.Chip with { FaceAlpha = 0.85f, Radius = 26, LineWidth = 0 })
            .Row(gap: 6).Pad(new(12, 4, 18, 6)).At(Center).With(
            Icon("bell_shard", 46),
            count = Small()),
        shard = Icon("bell_shard", 220).At(Center).Hidden());

    protected override void UpdatePosition()
    {
        base.UpdatePosition();
        plate.Alpha = DockScreen.AlphaOf(World.ToCanvas(WorldPosition).Y, plate.Size.Y);
    }

    public void ShowCount(int home, int all) => count.Value = $"{home}/{all}";

    /// <summary>Shows a shard at one place of the world, and lets it fly to another.</summary>
    public async Task Fly(Vector3 from, Vector3 to)
    {
        shard.Active = true;
        shard.Scale = Vector2.Zero;
        shard.Turn = 0;
        shard.CanvasPosition = World.ToCanvas(from);
        ToFront();
        await shard.ScaleTo(1, RiseTime, Ease.OutBack);
        await Wait(HoldTime);
        _ = shard.ScaleTo(0.3f, FlightTime, Ease.InCubic);
        _ = shard.TurnTo(360, FlightTime, Ease.InCubic);
        // Not FlyTo: that aims at a fixed point of the screen, but the bell moves on the screen while the hero walks.
        await shard.MoveTo(shard.Position + FromCanvas(World.ToCanvas(to)) - FromCanvas(shard.CanvasPosition), FlightTime, Ease.InCubic);
        shard.Active = false;
        _ = plate.Punch(0.5f, 0.6f);
    }
}
