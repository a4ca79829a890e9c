namespace Battle;

/// <summary>
/// The pace of a walking enemy, with a sprint now and then if its kind has one. The time until the next sprint is kept while the enemy is
/// in another state.
/// </summary>
sealed class BurstMovement(Enemy enemy)
{
    readonly EnemyCharacteristics characteristics = enemy.EnemyCharacteristics;
    float timePassed;
    bool isBursting, announced;

    /// <summary>Sets the speed for this frame. False when it cannot move at all.</summary>
    public bool Step(float moveSpeedModifier = 1)
    {
        if (enemy.Parameters.MoveSpeed <= 0)
        {
            DontMove();
            return false;
        }
        if (characteristics.CanBurst) UpdateBurst();
        enemy.SetPace(isBursting ? enemy.Parameters.MoveSpeedInBurst
            : enemy.Parameters.MoveSpeed * (characteristics.CanBurst ? 1 : moveSpeedModifier));
        return true;
    }

    public void DontMove()
    {
        isBursting = false;
        timePassed = 0;
        enemy.Mover.Speed = 0;
    }

    void UpdateBurst()
    {
        timePassed += enemy.Loop.Delta;
        if (isBursting) announced = false;
        else if (!announced && characteristics.MoveSpeedBurstCooldown - timePassed <= characteristics.BeforeBurstVfxTime)
        {
            enemy.PlayEffect(characteristics.BurstVfx, enemy.Position);
            announced = true;
        }
        if (timePassed > (isBursting ? characteristics.MoveSpeedBurstDuration : characteristics.MoveSpeedBurstCooldown))
        {
            isBursting = !isBursting;
            timePassed = 0;
        }
    }
}
