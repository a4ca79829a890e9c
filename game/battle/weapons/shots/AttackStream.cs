namespace Battle;

/// <summary>What is seen and heard of a spray or a beam. It stays at the muzzle, and goes by itself when that is gone.</summary>
public sealed class AttackStream : Body
{
    readonly StreamTemplate template;
    Battlefield battlefield = null!;
    Ref<Body> muzzle;
    AngleAttackDirectionBehaviour? angle;
    Countdown nextEffect, nextSound;

    AttackStream(StreamTemplate template)
    {
        this.template = template;
        if (template.shape != null) Add(new Model(template.shape) { HidesNobody = true });
    }

    /// <summary>For a spray: 1 at the reach for which its effect was drawn.</summary>
    public float Size { get; set; }
    /// <summary>For a beam: metres from the muzzle to its end.</summary>
    public float Length { get; set; }

    /// <summary>Without an `angle` it points where the muzzle does.</summary>
    public static AttackStream Show(Battlefield battlefield, StreamTemplate template, Body muzzle, AngleAttackDirectionBehaviour? angle)
    {
        var stream = battlefield.Pool.Get(template, static t => new AttackStream(t));
        stream.battlefield = battlefield;
        stream.muzzle = muzzle;
        stream.angle = angle;
        stream.Size = 1;
        stream.Length = 0;
        stream.nextEffect = default;
        stream.nextSound = default;
        stream.Active = true;
        stream.Follow(muzzle);
        return stream;
    }

    protected override void LateUpdate(float dt)
    {
        if (muzzle.Get is not { ActiveInTree: true } from) { Release(); return; }
        Follow(from);
        if (dt == 0) return;
        if (nextEffect.IsOver(dt))
        {
            nextEffect.Add(template.every);
            battlefield.Play(template.effect, null, Position, Forward, Size);
            battlefield.Play(template.endEffect, null, Position + Forward * Scale.Z, -Forward);
        }
        if (!nextSound.IsOver(dt)) return;
        nextSound.Add(template.soundEvery);
        battlefield.Play(null, template.sound, Position);
    }

    void Follow(Body from)
    {
        var forward = angle == null ? Bearing.Facing(from) : Bearing.Along(angle.AttackAngle);
        Position = from.ShownToWorld.Translation + forward * template.start;
        Rotation = Bearing.Look(forward);
        Scale = new(1, 1, MathF.Max(0.01f, Length - template.start));
    }
}
