namespace Battle;

/// <summary>
/// Shows damage, heals and finds as floating texts. A number can be added to a text of its unit that still runs. A text that a newer one
/// would cover fades early, unless it is a number of the hero's.
/// </summary>
public sealed class WorldNotificationsSpawner(
    Scope scope, WorldNotificationsConfig config, UnitMarks marks, Player player, IGameSettingsProvider settings, EpisodeRewards rewards)
        : IStart
{
    /// <summary>Canvas units within which two texts would cover each other.</summary>
    static readonly Vector2 textSpacing = new(84, 44);

    /// <summary>`Subject` is a unit or a resource.</summary>
    readonly record struct ShowData(object Subject, bool Heals, Ref<WorldNotificationObj> Text);

    readonly List<ShowData> running = [];

    bool ShowsNumbers => settings.DmgCounter != DmgCounterType.Off;

    void IStart.Start()
    {
        scope.Listen<DamageReceiveEvent>(OnDamage);
        scope.Listen<HealReceiveEvent>(OnHeal);
        scope.Listen<GameResourceCountChanged>(OnResource);
    }

    void OnDamage(DamageReceiveEvent e)
    {
        if (e.DamageValue < 1 || e.SourceName == Unit.HiddenSelfDestruction || !ShowsNumbers) return;
        Show(e.Owner, false, new(config.For(e.Owner).For(e.IsCritical), e.Owner, "", null, (long)e.UnclampedDamage, null));
    }

    void OnHeal(HealReceiveEvent e)
    {
        if (e.HealValue >= 1 && ShowsNumbers && config.For(e.Owner).healSettings is { } look)
            Show(e.Owner, true, new(look, e.Owner, "+", null, (long)e.HealValue, null));
    }

    void OnResource(GameResourceCountChanged e)
    {
        if (e.Diff < 1 || !e.IsLoot || e.Resource.disableGetNotification || rewards.IsPaying) return;
        Show(e.Resource, false, new(config.gameResSettings, player, "", e.Resource.TitleLocalizationKey, null, e.Resource.Icon),
            e.Resource.notificationTextColor);
    }

    void Show(object subject, bool heals, WorldNotificationObj.SetupData data, uint? color = null)
    {
        running.RemoveAll(static shown => shown.Text.Get is not { GivesWay: false });
        var text = data.Settings.alwaysNewObj ? null : Find(subject, heals, data.Owner.Get);
        if (text != null) text.UpdateCount(data.Count ?? 0, data.Settings);
        else
        {
            (text = marks.Texts.Get()).Setup(data, running.Count, color);
            running.Add(new(subject, heals, text));
        }
        MakeRoomFor(text);
    }

    WorldNotificationObj? Find(object subject, bool heals, Unit? owner)
    {
        foreach (var shown in running)
            if (shown.Subject == subject && shown.Heals == heals
                && shown.Text.Get is { Data.Settings.alwaysNewObj: false } text && text.Data.Owner.Get == owner)
                return text;
        return null;
    }

    /// <summary>The hero's own numbers never give way to those of others.</summary>
    void MakeRoomFor(WorldNotificationObj newest)
    {
        foreach (var shown in running)
        {
            if (shown.Text.Get is not { } other || other == newest || other.Data.Count != null && other.Data.Owner.Get == player) continue;
            var distance = Vector2.Abs(other.Position - newest.Position);
            if (distance.X < textSpacing.X && distance.Y < textSpacing.Y) other.GiveWay();
        }
    }
}
