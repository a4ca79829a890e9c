namespace Util;

/// <summary>A motion away from the place that the element had when it first moved.</summary>
public abstract class OffsetAnimation(float moveDuration, Repeat loopType = Repeat.Yoyo) : WidgetAnimation(moveDuration, loopType)
{
    Vector2? restPosition;

    /// <summary>How far it is from that place now.</summary>
    protected Vector2 CurrentOffset => Target.Position - (restPosition ?? Target.Position);

    protected abstract Vector2 Offset(float progress);

    protected sealed override void Show(float progress)
    {
        Target.Position = restPosition ??= Target.Position;
        Target.Position += Offset(progress);
    }
}

public sealed class MoveNearAnimation(float xScope, float yScope, float moveDuration) : OffsetAnimation(moveDuration)
{
    protected override Vector2 Offset(float progress) => new Vector2(xScope, yScope) * progress;
}

/// <summary>Moves to another element, wherever that is, or to a point of the canvas. Without the reset it begins where it is.</summary>
public class MoveAnimation(Element? targetTransform, float moveDuration) : OffsetAnimation(moveDuration)
{
    Vector2 from, point;

    public Sequence Setup(Element targetTr, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        targetTransform = targetTr;
        from = shouldResetStartPos ? default : CurrentOffset;
        return Play(reverse: false, loop, duration, ease);
    }

    public Sequence Setup(Vector2 targetPosition, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        targetTransform = null;
        point = targetPosition;
        from = shouldResetStartPos ? default : CurrentOffset;
        return Play(reverse: false, loop, duration, ease);
    }

    protected override Vector2 Offset(float progress)
    {
        if (Target.Parent is not Element parent) return default;
        var fullOffset = parent.FromCanvas(targetTransform?.CanvasPosition ?? point) - parent.FromCanvas(Target.CanvasPosition);
        return Vector2.Lerp(from, fullOffset, progress);
    }
}

public sealed class JumpAnimation(Element? targetTransform, float jumpPower, int numJumps, float moveDuration)
    : MoveAnimation(targetTransform, moveDuration)
{
    protected override Vector2 Offset(float progress) =>
        base.Offset(progress) + Vector2.UnitY * jumpPower * MathF.Abs(MathF.Sin(progress * numJumps * MathF.PI));
}

/// <summary>Right, back, left, back, with a rest at each side. The reverse begins to the left, and rests only before it does.</summary>
public sealed class SwingAnimation(Vector2 offsetRightDirection, Vector2 offsetLeftDirection, float moveDuration)
    : OffsetAnimation(moveDuration, Repeat.Restart)
{
    protected override Vector2 Offset(float progress) =>
        (progress < 0.5f ? offsetRightDirection : -offsetLeftDirection) * (1 - MathF.Abs(4 * progress % 2 - 1));

    protected override Sequence MakeRound(float duration, Func<float, float> curve, bool reverse)
    {
        var (delayBefore, delayAtSide) = reverse ? (2 * delayDuration, 0) : (0f, delayDuration);
        return this.Sequence().Wait(delayBefore)
            .Append(Leg(0)).Wait(delayAtSide).Append(Leg(1))
            .Append(Leg(2)).Wait(delayAtSide).Append(Leg(3));

        Tween Leg(int n) => this.Animate(duration / 4, t => Show(reverse ? 1 - (n + curve(t)) / 4 : (n + curve(t)) / 4));
    }
}
