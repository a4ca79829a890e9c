/*
 * Carries one floating text through its run. Setup or UpdateCount stores the data, Restart fixes
 * path, duration and caption, and LateUpdate derives opacity, size and place from the age. Setup
 * has to come first, since a restart and each frame read its settings. The run ends in Release:
 * when time is up, when the text has faded out, or when a restart finds the owner gone.
 */
namespace Battle;

/// <summary>A number or a name that jumps out of a unit, rises and fades.</summary>
public sealed class WorldNotificationObj : UnitMark
{
    /// <summary>`Postfix` is the key of a text that is shown instead of a number.</summary>
    public readonly record struct SetupData(
        WorldNotificationSetting Settings, Ref<Unit> Owner, string Prefix, string? Postfix, long? Count, string? Sprite);

    const float PopSeconds = 0.16f, FadePart = 0.3f, GiveWaySeconds = 0.08f;

    [Inject] readonly Random random = null!;
    readonly Picture icon;
    readonly Text text;
    Vector3 from, to, at;
    float age, seconds;
    int objCount;

    public WorldNotificationObj() => this.Row(6).With(icon = Icon("coin", 44), text = new Text(Skin.Number));

    public SetupData Data { get; private set; }
    /// <summary>It fades to make room for another one, and takes no more additions.</summary>
    public bool GivesWay { get; private set; }

    /// <summary>`objCount`: how many others run.</summary>
    public void Setup(SetupData data, int objCount, uint? overrideColor = null)
    {
        Data = data;
        this.objCount = objCount;
        GivesWay = false;
        Active = true;
        text.Style = Skin.Number.Colored(overrideColor ?? data.Settings.textColor) with { Size = data.Settings.fontSize };
        icon.Active = data.Sprite != null;
        if (data.Sprite != null) icon.Art = data.Sprite;
        Restart(keepHeight: false);
    }

    /// <summary>
    /// Adds to the sum and starts the run again at age 0: 12 with 5 added shows 17 for a full
    /// duration. A null `Count` stays null.
    /// </summary>
    public void UpdateCount(long toAddCount, WorldNotificationSetting settings)
    {
        if (settings != Data.Settings) text.Style = Skin.Number.Colored(settings.textColor) with { Size = settings.fontSize };
        Data = Data with { Settings = settings, Count = Data.Count + toAddCount };
        Restart(keepHeight: !settings.alwaysResetStartPos);
    }

    public void GiveWay() => GivesWay = true;

    protected override void LateUpdate(float dt)
    {
        age += Loop.Delta;
        // Opaque for 70 % of the run, then linear: t = 0.85 gives 0.15 / 0.3 = 0.5. Giving way
        // subtracts from the present alpha, so full opacity is gone in 0.08 s.
        float t = age / seconds, alpha = GivesWay ? Alpha - dt / GiveWaySeconds : MathF.Min(1, (1 - t) / FadePart);
        if (t >= 1 || alpha <= 0) { Release(); return; }
        var settings = Data.Settings;
        // 1.35 at the start, 1.175 after 0.08 s, 1 from 0.16 s on.
        float pop = 1 + 0.35f * MathF.Max(0, 1 - age / PopSeconds);
        Alpha = alpha;
        Scale = new(pop * float.Lerp(1, settings.scale, settings.scaleEase.At(t)));
        PutOver(at = Vector3.Lerp(from, to, settings.moveEase.At(t)), keepOnScreen: Data.Postfix != null);
    }

    void Restart(bool keepHeight)
    {
        if (Data.Owner.Get is not { } owner) { Release(); return; }
        var settings = Data.Settings;
        var start = owner.Position + Vector3.UnitY * owner.Height + settings.startOffset;
        // X and Z follow the owner's present place. `to` is still measured from `start`, so
        // repeated additions don't raise the end.
        from = keepHeight ? start with { Y = at.Y } : start;
        to = start + new Vector3(Shift(settings.positionRandomShiftX), settings.moveDistance, Shift(settings.positionRandomShiftZ));
        age = 0;
        seconds = settings.DurationFor(objCount);
        Alpha = 1;
        if (Data.Postfix != null) text.Say(Data.Postfix);
        else text.Value = NumberTexts.Of(Data.Prefix, Data.Count ?? 0);
        PutOver(at = from, keepOnScreen: Data.Postfix != null);

        float Shift(float most) => random.Between(-most, most);
    }
}
