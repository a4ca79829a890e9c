using Engine.World;

namespace Levels;

/// <summary>Pops objects up when the hero comes near, and lets them go when she leaves. A change of mind waits for the motion to end.</summary>
public sealed class ShowWhenPlayerNear : SceneBehaviour
{
    const float FromScale = 0.3f, ScaleTime = 0.4f;

    [Inject] readonly Battle.Player player = null!;

    public float distance;
    public string[] transformsToShow = [];

    Body[] things = [];
    Tween? motion;
    bool shown;

    protected override void Start()
    {
        things = [.. transformsToShow.Select(Find<Body>).OfType<Body>()];
        Resize(0);
    }

    protected override void Update(float dt)
    {
        float away = Vector3.Distance(player.Position, Position);
        if (motion is { Running: true } || (shown ? away <= distance : away >= distance)) return;
        shown = !shown;
        motion = shown ? this.Animate(ScaleTime, Resize, Ease.OutBack) : this.Animate(ScaleTime, t => Resize(1 - t), Ease.InBack);
    }

    void Resize(float share)
    {
        foreach (var thing in things) (thing.Scale, thing.Active) = (new(float.Lerp(FromScale, 1, share)), share > 0.001f);
    }
}
