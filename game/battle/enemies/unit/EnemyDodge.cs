namespace Battle;

/// <summary>Lets an enemy slip away around the hero each time it has lost another share of its health.</summary>
sealed class EnemyDodge(Enemy enemy)
{
    int step;

    public void Reset() => step = 1;

    /// <summary>A dodge that a booster forbids is lost; the next one is tried as usual.</summary>
    public void AfterHit()
    {
        if (!enemy.EnemyCharacteristics.DodgeEnabled || !enemy.IsActive) return;
        var settings = enemy.EnemyCharacteristics.DodgeSettings;
        if (enemy.Health!.CurrentValue >= enemy.Health.MaxValue * (1 - settings.DodgeCap * step)) return;
        step++;
        if (enemy.EffectsHolder.TeleportEnabled) ProcessDodge(settings);
    }

    void ProcessDodge(EnemyCharacteristics.DodgeData settings)
    {
        var offset = (enemy.Position - enemy.P.Position) with { Y = 0 };
        float far = offset.Length();
        if (far > 0 && far >= settings.MinDistanceToModifyDistance) offset *= settings.DistanceModifier / far + 1;
        float turn = float.DegreesToRadians(enemy.Parameters.Random.Happens(0.5f) ? -settings.DodgeVar : settings.DodgeVar);
        var to = enemy.NearestWalkable(enemy.P.Position + Vector3.Transform(offset, Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn)));

        enemy.AddEffects(settings.onStartBoosters);
        enemy.PlayEffect(settings.FromVfx, enemy.Position);
        enemy.PlayEffectLater(settings.ToVfx, to, settings.DelayBeforeVFX);
        enemy.Vanish(to, settings.DelayBeforeSpawn, settings.onEndBoosters);
    }
}
