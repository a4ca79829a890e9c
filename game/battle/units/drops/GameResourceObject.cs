namespace Battle;

/// <summary>Lies about until the hero comes near, then flies into the hero's bag.</summary>
public sealed class GameResourceObject : DropItem
{
    const float CollectDistance = 0.2f;

    [Inject] readonly Player player = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly View view = null!;
    [Inject] readonly Random random = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly RewardsApplier rewards = null!;
    [Inject] readonly BattleRunData run = null!;
    readonly GameResourceObjectData data;
    float currentLifeTime, heading;
    bool forceMove;

    public GameResourceObject(GameResourceObjectData data)
    {
        this.data = data;
        Name = data.Label;
        Scale = new(data.size);
        Add(new Model(data.shape));
    }

    /// <summary>Gets the plain amount and gives it in its own way, instead of the usual payment. It holds for one life.</summary>
    public Action<int>? Payer { get; set; }

    public Grade Grade => data.grade;
    public GameResourceBase? GameRes => data.resource;

    /// <summary>What it gives if it is collected now.</summary>
    public int GetResCount()
    {
        if (data.resource is not { } resource) return 0;
        float amount = data.count;
        var multipliers = run.Entry.rewardsMultipliers;
        for (int i = 0; i < multipliers.Count; i++)
            if (multipliers[i].GameResourceBase == resource) amount *= multipliers[i].Multiplier;
        return (int)(GetRewardSource() is { } source ? amount * rewards.GetRewardMultiplier(resource, source) : amount);
    }

    public RewardSource? GetRewardSource() => data.overrideRewardSource ?? run.Mode.Drops;

    protected override void Awake()
    {
        Listen<ForceCollectResourceEvent>(_ => forceMove = true);
        Listen<StageLeftEvent>(_ => CollectAtStageEnd());
    }

    protected override void OnEnable()
    {
        currentLifeTime = 0;
        forceMove = false;
        Heading = heading = data.rotationSpeed == 0 ? 0 : random.Next(180);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Payer = null;
    }

    protected override void Update(float dt)
    {
        base.Update(dt);
        if (IsDropping || dt == 0 || (currentLifeTime += dt) < data.pickupDelay) return;
        var way = player.Position - Position;
        float distance = way.Length(), radius = player.PickUpRadius;
        if (player.IsAlive && (forceMove || distance < radius))
        {
            // Collected as soon as this step would reach the hero, or else it would trail a running hero for ever.
            float step = (forceMove ? 2 : 2 - distance / radius) * data.moveSpeed * dt;
            if (distance <= MathF.Max(step, CollectDistance)) { Collect(); return; }
            Position += way * (step / distance);
        }
        if (currentLifeTime > data.lifeTime && !forceMove) Release();
        else if (data.rotationSpeed != 0) Heading = heading += data.rotationSpeed * dt;
    }

    /// <summary>Collects only what the player keeps: experience could bring up a choice of cards while the picture fades.</summary>
    void CollectAtStageEnd()
    {
        if (ActiveInTree && data.resource != null) Collect();
    }

    void Collect()
    {
        var payer = Payer;
        var scope = Scope;
        Release();
        if (data.hpHeal != 0) player.Health!.SetHeal(player.EffectsHolder.Modified(ParamType.HealthChangeInstantCount, data.hpHeal));
        if (data.pickUpSoundName != null) sounds.Play(data.pickUpSoundName);
        if (data.pickUpEffect != null) view.Effects.Play(data.pickUpEffect, player.Position + Vector3.UnitY * 0.6f);
        if (payer != null) payer(data.count);
        else if (data.resource != null) resources.Add(data.resource, GetResCount(), data.grade);
        if (data.giveExp && data.expCount > 0) scope.Get<ExperienceController>().AddExp(data.expCount, player.Parameters);
    }
}
