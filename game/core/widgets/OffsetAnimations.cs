namespace Util;

/// <summary>A motion away from the place that the element had when it first moved.</summary>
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

/// <summary>Moves to another element, wherever that is, or to a point of the canvas. Without the reset it begins where it is.</summary>
public class MoveAnimation(Element? targetTransform, float moveDuration) : OffsetAnimation(moveDuration)
{
    Vector2 from, point;

    public Sequence Setup(Element targetTr, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        targetTransform = targetTr;
        from = shouldResetStartPos ? default : Away;
        return Play(reverse: false, loop, duration, ease);
    }

    public Sequence Setup(Vector2 targetPosition, float duration = 0, bool shouldResetStartPos = true, Ease? ease = null)
    {
        targetTransform = null;
        point = targetPosition;
        from = shouldResetStartPos ? default : Away;
        return Play(reverse: false, loop, duration, ease);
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
    protected override Vector2 Offset(float way) =>
        base.Offset(way) + Vector2.UnitY * jumpPower * MathF.Abs(MathF.Sin(way * numJumps * MathF.PI));
}

/// <summary>Right, back, left, back, with a rest at each side. The reverse begins to the left, and rests only before it does.</summary>
public sealed class SwingAnimation(Vector2 offsetRightDirection, Vector2 offsetLeftDirection, float moveDuration)
    : OffsetAnimation(moveDuration, Repeat.Restart)
{
    protected override Vector2 Offset(float way) =>
        (way < 0.5f ? offsetRightDirection : -offsetLeftDirection) * (1 - MathF.Abs(4 * way % 2 - 1));

    protected override Sequence Round(float duration, Func<float, float> curve, bool reverse)
    {
        var (before, aside) = reverse ? (2 * delayDuration, 0) : (0f, delayDuration);
        return this.Sequence().Wait(before).Append(Leg(0)).Wait(aside).Append(Leg(1)).Append(Leg(2)).Wait(aside).Append(Leg(3));

        Tween Leg(int n) => this.Animate(duration / 4, t => Show(reverse ? 1 - (n + curve(t)) / 4 : (n + curve(t)) / 4));
    }
}
