namespace Platform.Ads;

/// <summary>
/// An advertisement: five seconds of a poster, which then goes by itself. Like one on a phone, it is no part of the game: it lies above
/// every window, outlives scenes and takes all input, while the world stands still and is silent.
/// </summary>
public sealed partial class AdBreak : Element
{
    public const float Seconds = 5;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly TaskCompletionSource<bool> completion = new();
    IDisposable? suspension;
    float secondsLeft = Seconds;

    /// <summary>True when it was watched to its end.</summary>
    public Task<bool> Completion => completion.Task;

    /// <summary>The poster was tapped.</summary>
    public Action? Clicked { get; init; }

    protected override void Awake()
    {
        suspension = Loop.Suspend();
        sounds.Mixer.Muted = true;
        CloseButton.Clicked = () => End(watched: false);
        Arrive();
    }

    protected override void Update(float dt)
    {
        bool back = Canvas!.Input.Back;
        Canvas.Input.Clear();
        secondsLeft -= dt;
        ShowTimeLeft(secondsLeft);
        if (secondsLeft <= 0 || back) End(watched: secondsLeft <= 0);
    }

    protected override void OnDisable()
    {
        suspension?.Dispose();
        sounds.Mixer.Muted = false;
    }

    void End(bool watched)
    {
        Destroy();
        completion.TrySetResult(watched);
    }
}
