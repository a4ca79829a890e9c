namespace Battle;

/// <summary>The sheet between the world and the interface on which health bars and floating texts lie.</summary>
public sealed class UnitMarks : Element, IDisposable
{
    public UnitMarks(Canvas canvas, Scope scope)
    {
        Scope = scope;
        Touchable = false;
        Texts = new(Add(Stack().Fill()), () => new());
        Bars = new(Add(Stack().Fill()), () => new());       // on top: no number may hide the hero's health
        canvas[Sheet.World].Add(this.Fill());
        scope.Listen<SceneEnding>(_ => Destroy());
    }

    public Pool<HealthBarView> Bars { get; }
    public Pool<WorldNotificationObj> Texts { get; }

    public void Dispose() => Destroy();
}

/// <summary>Something on that sheet whose middle lies over a point of the world.</summary>
public abstract class UnitMark : Element
{
    const float Gap = 16;

    [Inject] readonly View view = null!;

    protected UnitMark() => Anchor = BottomLeft;

    /// <summary>With `keepOnScreen` it does not run off the screen: for words over the hero, who may stand at the edge.</summary>
    protected void PutOver(Vector3 point, bool keepOnScreen = false)
    {
        Position = view.ToCanvas(point);
        if (!keepOnScreen) return;
        float edge = MathF.Min(Size.X / 2 + Gap, Canvas.Whole.X / 2);
        Position = Position with { X = Math.Clamp(Position.X, edge, Canvas.Whole.X - edge) };
    }
}
