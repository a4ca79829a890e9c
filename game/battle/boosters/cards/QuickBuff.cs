namespace Battle;

/// <summary>A card of the level-up choice.</summary>
public class QuickBuff : Definition, IRandomByWeight, ILocalizableItem
{
    public required int weight { get; init; }
    /// <summary>What analytics calls it.</summary>
    public string id { get; init; } = "";
    /// <summary>How often it can be taken in a run; below 0 without end.</summary>
    public required int maxCountPerSession { get; init; }
    [Names(Asset.Picture)] public required string icon { get; init; }
    public BoosterTarget target { get; init; }
    public float targetVariable { get; init; }
    public required BoosterEffectData booster { get; init; }
    public BoosterEffectData[] additionalBoosters { get; init; } = [];
    /// <summary>The damage that its description shows as {0}, before the hero's boosters are counted in.</summary>
    public int damage { get; init; }
    /// <summary>It is offered only while all are open.</summary>
    public Lock[] locks { get; init; } = [];
    /// <summary>RRGGBB behind its title and its description.</summary>
    public uint cardColorTitle { get; init; } = 0x2C8EF6;
    public uint cardColorDesc { get; init; } = 0x26357F;
    /// <summary>It grows out of two others, and is offered with a flourish.</summary>
    public bool isGold { get; init; }
    /// <summary>Another description or damage, from the `stackCount`-th time that the card is taken.</summary>
    public PerStackData[] perStackData { get; init; } = [];

    int IRandomByWeight.Weight => weight;
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
    [Names(Asset.Text)] public IEnumerable<string> StackDescKeys => perStackData.Select(d => d.GetOverrideDescLKey(DescLocalizationKey));

    /// <summary>What is said about taking it for the `stackCount`-th time.</summary>
    public string GetDescLKeyForStack(ILocalizationManager texts, int stackCount) =>
        perStackData.Where(d => d.stackCount <= stackCount).MaxBy(d => d.stackCount)?.GetOverrideDescLKey(DescLocalizationKey) is { } key
        && !texts.IsTextEmptyInEnglish(key) ? key : DescLocalizationKey;

    /// <summary>The damage of the card when it is taken for the `stackCount`-th time.</summary>
    public int GetDamageForStack(int stackCount) =>
        perStackData.Where(d => d.stackCount <= stackCount && d.damage > 0).MaxBy(d => d.stackCount)?.damage ?? damage;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var boosters = additionalBoosters.Prepend(booster);
        if (maxCountPerSession is not (0 or 1) && boosters.All(each => each.Repeat == RepeatedAdd.BeginAgain))
            fault("taken again it adds nothing, as its booster only begins anew: \"maxCountPerSession\" must be 1");
        int most = maxCountPerSession < 0 ? int.MaxValue : maxCountPerSession;
        foreach (var each in boosters.Where(each => each.StackLimit > 0 && each.StackLimit < most))
            fault($"it can be taken more often than it counts: {each.Label} ends at {each.StackLimit}, its maxStackCount or perStackData");
        if (target == BoosterTarget.Player && boosters.Any(each => each.NeedsImpacts)
            && !locks.SelectMany(each => each.Parts).OfType<ByMainWeaponLock>().Any())
            fault("with a spray or a beam it does nothing: it needs a ByMainWeaponLock, as MainWeaponShootsOrLobs_Lock");
    }

    public sealed class PerStackData
    {
        public int stackCount { get; init; }
        /// <summary>The damage that the description shows as {0} from then on; 0 leaves it as it was.</summary>
        public int damage { get; init; }

        public string GetOverrideDescLKey(string descKey) => $"{descKey}_{stackCount}";
    }
}

/// <summary>A card about enemies: `icon` shows whom it is about, `paramsIcon` what it changes.</summary>
public sealed class ArenaQuickBuff : QuickBuff
{
    [Names(Asset.Picture)] public required string paramsIcon { get; init; }
}

/// <summary>The cards that a level draws from.</summary>
public sealed class QuickBuffsSet : Definition
{
    public QuickBuff[] quickBuffs { get; init; } = [];
}
