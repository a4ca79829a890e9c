namespace Battle;

// The ways in which it moves besides walking: turning, flying, vanishing.
partial class Enemy
{
    [Inject] readonly Ground ground = null!;
    readonly EnemyFlight flight;

    public bool IsAirborne => flight.IsAirborne;

    /// <summary>The nearest place where one of its size can stand.</summary>
    public Vector3 NearestWalkable(Vector3 place) => ground.Nearest(place with { Y = 0 }, Mover.Clearance);

    /// <summary>One frame's turn towards a point.</summary>
    public void RotateTo(Vector3 target, bool instantly = false)
    {
        Body turnedBody = FindAttachment(Template.overrideTransformToRotate) ?? (Body)this;
        var way = target - turnedBody.WorldPosition;
        if (way.XZ().Length() < 1e-4f) return;
        var wanted = Bearing.Look(Template.canRotateX ? way : way with { Y = 0 });
        if (turnedBody != this) wanted = Quaternion.Inverse(Rotation) * wanted;
        float part = instantly ? 1 : MathF.Min(1, Loop.Delta * (float)EnemyCharacteristics.RotationSpeed);
        turnedBody.Rotation = Quaternion.Normalize(Quaternion.Slerp(turnedBody.Rotation, wanted, part));
    }

    /// <summary>False while it is in the air already. `speed` is how fast the flight's time runs.</summary>
    public bool Jump(Vector3 launchVelocity, float speed, float gravity, Action? onJumpEndCallback = null)
    {
        if (IsAirborne) return false;
        flight.Launch(launchVelocity, speed, gravity, onJumpEndCallback);
        return true;
    }

    /// <summary>It drops from where it is, and nobody is told of a landing.</summary>
    public void CancelJump() => flight.Cancel();

    public override void HandleImpulse(Vector3 impulsePoint, float impactRadius, WeaponBallisticImpulseSettings throwSettings)
    {
        if (!IsActive || !IsAlive || parameters.BallisticsSettings is not { } settings) return;
        double modifier = settings.impulseModifier;
        holder.ProcessParam(ParamType.ImpulseModifier, ref modifier, parameters.MainWeaponCharacteristics);
        if (impactRadius <= 0 || modifier <= 0) return;
        var away = Position - impulsePoint;
        float force = Math.Clamp((float)modifier * (1 - away.Length() * throwSettings.distanceInfluenceFactor / impactRadius), 0, 1);
        var launch = BallisticsUtils.LaunchVelocity(away with { Y = 0 }, force * throwSettings.throwDistance,
            force * throwSettings.throwHeight, settings.dropGravity);
        flight.Launch(launch, settings.dropSpeed, settings.dropGravity, null);
    }

    /// <summary>
    /// Gone for so many seconds, in which nothing of it runs; then it stands at `to`. One that was killed meanwhile stays away.
    /// </summary>
    public async void Vanish(Vector3 to, float seconds, IReadOnlyList<BoosterEffectData> onEndBoosters)
    {
        flight.Reset();
        Active = false;
        await Wait(seconds);
        if (isDead) return;
        Position = NearestWalkable(to);
        Mover.Enabled = true;
        Active = true;
        RotateTo(P.Position, instantly: true);
        AddEffects(onEndBoosters);
    }

    /// <summary>Plays it also while the enemy is away, but not after its death.</summary>
    public async void PlayEffectLater(string? effect, Vector3 place, float seconds)
    {
        if (effect == null) return;
        if (seconds > 0) await Wait(seconds);
        if (!isDead) PlayEffect(effect, place);
    }
}
