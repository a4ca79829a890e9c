namespace Battle;

/// <summary>Changes one statistic of its carrier.</summary>
public sealed class ParamModificatorBoosterData : BoosterEffectData, IWithTagBooster
{
    /// <summary>While it is shut the modifier counts as 0, and its time runs on.</summary>
    public Lock? Lock { get; init; }

    /// <summary>Counts only for weapons with the tag `weaponTag`, and never for those with the tag `excludeTag`.</summary>
    [WeaponTag] public string? weaponTag { get; init; }
    [WeaponTag] public string? excludeTag { get; init; }
    /// <summary>
    /// Counts only against enemies with the tag `enemyTag` that carry an effect with the tag `enemyEffectTag`. Either can be left out.
    /// </summary>
    [FoeTag] public string? enemyTag { get; init; }
    [EffectTag] public string? enemyEffectTag { get; init; }
    public string? effectTag { get; init; }

    /// <summary>Seconds and shots of the carrier after which it ends; not above 0: never.</summary>
    public double time { get; init; }
    public int maxShotsCount { get; init; } = -1;

    public ModificatorType modificationType { get; init; }
    public required ParamType parameterType { get; init; }
    /// <summary>For each stack.</summary>
    public double value { get; init; }
    public BoosterVfx? activateEffectTemplate { get; init; }
    /// <summary>Below 1 there is no limit.</summary>
    public int maxStackCount { get; init; } = 1;
    public ModificatorType? displayAs { get; init; }
    public MightAffectSettings? affectedByPlayerMight { get; init; }

    public string? EffectTag => effectTag;
    /// <summary>It counts only when an enemy is asked about.</summary>
    internal bool IsAgainstEnemies => !string.IsNullOrEmpty(enemyTag) || !string.IsNullOrEmpty(enemyEffectTag);
    /// <summary>
    /// Its value changes only with its stacks, not with a lock, the player's might or a resist. So a sum that contains it can be kept.
    /// </summary>
    internal bool IsSteady => Lock == null && affectedByPlayerMight == null && string.IsNullOrEmpty(effectTag);
    public bool IsPct => modificationType != ModificatorType.Abs || parameterType.DisplayAsPct();
    public bool AddPctSign => displayAs == ModificatorType.Pct
        || (IsPct && parameterType is not (ParamType.Damage or ParamType.DamageReduceDelimiter));

    public double GetValue(int level) => value * level * (IsPct ? 100 : 1);

    public override string GetInfoForLevel(int level, bool useParamName) => Info(level, useParamName ? parameterType.ToPrettyStr() : null);

    public override string GetLocalizedInfoForLevel(int level, bool useParamName, ILocalizationManager texts) =>
        useParamName && !texts.IsTextEmptyInEnglish(parameterType.GetLocalizationKey()) ? Info(level, parameterType.Localize(texts))
        : GetInfoForLevel(level, useParamName);

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (parameterType.ChangesNothing()) fault($"{parameterType} changes nothing in the game");
    }

    internal override RepeatedAdd Repeat => RepeatedAdd.ReactivatePerStack;
    internal override int StackLimit => time > 0 || maxShotsCount > 0 ? 0 : maxStackCount;
    internal override BoosterEffect Create(BoosterGrant grant) => new ParamModificatorBooster(this, grant);

    string Info(int level, string? paramName)
    {
        double value = IsPct ? Math.Round(GetValue(level)) : GetValue(level);
        string name = paramName == null ? "" : " " + paramName;
        return value.FixedStyleFloat() + (AddPctSign ? "%" : "") + name;
    }
}

/// <summary>How the player's might scales a modifier.</summary>
public sealed class MightAffectSettings
{
    public FormulaType formulaType { get; init; }
    public bool useBaseMight { get; init; }
}
