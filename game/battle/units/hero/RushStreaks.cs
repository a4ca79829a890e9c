namespace Battle;

/// <summary>
/// Thin streaks behind the hero as long as a full move bar lasts. They lie where she was, so they hide nothing that she runs into.
/// </summary>
public sealed class RushStreaks : Body
{
    const float SideOffset = 0.36f, Width = 0.08f, Seconds = 0.4f;
    static readonly float[] heights = [0.4f, 1.1f];

    [Inject] readonly Player hero = null!;

    readonly Trail[] streaks;

    public RushStreaks(uint color) => streaks =
    [
        .. from height in heights
           from side in new[] { -SideOffset, SideOffset }
           select Add(new Body { Position = new(side, height, 0) }).Add(new Trail(color, Width, Seconds) { Enabled = false }),
    ];

    protected override void Update(float dt)
    {
        foreach (var streak in streaks) streak.Enabled = hero.Mover.MoveBarMaxReached;
    }
}
