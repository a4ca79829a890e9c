namespace Battle;

/// <summary>
/// An obstacle that shots and blasts of any side wear away. In the end its object is switched off, and the ground where it stood is free.
/// </summary>
public sealed class CrumblingCover : SceneBehaviour
{
    /// <summary>Seconds in which all that hits it counts as one knock: pellets, the ticks of a beam.</summary>
    const float SameKnockSeconds = 0.1f;

    [Inject] readonly Obstacles obstacles = null!;
    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>So many bring it down.</summary>
    public int knocks = 6;
    [Names(Asset.Effect)] public string? knockEffect, endEffect;
    [Names(Asset.Sound)] public string? endSound;

    Collider solid = null!;
    Model? model;
    int knocksLeft;
    double ignoresKnocksUntil;

    public bool IsWithin(Vector3 place, float radius) => Vector3.DistanceSquared(solid.Closest(place), place) <= radius * radius;

    public void Knock()
    {
        if (Loop.GameTime < ignoresKnocksUntil) return;
        ignoresKnocksUntil = Loop.GameTime + SameKnockSeconds;
        bool ends = --knocksLeft <= 0;
        if ((ends ? endEffect : knockEffect) is { } effect) view.Effects.Play(effect, Position);
        if (ends)
        {
            if (endSound != null) sounds.Play(endSound, Position);
            Node.Active = false;
            return;
        }
        model?.Play("knock");
        if (knocksLeft <= knocks / 2) model?.Motion = "worn";
    }

    protected internal override void Check(Action<string> fault)
    {
        if (knocks < 1) fault("a CrumblingCover needs \"knocks\"");
    }

    protected override void Awake()
    {
        solid = Node.Get<Collider>() ?? throw new NotSupportedException("a CrumblingCover stands on something with a box or a radius");
        model = Node.Get<Model>();
        knocksLeft = knocks;
    }

    protected override void OnEnable() => obstacles.Crumbling.Add(this);
    protected override void OnDisable() => obstacles.Crumbling.Remove(this);
}
