namespace Moments;

/// <summary>Something that should make the hero better, as two fighters: one without it, and one with it.</summary>
public sealed record Offer(Fighter Without, Fighter With)
{
    static readonly Fighter bare = new("nothing");

    public string Name => With.Name;

    /// <summary>All but the cards: which of those come depends on the weapon.</summary>
    public static IEnumerable<Offer> Lasting(DefinitionsProvider all) =>
    [
        .. Talents(all.GetAllOf<AccountProgressionTreeData>().Single()),
        .. all.GetAllOf<PlayerBaseData>().SelectMany(hero => Abilities(hero).Concat(Stars(hero))),
        .. Pockets(all),
        .. all.GetAllOf<GadgetObject>()
            .Select(gadget => Boosting(gadget.Id, [.. gadget.MainBoosters(Grade.Legendary).Select(booster => (booster, 1))])),
    ];

    /// <summary>What lies about in stages, for the wearer of this weapon. It works for the whole fight.</summary>
    public static IEnumerable<Offer> PickUps(DefinitionsProvider all, string weapon) =>
        from thing in all.GetAllOf<SceneObject>().SelectMany(WithParts)
        from pickUp in thing.behaviours.OfType<Booster>()
        from gift in pickUp.GiftsFor(weapon)
        select gift is TempWeaponBoosterData lent ? Lending(lent) : new Offer(bare, new(gift.Id) { RepeatedBoosters = [gift] });

    /// <summary>The card taken once, and as often as in a lucky run. Both fighters already hold the cards that it grows out of.</summary>
    public static IEnumerable<Offer> Of(QuickBuff card)
    {
        QuickBuff[] before = [.. card.locks.OfType<ByQuickBuffTakenLock>()
            .SelectMany(part => Enumerable.Repeat(part.quickBuff!, Math.Max(1, part.neededLevel)))];
        var without = new Fighter(string.Join('+', before.Select(part => part.Id))) { Cards = before };
        return new[] { 1, Math.Min(card.maxCountPerSession, 5) }.Distinct().Select(times => new Offer(
            without, new($"{times} {card.Id}") { Cards = [.. before, .. Enumerable.Repeat(card, times)] }));
    }

    /// <summary>All steps of a kind at once, because one alone changes less than chance does.</summary>
    static IEnumerable<Offer> Talents(AccountProgressionTreeData tree)
    {
        var steps = tree.perLvlDataFirstColumn.Concat(tree.perLvlDataSecondColumn).SelectMany(row => row.data);
        foreach (var kind in steps.GroupBy(step => step.template))
        {
            if (kind.Key is AccountProgressionTreeTemplateBooster own) yield return Boosting(own.Id, (own.boosterEffectData, 1));
            if (kind.Key is AccountProgressionTreeTemplateParams talent)
                yield return Boosting(talent.Id, (new ParamModificatorBoosterData
                {
                    parameterType = talent.parmaType, modificationType = talent.modificatorType,
                    value = kind.Sum(step => step.templateValue),
                }, 1));
        }
    }

    static IEnumerable<Offer> Abilities(PlayerBaseData hero) =>
        hero.characterCharacteristics.FromStartBoosters.Select(booster => Boosting(booster.Id, (booster, 1)))
            .Concat(hero.MoveBarIndicatorData.OnMaxReachedBoosters
                .Select(booster => new Offer(bare, new(booster.Id) { RepeatedBoosters = [booster] })));

    /// <summary>Each star against the one before it.</summary>
    static IEnumerable<Offer> Stars(PlayerBaseData hero)
    {
        return Enumerable.Range(1, hero.ProgressionConfig.EvolveParams.Count - 1).Select(star => new Offer(With(star - 1), With(star)));

        Fighter With(int stars) => new($"{hero.ProgressionConfig.Id}{stars}") { Hero = hero.Id, Stars = stars };
    }

    static IEnumerable<Offer> Pockets(DefinitionsProvider all)
    {
        const int Things = 6, Luck = 3;         // six are worn, each as a whole set; Luck triples bonuses that chance would hide
        foreach (var property in all.GetAllOf<RandomProperty>())
            yield return Boosting(property.Id, [.. property.Boosters.Select(booster => (booster, Things * property.MaxStacksCount))]);
        foreach (var set in all.GetAllOf<ExtraItemSetConfig>())
            yield return Boosting(set.Id, [.. set.Data.SelectMany(step => step.Boosters).Select(booster => (booster, Things * Luck))]);
    }

    static IEnumerable<SceneObject> WithParts(SceneObject thing) => thing.objects.SelectMany(part => WithParts(part.what)).Prepend(thing);

    static Offer Lending(TempWeaponBoosterData lent)
    {
        var forGood = new TempWeaponBoosterData
        {
            Config = lent.Config, CopyGradeFromCurrentEquip = true, ImmediateUse = true, DurationValue = 1000,
        };
        return new(
            new("nothing, in a crowd") { FightsOnlyACrowd = true },
            new(lent.Id) { FightsOnlyACrowd = true, Boosters = [(forGood, 1)] });
    }

    static Offer Boosting(string name, params (BoosterEffectData, int)[] boosters) => new(bare, new(name) { Boosters = boosters });
}
