namespace Battle;

/// <summary>What kind of enemy it is, what it costs in a wave, and which special rules hold for it.</summary>
public sealed class EnemyCharacteristics : UnitCharacteristics
{
    public required EnemyTag Tag { get; init; }
    public Fraction Fraction { get; init; } = Fraction.Enemy;
    /// <summary>A free text, for filters that mean one kind only.</summary>
    public string EnemyTag { get; init; } = "";
    public HashSet<string> AdditionalTags { get; init; } = [];
    /// <summary>A text key.</summary>
    [Names(Asset.Text)] public string Name { get; init; } = "";
    /// <summary>Its price in a wave.</summary>
    public int Strength { get; init; } = 1;

    /// <summary>It sprints now and then while it walks. Dashes use the same speed and times.</summary>
    public bool CanBurst { get; init; }
    public float MoveSpeedBurstCooldown { get; init; }
    public float MoveSpeedBurstDuration { get; init; }
    public float MoveSpeedInBurst { get; init; }
    [Names(Asset.Effect)] public string? BurstVfx { get; init; }
    public float BeforeBurstVfxTime { get; init; }

    public EnemyAutoKillSettings AutoKillSettings { get; init; } = EnemyAutoKillSettings.None;

    public bool EnableDrop { get; init; } = true;
    public DropData? DropSettings { get; init; }
    public bool HasDrop => EnableDrop && DropSettings is { DropSettings.Count: > 0 };

    public bool DodgeEnabled { get; init; }
    public DodgeData DodgeSettings { get; init; } = new();

    /// <summary>Each hit that it lands hurts the enemy itself by `ReverseDamage`.</summary>
    public bool ReverseDamageEnabled { get; init; }
    public int ReverseDamage { get; init; }

    public bool dontScaleHealth;
    public override bool DontScaleHealth => dontScaleHealth;
    public IReadOnlyList<StartBooster> FromStartBoosters { get; init; } = [];

    public bool EnableSelfDestruction { get; init; }
    public float TimeInSecUntilDeath { get; init; }
    public bool ShouldRemoveSilentlyAfterSelfDestruction { get; init; }

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (Tag == Battle.EnemyTag.All) fault("\"All\" is for filters; no enemy has that tag");
        if (Strength < 1) fault("a strength below 1 would fill a wave for ever");
        if (DodgeEnabled && DodgeSettings.DodgeMode != DodgeMode.Teleport) fault("enemies dodge only by teleport");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (Name == "") fault("an enemy needs its \"name\"");
    }

    /// <summary>How it vanishes and comes back elsewhere when it has lost enough health.</summary>
    public sealed class DodgeData
    {
        /// <summary>The share of its health that it loses from one dodge to the next.</summary>
        public float DodgeCap { get; init; }
        public float DelayBeforeVFX { get; init; }
        public float DelayBeforeSpawn { get; init; }
        /// <summary>Degrees around the hero, to either side.</summary>
        public float DodgeVar { get; init; }
        /// <summary>Metres by which it ends farther from the hero.</summary>
        public float DistanceModifier { get; init; }
        public float MinDistanceToModifyDistance { get; init; } = 2;
        public DodgeMode DodgeMode { get; init; }
        [Names(Asset.Effect)] public string? FromVfx { get; init; }
        [Names(Asset.Effect)] public string? ToVfx { get; init; }
        public IReadOnlyList<BoosterEffectData> onStartBoosters = [], onEndBoosters = [];
    }

    /// <summary>A booster that it starts a life with, if the lock is open at that moment.</summary>
    public sealed class StartBooster
    {
        public Lock? @lock;
        public required BoosterEffectData booster;
    }
}

public enum DodgeMode { Teleport = 0, Strafe = 1, Jump = 2 }
