namespace Battle;

// What its template adds to the plain body: more places to be hit, and behaviours of its own.
partial class Enemy
{
    readonly List<Collider> colliders = [];
    readonly List<SceneBehaviour> mbToDisableOnDeath = [];

    void AddParts(Fraction hitAs)
    {
        colliders.Add(AddHitPoint(Template.radius, MathF.Max(Template.height, 2 * Template.radius), hitAs).Collider);
        foreach (var point in Template.additionalHitPoints)
        {
            var ball = Solid.Ball(point.radius);
            // Nobody aims at what cannot be hurt.
            var part = point.noDamagable ? Add(new HitCollider(this, ball, hitAs) { Position = point.at, NoDamagable = true })
                : AddHitPoint(ball, point.at, hitAs);
            colliders.Add(part.Collider);
            NoDamagable |= point.noDamagable;
        }
        foreach (var behaviour in Template.behaviours) Add(behaviour.Copy());
        foreach (var behaviour in Template.mbToDisableOnDeath) mbToDisableOnDeath.Add(Add(behaviour.Copy()));
    }

    void SwitchColliders(bool on)
    {
        foreach (var collider in colliders) collider.Enabled = on;
    }

    void SwitchBehaviours(bool on)
    {
        foreach (var behaviour in mbToDisableOnDeath) behaviour.Enabled = on;
    }
}
