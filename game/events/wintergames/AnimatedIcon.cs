namespace UI.Festivals;

/// <summary>A picture that swells where it was won, jumps to where it is counted, and is gone.</summary>
public sealed class AnimatedIcon : Element
{
    const float SwellTime = 0.14f, FlightTime = 0.42f;

    AnimatedIcon(string art) => this.Size(0).With(Icon(art, 110)).Touchable = false;

    /// <summary>It lies above all else in the window of `from`.</summary>
    public static void Send(string art, Element from, Element to, float delay = 0)
    {
        var icon = from.FindUp<Window>()!.Add(new AnimatedIcon(art) { Alpha = delay > 0 ? 0 : 1 });
        icon.CanvasPosition = from.CanvasPosition;
        icon.Fly(to, delay);
    }

    async void Fly(Element target, float delay)
    {
        await this.Sequence().Wait(delay).Call(() => Alpha = 1).Append(this.ScaleTo(1.35f, SwellTime));
        _ = this.ScaleTo(0.6f, FlightTime, Ease.InCubic);
        await Add(new JumpAnimation(null, jumpPower: 70, numJumps: 1, 2 * FlightTime) { loop = false, enableOnEnable = false })
            .Setup(target);
        _ = target.Punch(0.3f);
        Destroy();
    }
}
