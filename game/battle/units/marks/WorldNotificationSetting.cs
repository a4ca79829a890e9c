namespace Battle;

/// <summary>How one kind of floating text looks and moves. Lengths are metres, times seconds.</summary>
public sealed class WorldNotificationSetting : Definition
{
    /// <summary>False: while such a text still runs for the same unit, a further number is added to it.</summary>
    public bool alwaysNewObj = true;
    public float moveDistance;
    public float positionRandomShiftX, positionRandomShiftZ;
    public required float duration;
    /// <summary>The duration is divided by this times the number of texts that run.</summary>
    public float dependentOnCountDurationReducer;
    public float? minDuration, maxDuration;
    /// <summary>Its size at the end.</summary>
    public float scale = 1;
    public Ease moveEase = Ease.OutCubic, scaleEase = Ease.InQuad;
    public uint textColor = Skin.White;
    public int fontSize = 34;
    /// <summary>False: a text that was added to goes on from the height it has.</summary>
    public bool alwaysResetStartPos;
    /// <summary>From the top of its unit.</summary>
    public Vector3 startOffset;

    public float DurationFor(int objCount)
    {
        float divisor = dependentOnCountDurationReducer * objCount, seconds = duration / (divisor == 0 ? 1 : divisor);
        return MathF.Min(MathF.Max(seconds, minDuration ?? 0), maxDuration ?? float.MaxValue);
    }
}

/// <summary>The floating numbers of one kind of unit.</summary>
public class UnitNotificationsSettings
{
    public required WorldNotificationSetting hitSettings, criticalHitSettings, multiCriticalHitSettings;
    public WorldNotificationSetting? healSettings;

    public WorldNotificationSetting For(CriticalType critical) => critical switch
    {
        CriticalType.None => hitSettings,
        CriticalType.Critical => criticalHitSettings,
        CriticalType.MultiCritical => multiCriticalHitSettings,
        _ => throw new ArgumentOutOfRangeException(nameof(critical)),
    };
}

/// <summary>The floating numbers of a whole side.</summary>
public sealed class FractionNotificationSettings : UnitNotificationsSettings
{
    public required Fraction fraction;
}

/// <summary>Which floating texts belong to whom.</summary>
public sealed class WorldNotificationsConfig : Definition, IDefinitionSingle
{
    public required WorldNotificationSetting gameResSettings;
    public required UnitNotificationsSettings playerSettings, defaultEnemySettings;
    public FractionNotificationSettings[] settingsPerFraction = [];

    public UnitNotificationsSettings For(Unit unit)
    {
        if (unit.OverrideNotifications is { } own) return own;
        if (unit.Fraction == Fraction.Player) return playerSettings;
        foreach (var settings in settingsPerFraction)
            if (settings.fraction == unit.Fraction) return settings;
        return defaultEnemySettings;
    }
}
