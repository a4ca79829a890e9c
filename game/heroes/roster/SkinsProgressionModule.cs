namespace Meta.SkinsProgression;

public readonly record struct UpgradeSkinLevelMessage(PlayerBaseData Skin, int NewLevel);

public sealed class SkinsProgressionState : IState, IWithVersionState
{
    /// <summary>By the hero's id. One without an entry has no level and no star.</summary>
    public Dictionary<string, SkinProgressionData> Data { get; set; } = [];
    public int Version => 1;
}

public sealed class SkinProgressionData
{
    /// <summary>Stars.</summary>
    [Within(0, 1000)] public int Evolve { get; set; }
    /// <summary>Counted over all stars.</summary>
    [Within(0, 1000)] public int Level { get; set; }
    /// <summary>The player has seen that the next level can be paid, and needs no red mark for it.</summary>
    public bool WasPoiSeen { get; set; }
}

/// <summary>Sells the heroes' levels, and the stars that raise their highest level.</summary>
public sealed class SkinsProgressionModule(
    SkinsProgressionState state, SkinProgressionPriceTable prices, SkinsUpgradePriceModifierData priceModifier, Lazy<LocksResolver> locks,
    GameResourcesModule resources, PlayerSkinsModule skins, SavesManager saves, IAnalyticsProvider analytics, EventBroker events)
    : MetaModuleBase<SkinsProgressionState>(state)
{
    public (int Evolve, int Level, EvolveSettings Settings, PerLevelEvolveData PerLevel) GetDataForSkin(
        PlayerBaseData skin, SkinsProgressionState? state = null)
    {
        var config = skin.ProgressionConfig;
        var entry = (state ?? State).Data.GetValueOrDefault(skin.Id);
        int evolve = Math.Min(entry?.Evolve ?? 0, config.EvolveParams.Count - 1);
        return (evolve, entry?.Level ?? 0, config.EvolveParams[evolve], config.PerLevelEvolveData);
    }

    public bool IsMaxLevel(PlayerBaseData skin) => GetDataForSkin(skin) is var data && data.Level >= data.Settings.LevelsPerEvolve;
    public bool IsMaxEvolve(PlayerBaseData skin) => NextStep(skin) == null;
    public bool IsEvolveUnlocked(PlayerBaseData skin, int step) => GetDataForSkin(skin).Evolve >= step;
    public bool IsNextEvolveToUnlock(PlayerBaseData skin, int step) => GetDataForSkin(skin).Evolve + 1 == step;

    /// <summary>The highest level after the next star; -1 at the last one.</summary>
    public int GetNextLevelsPerEvolve(PlayerBaseData skin) => NextStep(skin)?.LevelsPerEvolve ?? -1;

    public static (string Title, string Desc) GetEvolveLocalizationKeys(PlayerBaseData skin, int step) =>
        skin.ProgressionConfig.KeysOf(step);

    /// <summary>Null where the table ends: that level cannot be bought.</summary>
    public PriceData? GetNextLevelPrice(PlayerBaseData skin)
    {
        var (_, level, _, perLevel) = GetDataForSkin(skin);
        if (prices.Rows.FirstOrDefault(r => r.Level == level + 1) is not { } row) return null;
        var price = new PriceData();
        if (row.GetRes1Count(skin.Grade) is > 0 and var first) price.price.Add(new(perLevel.Res1, (uint)first));
        if (row.GetRes2Count(skin.Grade) is > 0 and var second) price.price.Add(new(perLevel.Res2, (uint)second));
        return Modified(price);
    }

    public (PriceData? Price, bool IsAlternative) GetNextEvolvePrice(PlayerBaseData skin) =>
        NextStep(skin)?.AlternativePrice is { } other && resources.Has(other)
            ? (Modified(other), true) : (GetNextGeneralEvolvePrice(skin), false);

    public PriceData? GetNextGeneralEvolvePrice(PlayerBaseData skin) => NextStep(skin)?.Price is { } price ? Modified(price) : null;

    public bool CanUpgradeLevel(PlayerBaseData skin) => !IsMaxLevel(skin) && GetNextLevelPrice(skin) is { } price && resources.Has(price);
    public bool CanEvolve(PlayerBaseData skin) =>
        skins.IsUnlocked(skin) && GetNextEvolvePrice(skin).Price is { } price && resources.Has(price);

    /// <summary>The next level asks for tokens, and the player has too few.</summary>
    public bool NeedsTokensToUpgrade(PlayerBaseData skin) =>
        !IsMaxLevel(skin) && GetNextLevelPrice(skin)?.price.Find(part => part.res is TokenResource) is { } tokens && !resources.Has(tokens);

    public bool TryUpgradeLevel(PlayerBaseData skin)
    {
        using var step = saves.InOneStep();
        if (IsMaxLevel(skin) || GetNextLevelPrice(skin) is not { } price || !resources.TrySpend(price, "characterUpgrade")) return false;
        int level = ++Entry(skin).Level;
        analytics.TrackEvent("characterUpgraded", ("character", skin.Id), ("levelNew", level));
        events.Publish(new UpgradeSkinLevelMessage(skin, level));
        return true;
    }

    public bool TryEvolve(PlayerBaseData skin)
    {
        using var step = saves.InOneStep();
        if (GetNextEvolvePrice(skin).Price is not { } price || !resources.TrySpend(price, "characterEvolve")) return false;
        analytics.TrackEvent("characterEvolved", ("character", skin.Id), ("evolutionNew", ++Entry(skin).Evolve));
        return true;
    }

    public bool ShouldShowPoi() => skins.AreSkinsUnlocked && skins.GetAllSkins().Exists(ShouldShowPoi);

    public bool ShouldShowPoi(PlayerBaseData skin) =>
        skins.IsUnlocked(skin)
            && (State.Data.GetValueOrDefault(skin.Id) is not { WasPoiSeen: true } && CanUpgradeLevel(skin) || CanEvolve(skin));

    /// <summary>
    /// To be called when a hero is shown. It hides the mark for a level that can be paid. That mark can come back only after the hero was
    /// shown while no level could be paid.
    /// </summary>
    public void UpdatePoiStateWhenShow(PlayerBaseData skin)
    {
        var entry = Entry(skin);
        if (entry.WasPoiSeen == CanUpgradeLevel(skin)) return;
        entry.WasPoiSeen = !entry.WasPoiSeen;
        skins.NotifyPoiStateChanged();
    }

    /// <summary>The share that stars add to the hero's might.</summary>
    public float GetPctStackEvolveMight(SkinsProgressionState? state = null, PlayerSkinsState? skinsState = null) => (
        from skin in skins.GetAllSkins()
        where skins.IsUnlocked(skin, skinsState) && (state ?? State).Data.ContainsKey(skin.Id)
        from step in skin.ProgressionConfig.EvolveParams.Take(GetDataForSkin(skin, state).Evolve + 1)
        where step.ShouldAlwaysConsiderMight || skin == skins.GetCurrentSkin(skinsState)
        select step.Might).Sum();

    EvolveSettings? NextStep(PlayerBaseData skin) =>
        skin.ProgressionConfig.EvolveParams.ElementAtOrDefault(GetDataForSkin(skin).Evolve + 1);
    SkinProgressionData Entry(PlayerBaseData skin) => State.Data.GetValueOrDefault(skin.Id) ?? (State.Data[skin.Id] = new());
    PriceData Modified(PriceData price) => priceModifier.Process(locks.Value, price);
}
