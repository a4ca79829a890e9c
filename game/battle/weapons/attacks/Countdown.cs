namespace Battle;

/// <summary>
/// The pauses within one attack. What a frame overshoots counts for the next pause, so the rate does not depend on the frame rate.
/// </summary>
struct Countdown
{
    /// <summary>Sums of frame times miss round numbers by a hair.</summary>
    public const float Slack = 1e-4f;

    float left;

    public void Add(double seconds) => left = MathF.Max(0, left + (float)seconds);
    public bool IsOver(float dt) => (left -= dt) <= Slack;
}
