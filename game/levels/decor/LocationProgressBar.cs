using Engine.World;

namespace Levels;

/// <summary>A ring on the ground that fills with the point to which it belongs.</summary>
public sealed class LocationProgressBar : SceneBehaviour
{
    public float radius = 1.25f;
    /// <summary>As RRGGBB.</summary>
    public string color = "5CF29A";

    ProgressInteractionPointBase point = null!;
    GroundMark ring = null!;

    protected override void Awake()
    {
        point = Node.FindUp<ProgressInteractionPointBase>() ?? throw new InvalidOperationException("it belongs to no point");
        ring = Node.Add(new GroundMark(Convert.ToUInt32(color, 16), radius));
    }

    protected override void Update(float dt) => ring.Fill = point.Progress;
}
