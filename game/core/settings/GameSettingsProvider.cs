using System.Globalization;

namespace Meta.Settings;

public enum DmgCounterType { Off, Numbers }

// Pushed to the GlobalMessageBus after each write of the setting.
public readonly record struct DmgParamChanged;
public readonly record struct LeftRightHandChanged;

/// <summary>
/// What the player chose for this machine. It is no state: it stays when somebody else
/// signs in. Reading parses, so per-frame code keeps a copy.
/// </summary>
public interface IGameSettingsProvider
{
    bool IsHighEndDevice { get; }
    float MusicVolume { get; set; }
    float SoundVolume { get; set; }
    bool SoundOn { get; set; }
    LanguageType Language { get; set; }
    GraphicQuality Quality { get; set; }
    DmgCounterType DmgCounter { get; set; }
    bool Vibrate { get; set; }
    bool IsLeftHand { get; set; }
}

/// <summary>Every read goes to the preferences, and every write is applied at once.</summary>
public sealed class GameSettingsProvider(
    PreferencesProvider preferences, AudioConfig audio, AudioPlayer sounds,
    ILocalizationManager texts, Haptics haptics, GlobalMessageBus bus,
    GraphicsGameSettingsPreset presets, OrvexRenderPipelineConfig pipeline, IPainter painter) : IGameSettingsProvider, IStart
{
    const float AudioMixerVolumeBorder = 5, AudioMixerZeroVolume = -80;
    const float UsualVolume = -12;      // decibels of the sliders' default value, for which the mix is made

    public bool IsHighEndDevice => Machine.MemoryMegabytes > 4199;

    public float MusicVolume
    {
        get => preferences.Read("MusicSliderValue", audio.defaultVolumeValue);
        set => Write("MusicSliderValue", value, ApplyVolumes);
    }
    public float SoundVolume
    {
        get => preferences.Read("SoundSliderValue", audio.defaultVolumeValue);
        set => Write("SoundSliderValue", value, ApplyVolumes);
    }
    public bool SoundOn { get => preferences.Read("SoundOn", true); set => Write("SoundOn", value, ApplyVolumes); }
    public bool Vibrate
    {
        get => preferences.Read("VibrateParameter", true);
        set => Write("VibrateParameter", value, () => haptics.Enabled = value);
    }
    public bool IsLeftHand
    {
        get => preferences.Read("LeftHandParameter", false);
        set => Write("LeftHandParameter", value, bus.PushMessage<LeftRightHandChanged>);
    }

    public DmgCounterType DmgCounter
    {
        get => preferences.Read("DmgParameter", DmgCounterType.Numbers);
        set => Write("DmgParameter", value, bus.PushMessage<DmgParamChanged>);
    }

    /// <summary>Always one that has a table.</summary>
    public LanguageType Language
    {
        get
        {
            var wanted = preferences.Read("LanguageParameter", CultureInfo.CurrentUICulture.GetLocalizationLanguage());
            return texts.SupportedLanguages.Contains(wanted) ? wanted : LanguageType.en;
        }
        set => Write("LanguageParameter", value, () => texts.ChangeLanguage(Language));
    }

    public GraphicQuality Quality
    {
        get => preferences.Read("GraphicQualityParameter", painter.IsSoftware ? GraphicQuality.Low : QualityFor(Machine.MemoryMegabytes));
        set => Write("GraphicQualityParameter", Enum.IsDefined(value) ? value : throw new ArgumentOutOfRangeException(nameof(value)),
            () => presets.Apply(value, pipeline));
    }

    /// <summary>Decibels for a slider's value.</summary>
    public static float ConvertToMixerVolumeValue(float value) =>
        float.Lerp(AudioMixerZeroVolume, AudioMixerVolumeBorder, Math.Clamp(value, 0, 1));

    static GraphicQuality QualityFor(int megabytes) =>
        megabytes switch
        {
            < 4000 => GraphicQuality.Low,
            < 6000 => GraphicQuality.Mid,
            < 10_000 => GraphicQuality.High,
            _ => GraphicQuality.Ultra,
        };

    void IStart.Start()
    {
        sounds.MaxSameSoundsCount = audio.maxSameSounds;
        texts.ChangeLanguage(Language);
        haptics.Enabled = Vibrate;
        presets.Apply(Quality, pipeline);
        ApplyVolumes();
    }

    void ApplyVolumes()
    {
        foreach (var group in sounds.Groups) group.Volume = SoundOn ? StrengthOf(group.Name == "music" ? MusicVolume : SoundVolume) : 0;
    }

    /// <summary>Above the usual volume a decibel counts a third: the limiter is near, and would flatten the rest.</summary>
    static float StrengthOf(float slider)
    {
        float decibels = ConvertToMixerVolumeValue(slider), above = decibels - UsualVolume;
        return decibels > AudioMixerZeroVolume ? Engine.Audio.Units.FromDb(above > 0 ? above / 3 : above) : 0;
    }

    void Write<T>(string key, T value, Action apply)
    {
        preferences.Write(key, value);
        apply();
    }
}
