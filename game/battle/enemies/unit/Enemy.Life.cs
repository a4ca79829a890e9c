namespace Battle;

// One life: hidden behind its spawn effect, revealed, beaten, sunk, back in the pool.
partial class Enemy
{
    /// <summary>An enemy can share the spawn effect of another if it shows itself at most so many seconds after the end of it.</summary>
    const float MaxEffectLag = 0.2f;

    [Inject] readonly FSMFactory<Enemy> aiFactory = null!;
    [Inject] readonly LocksResolver locks = null!;
    SpawnPoint? parentPoint;
    DropData? overrideDropData;
    Ref<Node> dropDataVfx;
    float timeUntilDeathLeft;
    bool isDead;

    /// <summary>True from its death until its next life. Before it has shown itself, it is neither beaten nor alive.</summary>
    public bool IsBeaten => isDead;

    /// <summary>It has shown itself in this life.</summary>
    public bool Initialized { get; private set; }

    public bool HasDrop => overrideDropData != null || EnemyCharacteristics.HasDrop;
    public DropData? DropSettings => overrideDropData ?? EnemyCharacteristics.DropSettings;

    /// <summary>Other loot for this life, and something that shows it.</summary>
    public void OverrideDropData(DropData data, AttachmentData? vfx = null)
    {
        overrideDropData = data;
        if (vfx == null) return;
        dropDataVfx.Get?.Release();
        var shown = BoosterEffectsTransform.Add(Attachment.From(pool, vfx));
        shown.Active = true;
        dropDataVfx = shown;
    }

    /// <summary>
    /// Begins a life. It counts as there from now on, and can be killed, but shows only after the delay and its spawn effect.
    /// </summary>
    public async void Initialize(
        SpawnPoint? point = null, IEnumerable<BoosterEffectData>? boosters = null,
        IEnumerable<(BoosterEffectData Data, int Count)>? boosters2 = null,
        bool shouldBeIgnored = false, float delaySpawnTime = 0, DropData? dropData = null)
    {
        ResetForNewLife();
        ShouldBeIgnored = shouldBeIgnored;
        overrideDropData = dropData;
        if (delaySpawnTime > 0) await Wait(delaySpawnTime);
        if (isDead) return;

        Active = true;
        (parentPoint = point)?.AddEnemy(this);
        if (Template.weaponData is { } weaponData) InitializeWeapon(weaponData);
        float hiddenTime = Template.burnDelay + Template.burnTime, left = hiddenTime;
        // A spawn point shows one effect at a time. An enemy that would come out much later than its end waits for that, and then shows an
        // effect of its own, or else nobody would see it coming.
        if (point != null && (float)(point.SpawnEffectUntil - Loop.GameTime) is > 0 and var sharedTime
            && hiddenTime - sharedTime > MaxEffectLag)
        {
            await Wait(sharedTime);
            if (isDead) return;
            left -= sharedTime;
        }
        if (point == null || Loop.GameTime >= point.SpawnEffectUntil)
        {
            EffectPlayer.PlaySpawnEffect();
            point?.SpawnEffectUntil = Loop.GameTime + hiddenTime;
        }
        if (left > 0) await Wait(left);
        if (isDead) return;

        visualRoot.Active = true;
        ShowAttachments(Template.goToHide, true);
        SoundPlayer.PlaySpawnSound();
        if ((OverrideAI ?? Template.aiData) is { } mind) ai = aiFactory.Create(this, mind);
        await UnitAnimator.PlaySpawnAnimation();
        if (!isDead) ComeAlive(boosters, boosters2);
    }

    void ResetForNewLife()
    {
        isDead = false;
        Initialized = false;
        ai = null;
        parentPoint = null;
        DashCooldown = 0;
        PreparingToAttackCooldown = 0;
        CountOfDamageIgnores = 0;
        SetInvulnerability(0);
        holder = new(this, Scope);
        parameters = new(EnemyCharacteristics, Template.weaponData, holder, Loop, random);
        ForgetHits();
        flight.Reset();
        dodge.Reset();
        UnitAnimator.Reset();
        EffectPlayer.Enable();
        visualRoot.Active = false;
        carrier = default;
        SwitchColliders(on: false);
        SwitchBehaviours(on: true);
        Mover.Enabled = true;
        Mover.Avoids = true;
        Mover.Speed = 0;
        foreach (var attachment in attachments.Values) attachment.Active = false;
    }

