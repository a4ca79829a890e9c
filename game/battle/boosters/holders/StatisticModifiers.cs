namespace Battle;

/// <summary>
/// The modifiers of one statistic in one holder. What the steady ones do together is kept until they change or another weapon asks; those
/// that depend on locks, might, resists or the enemy are asked every time.
/// </summary>
sealed class StatisticModifiers(BoosterEffectsHolder holder)
{
    readonly List<ParamModificatorBooster> steady = [], changing = [], againstEnemies = [];
    IReadOnlySet<string>? cachedTags;
    ParamSteps cachedSteps;

    public void Add(ParamModificatorBooster modifier)
    {
        ListOf(modifier.EffectData).Add(modifier);
        ClearCache();
    }

    public void Remove(ParamModificatorBooster modifier)
    {
        ListOf(modifier.EffectData).Remove(modifier);
        ClearCache();
    }

    public void ClearCache() => cachedTags = null;

    public ParamSteps GetSteps(IReadOnlySet<string> tags, Unit? enemy)
    {
        if (enemy != null) return Sum(againstEnemies, tags, enemy);
        if (cachedTags != tags)
        {
            cachedSteps = Sum(steady, tags, null);
            cachedTags = tags;
        }
        return changing.Count == 0 ? cachedSteps : cachedSteps + Sum(changing, tags, null);
    }

    List<ParamModificatorBooster> ListOf(ParamModificatorBoosterData data) =>
        data.IsAgainstEnemies ? againstEnemies : data.IsSteady ? steady : changing;

    ParamSteps Sum(List<ParamModificatorBooster> modifiers, IReadOnlySet<string> tags, Unit? enemy)
    {
        ParamSteps sum = default;
        foreach (var modifier in modifiers)
            if (FitsWeapon(modifier.EffectData, tags) && (enemy == null || FitsEnemy(modifier.EffectData, enemy)))
                sum += ParamSteps.Of(modifier.ModificationType, modifier.GetModifier());
        return sum;
    }

    static bool FitsWeapon(ParamModificatorBoosterData data, IReadOnlySet<string> tags) =>
        (string.IsNullOrEmpty(data.weaponTag) || tags.Contains(data.weaponTag))
            && (string.IsNullOrEmpty(data.excludeTag) || !tags.Contains(data.excludeTag));

    bool FitsEnemy(ParamModificatorBoosterData data, Unit enemy) =>
        FitsEnemyTag(data.enemyTag ?? "", data.modificationType == ModificatorType.Abs, enemy)
        && (string.IsNullOrEmpty(data.enemyEffectTag) || enemy.EffectsHolder.HasBoosterWithTag(data.enemyEffectTag));

    /// <summary>
    /// An Abs modifier of the hero must name the enemy's `UnitDamageTag`. One of another unit may name any tag of the enemy.
    /// </summary>
    bool FitsEnemyTag(string tag, bool isAbs, Unit enemy) => tag == enemy.UnitDamageTag
        || (!(isAbs && holder is PlayerBoosterEffectsHolder)
            && (tag == "" || (isAbs && enemy is Enemy foe && foe.EnemyCharacteristics.AdditionalTags.Contains(tag))));
}
