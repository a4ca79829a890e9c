namespace Battle;

/// <summary>
/// Takes away an enemy that stands out of sight for too long without attacking, so that a stage never waits for one that is stuck.
/// </summary>
sealed class StuckWatch(Enemy enemy)
{
    const float Interval = 0.2f, ScreenSizeModifier = 1.2f;

    View? view;
    Vector3 lastPosition;
    double stuckTime;
    float sinceCheck;

    public void Reset()
    {
        stuckTime = 0;
        lastPosition = enemy.Position;
    }

    public void Tick(float dt)
    {
        if ((sinceCheck += dt) < Interval) return;
        Check(sinceCheck);
        sinceCheck = 0;
    }

    void Check(float seconds)
    {
        var settings = enemy.EnemyCharacteristics.AutoKillSettings;
        view ??= enemy.Scope.Get<View>();
        if (!settings.enabled || !enemy.IsAliveEnemy || CameraUtils.IsVisibleByCamera(enemy, view, ScreenSizeModifier)) return;
        if (enemy.IsInAttackState || Vector3.Distance(enemy.Position, lastPosition) >= settings.minDistanceToPass)
        {
            Reset();
            return;
        }
        // One that boosters have slowed is given longer.
        double pace = 1;
        enemy.EffectsHolder.ProcessPct(ParamType.MoveSpeed,
            enemy.Parameters.MainWeaponCharacteristics?.WeaponTags ?? BoosterEffectsHolder.EmptySet, null, ref pace);
        stuckTime += Math.Max(0, seconds * pace);
        if (stuckTime < settings.timeUntilKill) return;
        enemy.AutoKill(silently: false);
        enemy.Scope.Get<BattleDataCollector>().OnEnemyAutoKilled();
        enemy.Scope.TryGet<KillCountDisplayManager>()?.AddAutoKill(enemy);
    }
}
