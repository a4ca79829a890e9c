namespace Meta.Skins;

/// <summary>On the global bus: this hero goes into battle from now on.</summary>
public readonly record struct SkinChanged(PlayerBaseData Skin);

/// <summary>A window shows this hero now; it is not chosen for battle by that.</summary>
public readonly record struct SkinPreviewedEvent(PlayerBaseData Skin);

/// <summary>A hero's mark may have come or gone.</summary>
public readonly record struct SkinsPoiChangedEvent;

public enum SkinStatus { Selected = 0, Unlocked = 1, Locked = 2 }

public sealed class PlayerSkinsState : StateBase
{
    public bool wasWindowOpened { get; set; }
    public string currentSkinId { get; set; } = "";
    public HashSet<string> claimedSkins { get; set; } = [];
}

/// <summary>A new player has the default hero.</summary>
sealed class PlayerSkinsStateProvider(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, DefaultPlayerData first)
    : StateProvider<PlayerSkinsState>(migrator, serializer, saves)
{
    protected override PlayerSkinsState MakeDefaultState() => new() { currentSkinId = first.Id, claimedSkins = [first.Id] };
}

/// <summary>Which heroes have joined, and which one goes into battle. Where a state can be passed, it is another player's.</summary>
public sealed class PlayerSkinsModule : MetaModuleBase<PlayerSkinsState>
{
    readonly DefinitionsProvider definitions;
    readonly DefaultPlayerData defaultPlayerData;
    readonly GameResourcesModule resources;
    readonly Lazy<LocksResolver> locks;
    readonly IAnalyticsProvider analytics;
    readonly SavesManager saves;
    readonly EventBroker events;
    readonly MessageBusChannel<SkinChanged> skinChanged;

    public PlayerSkinsModule(
        PlayerSkinsState state, DefinitionsProvider definitions,
        DefaultPlayerData defaultPlayerData, GameResourcesModule resources, Lazy<LocksResolver> locks,
        IAnalyticsProvider analytics, SavesManager saves, EventBroker events, GlobalMessageBus bus) : base(state)
    {
        this.saves = saves;
        this.events = events;
        this.definitions = definitions;
        this.defaultPlayerData = defaultPlayerData;
        this.resources = resources;
        this.locks = locks;
        this.analytics = analytics;
        skinChanged = bus.GetOrCreateChannel<SkinChanged>();
        State.claimedSkins.RemoveWhere(id => definitions.TryGet<PlayerBaseData>(id) == null);
        State.claimedSkins.Add(defaultPlayerData.Id);
        State.currentSkinId = GetCurrentSkin().Id;
    }

    public bool AreSkinsUnlocked => locks.Value.IsUnlocked(defaultPlayerData.SkinsWindowLock);
    public bool CanUnlockAnySkins =>
        definitions.GetAllOf<PlayerBaseData>().Any(skin => skin.Enabled && !IsUnlocked(skin) && CanUnlock(skin));
    public bool IsNewFeature => !State.wasWindowOpened;
    public bool ShouldShowPoi => AreSkinsUnlocked && (IsNewFeature || CanUnlockAnySkins);

    public string? GetLockDescKey() => defaultPlayerData.SkinsWindowLock?.DescLocalizationKey;

    public PlayerBaseData GetCurrentSkin(PlayerSkinsState? state = null) =>
        definitions.TryGet<PlayerBaseData>((state ?? State).currentSkinId) ?? defaultPlayerData;
    public bool IsUnlocked(PlayerBaseData skin, PlayerSkinsState? state = null) => (state ?? State).claimedSkins.Contains(skin.Id);
    public SkinStatus GetSkinStatus(PlayerBaseData skin) =>
        skin == GetCurrentSkin() ? SkinStatus.Selected : IsUnlocked(skin) ? SkinStatus.Unlocked : SkinStatus.Locked;

    /// <summary>First the heroes who have joined, then those who can join now, then the rest, each group by grade.</summary>
    public List<PlayerBaseData> GetAllSkins() =>
        [.. definitions.GetAllOf<PlayerBaseData>().Where(skin => skin.Enabled)
            .OrderBy(skin => !IsUnlocked(skin)).ThenBy(skin => !CanUnlock(skin)).ThenBy(skin => skin.Grade)];

    public PlayerBaseData GetLeftSkin(PlayerBaseData skin) => Neighbour(skin, -1);
    public PlayerBaseData GetRightSkin(PlayerBaseData skin) => Neighbour(skin, 1);

    public (int Owned, int Needed) GetSkinCardsCount(PlayerBaseData skin) =>
        skin is PlayerData invited ? (resources.Count(invited.CardRes!), invited.CardsToUnlock) : (0, 0);

    /// <summary>True also for a hero who needs no invitations, unless that hero is for sale.</summary>
    public bool HasInvitations(PlayerBaseData skin) =>
        GetSkinCardsCount(skin) is var (owned, needed) && owned >= needed && (needed > 0 || skin is not PlayerData { ShopData: not null });

    /// <summary>The hero has joined, or can join now: with invitations, or for a price that the player has.</summary>
    public bool CanUnlock(PlayerBaseData skin) =>
        IsUnlocked(skin) || HasInvitations(skin) || skin is PlayerData { ShopData: ByInGameShopData item } && resources.Has(item.price);

    /// <summary>Pays with invitations. True also for a hero who has joined before, and who costs nothing again.</summary>
    public bool TryUnlockSkin(PlayerBaseData skin)
    {
        if (!IsUnlocked(skin) && !HasInvitations(skin)) return false;
        UnlockSkin(skin);
        return true;
    }

    /// <summary>Lets a hero join, and takes the invitations if there are enough. It is not chosen by that.</summary>
    public void UnlockSkin(PlayerBaseData skin)
    {
        if (!State.claimedSkins.Add(skin.Id)) return;
        using var step = saves.InOneStep();
        State.SetChanged();
        if (GetSkinCardsCount(skin) is (var owned, > 0 and var needed) && owned >= needed) resources.TrySpend(skin.CardRes!.Id, needed);
        analytics.TrackEvent("skinUnlocked", ("skin", skin.Id));
    }

    public void ChangeSkin(PlayerBaseData skin)
    {
        if (!IsUnlocked(skin)) return;
        State.currentSkinId = skin.Id;
        State.SetChanged();
        skinChanged.Push(new(skin));
        analytics.TrackEvent("skinChanged", ("skin", skin.Id));
    }

    public void UpdateWindowOpenState()
    {
        if (State.wasWindowOpened) return;
        State.wasWindowOpened = true;
        State.SetChanged();
    }

    public void SelectSkin(PlayerBaseData skin) => events.Publish(new SkinPreviewedEvent(skin));
    public void NotifyPoiStateChanged() => events.Publish(new SkinsPoiChangedEvent());
    public IDisposable SubscribeChanges(MessageHandler<SkinChanged> handler) => skinChanged.Subscribe(handler);

    PlayerBaseData Neighbour(PlayerBaseData skin, int step)
    {
        var all = GetAllSkins();
        return all[(Math.Max(0, all.IndexOf(skin)) + step + all.Count) % all.Count];
    }
}
