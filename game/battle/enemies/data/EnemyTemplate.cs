namespace Battle;

/// <summary>All that an enemy of one kind is made from: its data, its mind, its weapon, and how it looks and sounds.</summary>
public sealed class EnemyTemplate : Definition
{
    public required EnemyCharacteristics enemyData;
    public FSMDataObject? aiData;
    public BaseWeaponCharacteristics? weaponData;

    [Names(Asset.Shape)] public required string shape;
    public float scale = 1;
    /// <summary>Degrees by which it is turned when a booster spawns it with its own rotation.</summary>
    public float ownHeading;
    /// <summary>Metres, as it stands in the world.</summary>
    public float radius = 0.5f, height = 1.5f;
    /// <summary>Metres that it keeps from obstacles, if less than its radius: a bulky one must get wherever the hero does.</summary>
    public float? clearance;
    /// <summary>Metres around it that others leave free, so that a crowd is never a heap.</summary>
    public float elbows = 0.27f;
    /// <summary>Heavier ones push harder in a crowd. With 0 it is never pushed.</summary>
    public float weight = 1;
    /// <summary>Where its shots start, relative to its feet.</summary>
    public Vector3 projectileStart = new(0, 0.9f, 0.6f);
    public EnemyAnimatorData animator = new();
    public UnitSounds sounds = new();
    public UnitEffects effects = new();
    /// <summary>What its mind may show and hide by name: warnings on the ground, steam, a second muzzle.</summary>
    public List<AttachmentData> attachments = [];
    public UnitNotificationsSettings? overrideNotifications;

    /// <summary>The attachment that turns towards targets instead of the whole body.</summary>
    public string? overrideTransformToRotate;
    public bool canRotateX;

    /// <summary>Together the seconds from its spawn effect until it shows; after death, how long it lies and how long it sinks.</summary>
    public float burnDelay = 0.75f, burnTime = 1.5f;
    /// <summary>Below 0: as at the spawn.</summary>
    public float burnDelayOnDeath = -1, burnTimeOnDeath = -1;
    public float hitFlashTime = 0.05f, hitFlashIntacity = 0.3f;
    /// <summary>Attachments that are there while it lives, and those that are left when it bursts.</summary>
    public List<string> goToHide = [], goToShow = [];

    /// <summary>
    /// The damage tag of its hits, if not the name of its kind: a crow has the kind Drone, but its hits do not count as those of a drone.
    /// </summary>
    public string? overrideDamageTag;
    public bool killNotRequiredForLevelCompletion;
    public bool canBeTarget = true;
    /// <summary>Further places where a large one is hit, and parts that stop shots without harm.</summary>
    public List<HitPointData> additionalHitPoints = [];
    /// <summary>Abilities of its own. Those of the second list are switched on for each life, and off when it has sunk away.</summary>
    public SceneBehaviour[] behaviours = [], mbToDisableOnDeath = [];
    public bool disablePooling, disableDisappearAfterDeath;
    public bool rotateToPlayerOnSpawn = true;
    /// <summary>A hit with knock-back stops it, and it takes so many seconds to get up to speed again.</summary>
    public bool canSlowDown;
    public float slowDownTime = 0.25f;

    public EnemyTag Tag => enemyData.Tag;
    /// <summary>Its hits carry this tag, which tells who dealt them.</summary>
    public string DamageTag => overrideDamageTag ?? Tag.ToString();
    /// <summary>All tags by which boosters can recognise it.</summary>
    public IEnumerable<string> Tags => enemyData.AdditionalTags.Append(DamageTag);
    public int Strength => enemyData.Strength;
    /// <summary>Its portrait.</summary>
    [Names(Asset.Picture)] public string Icon => shape + "_icon";

    [Names(Asset.Clip)]
    public IEnumerable<string> ClipNames =>
        animator.Clips.Concat(aiData?.Clips ?? []).Distinct().Select(clip => $"{shape} {clip}");
    [Names(Asset.Cue)] public IEnumerable<string> CueNames => animator.cues.Keys.Select(cue => $"{shape} {cue}");

    protected override void Check(Action<string> fault)
    {
        foreach (var name in goToHide.Concat(goToShow).Append(overrideTransformToRotate))
            if (name != null && !attachments.Exists(a => a.name == name)) fault($"there is no attachment \"{name}\"");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        foreach (var name in (aiData?.Warnings ?? []).Distinct())
            if (!attachments.Exists(a => a.name == name)) fault($"its mind warns with \"{name}\", but there is no such attachment");
        if ((enemyData.CanBurst || HasState<DashAIStateData>()) && enemyData.MoveSpeedInBurst <= 0)
            fault("it sprints or dashes, so it needs a \"MoveSpeedInBurst\"");
        if (weaponData == null && HasState<AttackAIStateData>())
            fault("its mind attacks, so it needs its \"weaponData\"");
        if (weaponData is MeleeWeaponCharacteristic && animator.attackAnimationKey is { } attackClip
            && !animator.cues.ContainsKey(attackClip))
            fault($"its \"cues\" lack its attack \"{attackClip}\": one without a sound is {{}}");

        bool HasState<T>() where T : FSMStateData => aiData?.Nodes.Exists(node => node.Data is T) == true;
    }
}

/// <summary>A ball, in metres from the feet; z is ahead.</summary>
public sealed class HitPointData
{
    public Vector3 at;
    public float radius = 0.5f;
    public bool noDamagable;
}

/// <summary>For a member that names a tag of enemies. The content check reports a tag that no enemy has.</summary>
sealed class FoeTagAttribute() : NamesMemberAttribute(typeof(EnemyTemplate), nameof(EnemyTemplate.Tags), "enemy has the tag");
