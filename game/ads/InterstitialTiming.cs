/*
 * Decides whether an interstitial may come now. AdvertisementManager asks IsDue first, and reports
 * back through NoteInterstitial or NoteRewarded once something was shown; those times feed the
 * next answer. One wait runs on game time, the other two on real time.
 */
namespace Core.Advertisement;

/// <summary>
/// Keeps unasked advertisements apart, and away from newcomers and from those who have just watched one. Nothing of it is saved.
/// </summary>
public sealed class InterstitialTiming(
    AdvertisementsLockConfig config, LocksResolver locks, IRemoteConfigProvider remote, ITimeProvider time, MainLoop loop)
{
    const int GameTimeDelaySeconds = 60, RewardedToInterstitialDelaySeconds = 120;
    const string InterstitialDelayRemoteConfigKey = "interstitial_delay_seconds";

    /// <summary>
    /// Starts at zero, so the first interstitial also waits until the game time reaches 60 seconds.
    /// </summary>
    double lastShowGameTime;
    double? lastInterstitialRealtime, lastRewardedRealtime;

    public bool HasBegun => locks.IsUnlocked(config.tutorialLock);

    /// <summary>
    /// The checks stop at the first that fails, so the rewarded block is neither tested nor logged
    /// while the interstitial delay still holds.
    /// </summary>
    public bool IsDue() =>
        HasBegun && loop.GameTime - lastShowGameTime >= GameTimeDelaySeconds && IsInterstitialDelayElapsed() && IsRewardedBlockElapsed();

    public void NoteRewarded() => lastRewardedRealtime = loop.RealTime;

    public void NoteInterstitial()
    {
        lastInterstitialRealtime = loop.RealTime;
        lastShowGameTime = loop.GameTime;
    }

    internal string DelayStamp() => $"@ {time.GetTime().ToLocalTime():HH:mm:ss.fff} (t={loop.RealTime:F2}s)";
    internal void LogInfo(string text) => loop.Log.Info("[AdvertisementManager] " + text);

    /// <summary>
    /// A valid remote value wins over the config, and a negative one becomes 0, which means no
    /// delay.
    /// </summary>
    double GetInterstitialDelaySeconds() =>
        remote.GetValue(InterstitialDelayRemoteConfigKey) is { IsValid: true } value
            ? Math.Max(0, value.GetDouble()) : config.interstitialDelaySeconds;

    bool IsInterstitialDelayElapsed()
    {
        double delay = GetInterstitialDelaySeconds(), remaining = Remaining(lastInterstitialRealtime, delay);
        string rule = delay <= 0 ? "0s (disabled)" : $"{delay:F2}s";
        LogInfo($"Interstitial delay {DelayStamp()} — last shown: {Ago(lastInterstitialRealtime)}, delay={rule} -> {Verdict(remaining)}");
        return remaining <= 0;
    }

    bool IsRewardedBlockElapsed()
    {
        const int Block = RewardedToInterstitialDelaySeconds;
        double remaining = Remaining(lastRewardedRealtime, Block);
        LogInfo($"Rewarded block {DelayStamp()} — last rewarded: {Ago(lastRewardedRealtime)}, block={Block}s -> {Verdict(remaining)}");
        return remaining <= 0;
    }

    /// <summary>
    /// With no earlier showing the sum is null and becomes 0, so nothing is waited for. With last =
    /// 100, delay = 120 and a real time of 150, 70 seconds remain; from 220 on it is allowed.
    /// </summary>
    double Remaining(double? last, double delay) => last + delay - loop.RealTime ?? 0;
    string Ago(double? last) => last == null ? "none this session" : $"{loop.RealTime - last:F2}s ago";
    static string Verdict(double remaining) => remaining <= 0 ? "ALLOWED" : $"BLOCKED (remaining {remaining:F2}s)";
}
