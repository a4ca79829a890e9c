/*
 * Lends the hero a weapon for a limited use and takes it back in Stop. Reactivate settles the
 * grade and builds the item, then the path splits on IsSpecial: a charged weapon gets a controller
 * in BattleRunData, a main one is held through a claim on the hero's hands. Tick reports the end,
 * which a charged weapon reaches through isUsedUp and a main one through left, lowered by Tick or
 * by OnShoot.
 */
namespace Battle;

/// <summary>Keeps a lent weapon in its slot, also from stage to stage, and gives the equipped one back when it ends.</summary>
public sealed class TempWeaponBooster(TempWeaponBoosterData data, BoosterGrant grant)
    : BoosterEffect<TempWeaponBoosterData>(data, grant), IWithTimer
{
    readonly WeaponType slot = data.WeaponType;
    IInventoryData item = null!;
    WeaponClaim? claim;
    float left = data.DurationValue;        // seconds or shots
    bool isUsedUp;

    public bool HasTime => EffectData.DurationValue > 0;
    /// <summary>
    /// Rounded up, so 0.2 seconds left still reads as 1.
    /// </summary>
    public override int TimeLeft => (int)MathF.Ceiling(left);
    public override float NormalizedTime => HasTime ? left / EffectData.DurationValue : 1;

    bool IsSpecial => slot != WeaponType.Main;
    Player Hero => (Player)Unit;

    public override void Reactivate()
    {
        var equipped = EffectData.CopyGradeFromCurrentEquip ? Scope.Get<EquipmentModule>()[slot.GetEquipType()] : null;
        // An empty slot has no grade to copy, so WeaponGrade applies then too.
        item = EffectData.Config.ToUnStackableInventoryData(equipped?.ItemData.Grade ?? EffectData.WeaponGrade);
        if (IsSpecial)
        {
            var run = Scope.Get<BattleRunData>();
            run.RemoveController(slot, hardDelete: false);
            run.GetOrCreateController(slot, Hero, (SpecialWeaponConfig)EffectData.Config, item, dontUseOld: true);
        }
        if (IsSpecial) Hero.UpdateWeapon(slot);
        else claim = Hero.Hands.Claim(item, slot, waits: !EffectData.ImmediateUse);
        SetOtherWeaponsActive(on: false);
        // Comes last, as the new controller and the hero's updated weapon must be in place before
        // the slot is used.
        if (IsSpecial && EffectData.ImmediateUse) Scope.Get<SpecialWeapons>().Use(slot);
    }

    public override bool Tick(float deltaTime)
    {
        if (!base.Tick(deltaTime)) return false;
        if (IsSpecial) return !isUsedUp;
        if (EffectData.TypeOfDuration == TempWeaponBoosterData.DurationType.Time) left -= deltaTime;
        return left > 0;
    }

    public override void Stop()
    {
        base.Stop();
        left = 0;
        if (!Hero.Alive) return;            // the run has ended
        if (IsSpecial)
        {
            Scope.Get<BattleRunData>().RemoveController(slot, hardDelete: true);
            Hero.UpdateWeapon(slot);
        }
        else Hero.Hands.LetGo(claim);
        SetOtherWeaponsActive(on: true);
    }

    /// <summary>The claim waits, because the new hero takes up a weapon right after this.</summary>
    public override void OnScopeChanged()
    {
        base.OnScopeChanged();
        if (!IsSpecial) claim = Hero.Hands.Claim(item, slot, waits: true);
    }

    protected override IDisposable? Subscribe() =>
        IsSpecial ? Scope.Get<GlobalMessageBus>().Subscribe<OnSpecialWeaponFinishUseMessage>(OnUseFinished)
        : EffectData.TypeOfDuration == TempWeaponBoosterData.DurationType.ShotsCount ? Hero.UnitEventBus.Subscribe<OnShoot>(OnShoot)
        : null;

    void OnShoot(in OnShoot shot) { if (shot.WeaponType == slot) left--; }

    /// <summary>
    /// Once true it stays true. With KeepActiveWhileChargesExist, a finish with 2 charges left
    /// keeps the weapon and one with 0 ends it; without that setting the first finish ends it.
    /// </summary>
    void OnUseFinished(in OnSpecialWeaponFinishUseMessage use) =>
        isUsedUp |= use.type == slot
            && !(use.ChargesLeft > 0 && EffectData.Config is SpecialWeaponConfig { KeepActiveWhileChargesExist: true });

    void SetOtherWeaponsActive(bool on)
    {
        if (!EffectData.LockOtherWeapons) return;
        // A lent main weapon switches both of these off or on, a lent special one only the
        // ultimate.
        foreach (var other in (ReadOnlySpan<WeaponType>)[WeaponType.Special, WeaponType.Ultimate])
            if (other != slot) Scope.Get<SpecialWeapons>().Get(other)?.Active = on;
    }
}
