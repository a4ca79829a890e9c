using Engine.World;

namespace Levels;

/// <summary>A ring on the ground that fills. One that belongs to a point that fills follows that; any other is told what to show.</summary>
public sealed class LocationProgressBar : SceneBehaviour
{
    public float radius = 1.25f;
    /// <summary>As RRGGBB.</summary>
    public string color = "5CF29A";

    ProgressInteractionPointBase? point;

    GroundMark Ring => field ??= Node.Add(new GroundMark(Convert.ToUInt32(color, 16), radius));

    public void SetBar(float value, float maxValue) => Ring.Fill = Math.Clamp(value / maxValue, 0, 1);
    public void Show() => Ring.Enabled = true;
    public void Hide() => Ring.Enabled = false;

    protected override void Awake()
    {
        point = Node.FindUp<ProgressInteractionPointBase>();
        SetBar(0, 1);
    }

    protected override void Update(float dt)
    {
        if (point != null) SetBar(point.Progress, 1);
    }
}