    void ComeAlive(IEnumerable<BoosterEffectData>? boosters, IEnumerable<(BoosterEffectData Data, int Count)>? boosters2)
    {
        var health = new Health(this, parameters.MaxHealth, UnitAnimator, SoundPlayer, EffectPlayer);
        health.OnExploded += LeaveDebris;
        SetupHealth(health);
        Initialized = true;
        // shots pass the hero's drones
        SwitchColliders(on: this is not { Tag: EnemyTag.Drone, Fraction: Fraction.Player or Fraction.Allies });
        timeUntilDeathLeft = EnemyCharacteristics.TimeInSecUntilDeath;
        stuckWatch.Reset();

        foreach (var start in EnemyCharacteristics.FromStartBoosters)
            if (locks.IsUnlocked(start.@lock)) BoosterEffectsApplier.Process(this, start.booster, 1, null);
        foreach (var resist in parameters.BoosterResists) BoosterEffectsApplier.Process(this, resist, 1, null);
        foreach (var booster in boosters ?? []) BoosterEffectsApplier.Process(this, booster, 1, null);
        foreach (var (booster, count) in boosters2 ?? []) BoosterEffectsApplier.Process(this, booster, count, null);
        parameters.ClearCache();
        health.ResetToMax();
        OnSpawn?.Invoke(this);
    }

    protected override void FixedUpdate(float dt)
    {
        if (!Initialized || isDead || !EnemyCharacteristics.EnableSelfDestruction || (timeUntilDeathLeft -= dt) > 0) return;
        GetDamage(new(Health!.MaxValue + 1, HiddenSelfDestruction, HiddenSelfDestruction)
        {
            DamageType = DamageType.Hidden,
            IgnoreDamageReduceDelimiter = true,
        });
    }

    /// <summary>It blows itself up.</summary>
    public void Explode(string? unitDamageTag) => SetDeath(unitDamageTag, silently: false);

    protected override void SetDeath(in Blow last)
    {
        lastDamageWeapon = last.Weapon;         // a booster that answers this hit may have hurt it in between
        SetDeath(last.UnitDamageTag, last.DamageType == DamageType.Hidden && EnemyCharacteristics.ShouldRemoveSilentlyAfterSelfDestruction);
    }

    public override void SetDeath(string? unitDamageTag, bool silently)
    {
        if (isDead) return;
        isDead = true;
        parentPoint?.RemoveEnemy(this);
        if (Initialized) OnSetDeath?.Invoke(this);          // one that has not shown itself yet must not explode
        SetActiveTargetIndicator(false);
        holder.Dispose();
        if (Initialized) Health!.SetDead();
        ai?.Stop();
        Mover.Enabled = false;
        CancelJump();
        SwitchColliders(on: false);
        UnitAnimator.PlayDeathAnimation();
        foreach (var attachment in attachments.Values) attachment.Active = false;
        Burn();
        RemoveFollowers();
        OnDead?.Invoke(this);
        Publish(new EnemyKilledEvent(this, lastDamageWeapon, unitDamageTag, silently));
    }

    void LeaveDebris() => ShowAttachments(Template.goToShow, true);

    /// <summary>
    /// It lies for a while and sinks into the ground. That takes a frame at least: whoever hears of its death still finds it.
    /// </summary>
    async void Burn()
    {
        await Wait(Template.burnDelayOnDeath >= 0 ? Template.burnDelayOnDeath : Template.burnDelay);
        for (float left = Template.burnTimeOnDeath >= 0 ? Template.burnTimeOnDeath : Template.burnTime; left > 0; left -= Loop.Delta)
        {
            Position -= Vector3.UnitY * Loop.Delta;
            await NextFrame();
        }
        if (weapon != null)
        {
            weapon.IsEnable = false;
            weapon.ShouldAttackForward = false;
            weapon.Dispose();
        }
        SwitchBehaviours(on: false);
        if (Template.disableDisappearAfterDeath) return;
        OverrideAI = null;
        Name = Template.Label;
        KillNotRequiredForLevelCompletion = Template.killNotRequiredForLevelCompletion;
        if (Tag == EnemyTag.Boss || Template.disablePooling) Destroy(); else Release();
    }

    protected override void OnDestroy()
    {
        if (!isDead) holder?.Dispose();
        base.OnDestroy();
    }
}

/// <summary>A silent death leaves no loot and counts for nobody.</summary>
public readonly record struct EnemyKilledEvent(
    Enemy EnemyUnit, BaseWeaponCharacteristics? KilledByWeapon, string? UnitDamageTag, bool Silently);
