/*
 * Shows the level and stats of the hero on display and sells the next level. Once the level cap is
 * reached, the evolve button replaces the upgrade button if a star is still to be had, and leads
 * to SkinInfoWindow. Refresh derives all this from the progression module, and a successful
 * upgrade comes back to it through Celebrate.
 */
namespace UI.Skins;

/// <summary>Sells a hero's next level, and shows what the levels give.</summary>
public sealed partial class SkinUpgradeWindow : SkinWindowBase
{
    /// <summary>What UpgradeWindowShownEvent was last published for, because the window also refreshes for many other reasons.</summary>
    (PlayerBaseData Skin, int Level, int Cap)? announced;

    public Element UpgradeButton => upgrade;

    protected override PortraitOverride? PortraitOverride => PreviewSkin.UpgradePortraitOverride;

    protected override void Awake()
    {
        base.Awake();
        evolve.Clicked = ChangeTo<SkinInfoWindow>;
        upgrade.Clicked = Upgrade;
        price.PayButton = upgrade;
    }

    void Upgrade()
    {
        // The upgrade is tried first; the token offer appears only after a refusal for which
        // missing tokens are the reason.
        if (Progression.TryUpgradeLevel(PreviewSkin)) Celebrate("Upgrade_Snd");
        else if (Progression.NeedsTokensToUpgrade(PreviewSkin)) Scope.Get<ShortageOffers>().Offer<TokenOfferWindow>();
    }

    protected override void Refresh()
    {
        base.Refresh();
        var skin = PreviewSkin;
        var (_, level, step, perLevel) = Progression.GetDataForSkin(skin);
        // The cap belongs to the current star, so a hero can be at the highest level and still go
        // on after the next star.
        bool maxLevel = Progression.IsMaxLevel(skin), needsStar = maxLevel
            && !Progression.IsMaxEvolve(skin), joined = Skins.IsUnlocked(skin);
        int cap = step.LevelsPerEvolve;
        Progression.UpdatePoiStateWhenShow(skin);

        levelBar.DOFillAmount((float)level / cap, 0.45f);
        // At level 10 of 10, with a next cap of 20, the second value reads "10 (+10)".
        levelCount.Say("item_level_of", level, needsStar ? $"{cap} {Gain(Progression.GetNextLevelsPerEvolve(skin) - cap)}" : cap);
        foreach (var (type, text) in stats)
        {
            double perLevelGain = Percent(perLevel.PerLevelBoosters, type);
            // A start of 10% and 2.5% per level make 20% at level 4. Rounding comes after the sum,
            // so that small gains do not lose their fractions level by level.
            double sum = Math.Round(Percent(perLevel.StartBoosters, type) + perLevelGain * level, 1);
            text.Value = maxLevel ? $"{sum.Written()}%" : $"{sum.Written()}% {Gain(Math.Round(perLevelGain, 1))}";
            // A stat that the hero neither starts with nor gains has no row.
            text.Parent!.Active = perLevelGain != 0 || sum != 0;
        }

        // At the cap this is the star's price, with nothing left to gain it is null, and otherwise
        // it is the next level's price.
        var next = needsStar ? Progression.GetNextEvolvePrice(skin).Price : maxLevel ? null : Progression.GetNextLevelPrice(skin);
        ShowPrice(price, next);
        // announced is null at first, so the first price is published. After that a new event
        // needs another hero, level or cap.
        if (next != null && announced != (skin, level, cap)) Publish(new UpgradeWindowShownEvent(next.price));
        announced = (skin, level, cap);
        upgrade.Active = !maxLevel;
        evolve.Active = needsStar;
        upgrade.Interactable = joined;
        evolve.Interactable = joined;
        note.Active = maxLevel || !joined;
        // Not having joined comes first, because it blocks both buttons whatever the level. Below
        // the cap, a joined hero's note is hidden.
        note.Say(!joined ? "heroes_locked" : needsStar ? "heroes_needs_star" : "heroes_max");
    }

    static string Gain(double more) => $"(+{more.Written()})".Colorize(Skin.Gain);

    /// <summary>
    /// Boosters of other kinds or types are skipped, and no match gives 0. A value of 0.05 becomes
    /// 5.
    /// </summary>
    static double Percent(IEnumerable<BoosterEffectData> boosters, ParamType type) =>
        100 * boosters.OfType<ParamModificatorBoosterData>().Where(booster => booster.parameterType == type).Sum(booster => booster.value);
}
