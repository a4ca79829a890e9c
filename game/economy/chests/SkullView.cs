namespace UI;

/// <summary>One of `count` skulls that show progress. Number `index` lights up when the progress reaches it.</summary>
public sealed class SkullView : Element
{
    readonly Picture skull;
    readonly float threshold;

    public SkullView(int index, int count)
    {
        threshold = (index + 1f) / count;
        this.With(skull = Icon("skull", 84));
        UpdateState(0);
    }

    /// <summary>`progress`: 0 to 1.</summary>
    public void UpdateState(float progress) => (skull.Grey, skull.Alpha) = progress >= threshold ? (false, 1) : (true, 0.45f);
}
