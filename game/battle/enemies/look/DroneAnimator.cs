/*
 * Eases a roll angle towards one set by sideways speed and turns the model's body by it, while the
 * base class still runs the clips.
 */
namespace Battle;

/// <summary>An animator that leans its body into the way it flies across the screen.</summary>
public sealed class DroneAnimator : EnemyAnimator
{
    readonly Enemy enemy;
    readonly Body body;
    readonly float tilt;
    float roll;

    public DroneAnimator(Enemy enemy, Model model, DroneAnimatorData data) : base(enemy, model, data)
    {
        this.enemy = enemy;
        body = model.Body;
        tilt = data.tilt;
    }

    protected override void FixedUpdate(float dt)
    {
        roll = float.Lerp(roll, -enemy.Mover.Velocity.X * tilt, MathF.Min(1, dt * (float)enemy.EnemyCharacteristics.RotationSpeed));
        // Undoing the enemy's turn keeps the lean about the world's Z axis: 4 m/s along X at tilt
        // 5 aims at -20 degrees.
        body.Rotation = Quaternion.CreateFromAxisAngle(
            Vector3.Transform(Vector3.UnitZ, Quaternion.Inverse(enemy.Rotation)), float.DegreesToRadians(roll));
    }
}
