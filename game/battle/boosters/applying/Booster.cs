namespace Battle;

/// <summary>A pick-up in a stage that hands out boosters.</summary>
public sealed class Booster : LocationObject
{
    [Inject] readonly BoosterEffectsApplier applier = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Random random = null!;

    /// <summary>While it is shut the pick-up does not show up, and one that is there cannot be taken.</summary>
    public Lock? activationLock;
    [Names(Asset.Sound)] public string? collectSoundClip;
    public BoosterEffectData[] boosterEffects = [];
    /// <summary>The hero gets only one of the boosters, by chance.</summary>
    public bool givesOneAtRandom;
    /// <summary>Handed out instead when its only gift would be the weapon that the hero already wears.</summary>
    public BoosterEffectData[] givesItsWearer = [];
    public BoosterTarget target;
    public float targetVariable;

    protected internal override void Check(Action<string> fault)
    {
        if (boosterEffects.Length == 0) fault("a Booster needs \"boosterEffects\" to hand out");
    }

    public override void TryActivate()
    {
        if (locks.IsUnlocked(activationLock)) base.TryActivate();
        else Deactivate();
    }

    public override void ActivateBooster(Player player) { if (locks.IsUnlocked(activationLock)) base.ActivateBooster(player); }

    protected override void ActivateAction(Player player)
    {
        if (collectSoundClip != null) sounds.Play(collectSoundClip, Position);
        var gifts = GiftsFor(player.EquippedMainWeapon.DefId);
        applier.Process(target, Position, player, targetVariable, givesOneAtRandom ? [random.Pick(gifts)] : gifts);
    }

    /// <summary>The boosters for a hero who wears this main weapon. With `givesOneAtRandom`, the hero gets one of them.</summary>
    public BoosterEffectData[] GiftsFor(string mainWeapon)
    {
        var newGifts = Array.FindAll(boosterEffects, effect =>
            effect is not TempWeaponBoosterData { CopyGradeFromCurrentEquip: true } lent || lent.Config.Id != mainWeapon);
        if (newGifts.Length > 0) return newGifts;
        return givesItsWearer.Length > 0 ? givesItsWearer : boosterEffects;
    }
}
