namespace Battle;

/// <summary>What adding a booster does to a holder that has it already.</summary>
public enum RepeatedAdd
{
    AlwaysNew, ReactivateOnce, ReactivatePerStack,
    /// <summary>It only begins anew: a card that is taken again adds nothing.</summary>
    BeginAgain,
}

/// <summary>What a buff or debuff does. A holder makes a live effect from it, which keeps the state for one unit.</summary>
public abstract class BoosterEffectData : Definition, ILocalizableItem
{
    [Names(Asset.Picture)] public string? icon { get; init; }
    /// <summary>The hero's buff list and the caption of a taken effect leave it out.</summary>
    public bool dontDisplayWhenEffectTaken { get; init; } = true;

    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => field ??= Id + "_desc";

    [Names(Asset.Text)] public string? AnnouncedKey => dontDisplayWhenEffectTaken ? null : DescLocalizationKey;

    public virtual bool CanApplyOnDeadUnits => false;
    public virtual bool CanApplyTo(Unit? to) => true;
    public virtual string GetInfoForLevel(int level, bool useParamName) => "";
    public virtual string GetLocalizedInfoForLevel(int level, bool useParamName, ILocalizationManager texts) => "";

    internal virtual RepeatedAdd Repeat => RepeatedAdd.ReactivateOnce;
    /// <summary>The number of stacks beyond which further adds change nothing. Below 1 there is no limit.</summary>
    internal virtual int StackLimit => 0;
    internal virtual bool IsHeroOnly => false;
    /// <summary>It reacts to the impacts of the weapon in hand. Only shots and lobs report theirs: sprays and beams do not.</summary>
    internal virtual bool NeedsImpacts => false;

    /// <summary>
    /// Tries to add the booster to an effect that the holder has already. True when no new effect is to be made: `held` then stands for the
    /// booster, or is null when it was refused.
    /// </summary>
    internal virtual bool TryJoin(BoosterEffectsHolder holder, int stackCount, out BoosterEffect? held)
    {
        held = Repeat == RepeatedAdd.AlwaysNew ? null : holder.Find(this);
        if (held == null) return false;
        for (int times = Repeat == RepeatedAdd.ReactivatePerStack ? stackCount : 1; times > 0; times--) held.Reactivate();
        return true;
    }

    internal abstract BoosterEffect Create(BoosterGrant grant);
}

/// <summary>
/// The tag names the kind of an effect (burn, slow). Resists weaken that kind, and some modifiers apply only to enemies that carry it.
/// </summary>
public interface IWithTagBooster
{
    string? EffectTag { get; }
}

/// <summary>For a member that names an effect tag. The content check reports a tag that no effect has.</summary>
sealed class EffectTagAttribute()
    : NamesMemberAttribute(typeof(IWithTagBooster), nameof(IWithTagBooster.EffectTag), "effect has the tag");
