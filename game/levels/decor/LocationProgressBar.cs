namespace Levels;

/// <summary>A ring on the ground that fills as far as it is told.</summary>
public class ActivationProgressBar : SceneBehaviour
{
    public float radius = 1.25f;
    /// <summary>As RRGGBB.</summary>
    public uint color = 0x5CF29A;

    GroundMark Ring => field ??= Node.Add(new GroundMark(color, radius));

    public void SetProgress(float value, float maxValue) => Ring.Fill = Math.Clamp(value / maxValue, 0, 1);
    public void Show() => Ring.Enabled = true;
    public void Hide() => Ring.Enabled = false;

    protected override void Awake() => SetProgress(0, 1);
}

/// <summary>The same ring. If it belongs to a point that fills, it shows the progress of that point by itself.</summary>
public sealed class LocationProgressBar : ActivationProgressBar
{
    ProgressInteractionPointBase? point;

    public void SetBar(float value, float maxValue) => SetProgress(value, maxValue);

    protected override void Awake()
    {
        base.Awake();
        point = Node.FindUp<ProgressInteractionPointBase>();
    }

    protected override void Update(float dt)
    {
        if (point != null) SetBar(point.Progress, 1);
    }
}
