using System.Diagnostics;

namespace Desktop;

/// <summary>Keeps frames apart where the display does not, and says how long each took.</summary>
sealed class FramePacer
{
    const float LongestFrame = 0.1f;    // after a stall the game goes on where it was, instead of jumping
    const double Slack = 0.004;         // shorter waits are skipped, or else the game would miss every second picture of a 75 Hz display

    long last = Stopwatch.GetTimestamp();

    /// <summary>Waits for the next frame's turn; gives the seconds since the one before.</summary>
    public float Next(int frameRate)
    {
        double early = 1.0 / frameRate - Stopwatch.GetElapsedTime(last).TotalSeconds;
        if (early > Slack) Raylib_cs.Raylib.WaitTime(early - Slack / 8);
        long before = last;
        last = Stopwatch.GetTimestamp();
        return MathF.Min((float)Stopwatch.GetElapsedTime(before, last).TotalSeconds, LongestFrame);
    }
}
