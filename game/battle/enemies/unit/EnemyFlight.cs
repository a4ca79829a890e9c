/*
 * Moves the enemy itself while it is airborne, with its Walker suspended. Launch stores a start
 * and a velocity, and FixedUpdate works out each position from these and the age. An obstacle, the
 * ground, Cancel or a NaN calls Fall, which restarts the same formula with no launch velocity.
 * From then on Drop also slides the enemy sideways until it lands and Reset hands control back to
 * the Walker.
 */
namespace Battle;

/// <summary>
/// Carries an enemy along an arc, whether it jumped or was thrown. An arc that ends against an obstacle or is cancelled goes on as a fall
/// onto the nearest free ground, so no enemy is left in the air or inside a crate, not even a beaten one.
/// </summary>
sealed class EnemyFlight(Enemy enemy) : Component
{
    const float Clearance = 0.1f, SlideSpeed = 8;

    [Inject] readonly Colliders colliders = null!;
    Vector3 start, launch;
    float age, speed, gravity;
    bool onArc;
    Action? landingCallback;

    public bool IsAirborne { get; private set; }

    /// <summary>
    /// A launch in mid-air replaces the running flight, and the earlier landing callback is then
    /// never called.
    /// </summary>
    public void Launch(Vector3 velocity, float timeFactor, float gravity, Action? onLanding)
    {
        start = enemy.Position;
        launch = velocity;
        age = 0;
        speed = MathF.Max(1, timeFactor);
        this.gravity = gravity;
        landingCallback = onLanding;
        IsAirborne = true;
        onArc = true;
        enemy.Mover.Suspended = true;
    }

    public void Cancel()
    {
        landingCallback = null;
        if (onArc) Fall();
    }

    public void Reset()
    {
        IsAirborne = false;
        onArc = false;
        landingCallback = null;
        enemy.Mover.Suspended = false;
    }

    protected override void FixedUpdate(float dt)
    {
        if (!IsAirborne) return;
        age += dt * speed;
        var from = enemy.Position;
        var to = BallisticsUtils.PointAt(start, launch, gravity, age);
        enemy.UnitAnimator.PlayFallingAnimation(launch.Y < gravity * age);
        if (float.IsNaN(to.LengthSquared()))
        {
            Loop.Log.Error($"Cought NAN while assigning transform.position of enemy {enemy.Name}");
            // Gravity outlives Fall, so a NaN in it would spoil every later step too.
            gravity = 9.81f;
            Fall();
        }
        else if (!onArc) Drop(from, to.Y, dt);
        else if (colliders.Ray(from + Vector3.UnitY * Clearance, to - from, Layers.Obstacles, out _)) Fall();
        else if (to.Y > 0) enemy.Position = to;
        else
        {
            // Stops where the step crosses the ground: from height 2 to -1 it goes 2/3 of the way.
            enemy.Position = from.Y > 0 ? Vector3.Lerp(from, to, from.Y / (from.Y - to.Y)) with { Y = 0 } : from;
            Fall();
            Drop(enemy.Position, 0, dt);
        }
    }

    void Fall()
    {
        start = enemy.Position;
        launch = default;
        age = 0;
        onArc = false;
    }

    void Drop(Vector3 from, float height, float dt)
    {
        var way = (enemy.NearestWalkable(from) - from) with { Y = 0 };
        float far = way.Length(), step = SlideSpeed * dt;
        enemy.Position = (from + (far > step ? way * (step / far) : way)) with { Y = MathF.Max(0, height) };
        if (height > 0 || far > step) return;
        // Taken before Reset clears it, and called last so that it can launch again.
        var callback = landingCallback;
        Reset();
        enemy.UnitAnimator.PlayFallingAnimation(false);
        enemy.UnitAnimator.PlayLandingAnimation();
        callback?.Invoke();
    }
}
