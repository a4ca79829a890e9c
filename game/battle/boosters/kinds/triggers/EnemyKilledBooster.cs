namespace Battle;

/// <summary>What the boosters that count kills share.</summary>
public abstract class KillBoosterData : BoosterEffectData
{
    public int killCount { get; init; } = 1;
    /// <summary>Handed out where the enemy fell, a frame later.</summary>
    public BoostersForTargets[] boostersForTargets { get; init; } = [];
    /// <summary>When there are any, only kills by a weapon with one of them count.</summary>
    [WeaponTag] public string[] WeaponTags { get; init; } = [];

    internal override RepeatedAdd Repeat => RepeatedAdd.BeginAgain;
}

/// <summary>Hands out boosters after every so many kills.</summary>
public sealed class EnemyKilledBoosterData : KillBoosterData
{
    internal override BoosterEffect Create(BoosterGrant grant) => new EnemyKilledBooster(this, grant);
}

public class EnemyKilledBooster(KillBoosterData data, BoosterGrant grant) : BoosterEffect<KillBoosterData>(data, grant)
{
    int enemiesKilled;

    public override void Reactivate() => enemiesKilled = 0;

    protected virtual bool Counts(EnemyKilledEvent kill) => Admits(EffectData.WeaponTags, kill.KilledByWeapon?.WeaponTags);

    protected override IDisposable Subscribe() => Scope.Loop.Events.Listen<EnemyKilledEvent>(kill =>
    {
        if (Counts(kill) && ++enemiesKilled >= EffectData.killCount) ApplyNextFrame(kill.EnemyUnit.WorldPosition, kill.EnemyUnit);
    });

    // A frame later the enemy may be back in its pool.
    async void ApplyNextFrame(Vector3 place, Ref<Unit> enemy)
    {
        await Scope.NextFrame();
        enemiesKilled = 0;
        Applier.Process(EffectData.boostersForTargets, place, enemy.Get);
    }
}
