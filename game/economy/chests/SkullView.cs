namespace UI;

/// <summary>Mark number `index` of `count` along a way; it lights up once the way has been gone that far.</summary>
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
