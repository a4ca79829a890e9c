namespace UI.Prompts;

public record PromptParametersBase(Vector3 worldPosition, Action? showCallback = null);

/// <summary>A small panel that floats over a point of the world.</summary>
public abstract class PromptBase : Element
{
    const float ScaleAnimationDuration = 0.3f;

    [Inject] protected readonly View World = null!;

    Tween? scaling;
    bool isShowing, isHiding;

    protected PromptBase() => Scale = Vector2.Zero;

    /// <summary>Set it to follow something that moves.</summary>
    public Vector3 WorldPosition { get; set; }

    protected virtual float TargetScale => 1;

    /// <summary>It shrinks away and goes back to the container.</summary>
    public void Hide(Action? onHidden = null)
    {
        if (isHiding || !Alive) return;
        isHiding = true;
        isShowing = false;
        Touchable = false;
        scaling?.Stop();
        scaling = this.ScaleTo(0, ScaleAnimationDuration, Ease.InCubic).Then(() =>
        {
            isHiding = false;
            Release();
            onHidden?.Invoke();
        });
    }

    protected virtual void OnShow()
    {
        if (isShowing) return;
        isHiding = false;
        isShowing = true;
        Touchable = true;
        Alpha = 1;
        Active = true;
        scaling?.Stop();
        scaling = this.ScaleTo(TargetScale, ScaleAnimationDuration, Ease.OutBack);
        ToFront();
        UpdatePosition();
    }

    protected override void LateUpdate(float dt) => UpdatePosition();

    /// <summary>It hangs on the middle of the canvas, so its Position counts from there.</summary>
    protected virtual void UpdatePosition() => Position = World.ToCanvas(WorldPosition) - Canvas.Whole / 2;
}

public abstract class PromptBase<T> : PromptBase where T : PromptParametersBase
{
    public T Parameters { get; private set; } = null!;

    public void Show(T parameters)
    {
        Parameters = parameters;
        WorldPosition = parameters.worldPosition;
        SetParameters(parameters);
        OnShow();
        parameters.showCallback?.Invoke();
    }

    protected virtual void SetParameters(T parameters) { }
}
