namespace Util;

public class FadeAnimation(float startAlpha, float endAlpha, float fadeDuration) : WidgetAnimation(fadeDuration)
{
    protected override void Show(float way) => Target.Alpha = float.Lerp(startAlpha, endAlpha, way);
}

/// <summary>Rests at `endAlpha`.</summary>
public sealed class FlashAnimation(float startAlpha, float endAlpha, float flashDuration) : FadeAnimation(endAlpha, startAlpha, flashDuration);

/// <summary>A pulse that rests at `endScale`.</summary>
public sealed class ScaleAnimation(Vector2 startScale, Vector2 endScale, float scaleDuration) : WidgetAnimation(scaleDuration)
{
    public ScaleAnimation(float startScale, float endScale, float scaleDuration) : this(new Vector2(startScale), new Vector2(endScale), scaleDuration) { }

    /// <summary>Goes on in a pause.</summary>
    public bool setUpdate { get; init; } = true;

    protected override bool InRealTime => setUpdate;
    protected override void Show(float way) => Target.Scale = Vector2.Lerp(endScale, startScale, way);
}

/// <summary>To `targetRotation`, in degrees, the short way round.</summary>
public sealed class RotateAnimation(float targetRotation, float rotateDuration) : WidgetAnimation(rotateDuration)
{
    float? rest;
    float? from;

    /// <summary>To another angle from now on. Without the reset it turns on from where it is.</summary>
    public Sequence Setup(float rotation, float duration = 0, bool shouldResetStartRot = true, Ease? ease = null)
    {
        rest ??= Target.Turn;
        (targetRotation, from) = (rotation, shouldResetStartRot ? null : Target.Turn);
        return Replay(duration, ease);
    }

    protected override void Show(float way)
    {
        float start = from ?? (rest ??= Target.Turn);
        Target.Turn = start + MathF.IEEERemainder(targetRotation - start, 360) * way;
    }
}

/// <summary>Away from the place that the element had when it first moved.</summary>
public abstract class OffsetAnimation(float moveDuration, Repeat loopType = Repeat.Yoyo) : WidgetAnimation(moveDuration, loopType)
{
    Vector2? rest;

    /// <summary>How far it is from that place now.</summary>
    protected Vector2 Away => Target.Position - (rest ?? Target.Position);

    protected abstract Vector2 Offset(float way);

    protected sealed override void Show(float way)
    {
        Target.Position = rest ??= Target.Position;
        Target.Position += Offset(way);
    }
}

public sealed class MoveNearAnimation(float xScope, float yScope, float moveDuration) : OffsetAnimation(moveDuration)
{
    protected override Vector2 Offset(float way) => new Vector2(xScope, yScope) * way;
}

/// <summary>To another element, wherever that is, or to a point of the canvas. Without the reset it goes on from where it is.</summary>
public class MoveAnimation(Element? targetTransform, float moveDuration) : OffsetAnimation(moveDuration)
{
    Vector2 from, point;

    public Sequence Setup(Element targetTr, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        (targetTransform, from) = (targetTr, shouldResetStartPos ? default : Away);
        return Replay(duration, ease);
    }

    public Sequence Setup(Vector2 targetPosition, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        (targetTransform, point, from) = (null, targetPosition, shouldResetStartPos ? default : Away);
        return Replay(duration, ease);
    }

    protected override Vector2 Offset(float way)
    {
        if (Target.Parent is not Element around) return default;
        var whole = around.FromCanvas(targetTransform?.CanvasPosition ?? point) - around.FromCanvas(Target.CanvasPosition);
        return Vector2.Lerp(from, whole, way);
    }
}

public sealed class JumpAnimation(Element? targetTransform, float jumpPower, int numJumps, float moveDuration)
    : MoveAnimation(targetTransform, moveDuration)
{
    protected override Vector2 Offset(float way) => base.Offset(way) + Vector2.UnitY * jumpPower * MathF.Abs(MathF.Sin(way * numJumps * MathF.PI));
}

/// <summary>Right, back, left, back, with a rest at each side. The reverse begins to the left.</summary>
public sealed class SwingAnimation(Vector2 offsetRightDirection, Vector2 offsetLeftDirection, float moveDuration) : OffsetAnimation(moveDuration, Repeat.Restart)
{
    protected override Vector2 Offset(float way) => (way < 0.5f ? offsetRightDirection : -offsetLeftDirection) * (1 - MathF.Abs(4 * way % 2 - 1));

    protected override Sequence Round(Action<float> show, float duration, Ease ease)
    {
        Tween Leg(int n) => this.Animate(duration / 4, t => show((n + t) / 4), ease);
        return this.Sequence().Append(Leg(0)).Wait(delayDuration).Append(Leg(1)).Append(Leg(2)).Wait(delayDuration).Append(Leg(3));
    }
}

/// <summary>Turns its element over like a card.</summary>
public sealed class FlipAnimation(float flipDuration, float endScaleX = 1) : Component
{
    Sequence? running;

    Element Target => (Element)Node;

    /// <summary>`onFlipped` is called when it stands on edge: the moment to change its face.</summary>
    public Sequence AnimateFlip(Action? onFlipped = null)
    {
        running?.Stop();
        return running = this.Sequence().Append(AnimateFlipIn()).Call(() => onFlipped?.Invoke()).Append(AnimateFlipOut());
    }

    public Tween AnimateFlipIn() => Target.ScaleTo(Target.Scale with { X = 0 }, flipDuration / 2, Ease.OutQuad);
    public Tween AnimateFlipOut() => Target.ScaleTo(Target.Scale with { X = endScaleX }, flipDuration / 2, Ease.OutQuad);

    public void StopAnimate()
    {
        running?.Stop();
        Target.Scale = new(endScaleX);
    }
}
