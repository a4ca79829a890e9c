namespace Levels;

/// <summary>Models play another motion while the hero is near.</summary>
public sealed class AnimatorTrigger : SceneBehaviour
{
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    [InScene<Model>] public string[] animators = [];
    /// <summary>The name of the object around which the radius lies. Without one, or once it is gone, nobody is near.</summary>
    [InScene<Body>] public string? triggerOwner;
    public float triggerRadius = 3;
    /// <summary>The motion that the models play while the hero is near.</summary>
    public string enterExitKey = "idle";
    /// <summary>Heard each time the hero comes near.</summary>
    [Names(Asset.Sound)] public string? enterSound;

    bool inside, isPlaying;

    /// <summary>Sets the motion that begins when the hero next comes near.</summary>
    public void SetAnimKey(string key)
    {
        if (key != enterExitKey) Play("idle");
        enterExitKey = key;
    }

    /// <summary>Sets the motion, and begins it at once.</summary>
    public void ChangeAnimKey(string key) => Play(enterExitKey = key);

    protected override void Update(float dt)
    {
        if (Find<Body>(triggerOwner) is not { } middle)
        {
            inside = false;
            if (isPlaying) Play("idle");
            return;
        }
        float distance = middle.WorldPosition.FastXZDist(playerFinder.P.Position);
        if (inside ? distance <= triggerRadius : distance >= triggerRadius) return;
        inside = !inside;
        Play(inside ? enterExitKey : "idle");
        if (inside && enterSound != null) sounds.Play(enterSound, middle.WorldPosition);
    }

    void Play(string motion)
    {
        isPlaying = motion != "idle";
        foreach (var model in FindEach<Model>(animators)) model.Motion = motion;
    }
}
