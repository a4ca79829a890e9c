namespace Levels;

/// <summary>A box that starts the waves which wait for its name when the hero walks in.</summary>
public sealed class TriggerCollider : SceneBehaviour, IStartWaveTriggerInvoker
{
    [Inject] readonly TriggersResolver triggers = null!;

    public Vector3 size = new(2);
    public bool isRepeatable = true;

    public string TriggerHandlerName => Name;

    protected override void Awake() =>
        Node.Add(new Zone(Solid.Box(size.X, size.Y, size.Z).Standing(), Layers.Player) { Entered = OnEntered });

    void OnEntered(Collider other)
    {
        if (!Alive || other.Node.FindUp<Player>() == null) return;
        triggers.Handle(this);
        if (!isRepeatable) Node.Destroy();
    }
}

/// <summary>Models play another motion while the hero is near.</summary>
public sealed class AnimatorTrigger : SceneBehaviour
{
    [Inject] readonly PlayerFinder playerFinder = null!;

    [InScene<Model>] public string[] animators = [];
    /// <summary>The name of the object around which the radius lies. Without one, or once it is gone, nobody is near.</summary>
    [InScene<Body>] public string? triggerOwner;
    public float triggerRadius = 3;
    /// <summary>The motion.</summary>
    public string enterExitKey = "idle";

    bool inside, plays;

    /// <summary>From the next entry on.</summary>
    public void SetAnimKey(string key)
    {
        if (key != enterExitKey) Play("idle");
        enterExitKey = key;
    }

    /// <summary>At once.</summary>
    public void ChangeAnimKey(string key) => Play(enterExitKey = key);

    protected override void Update(float dt)
    {
        if (Find<Body>(triggerOwner) is not { } middle)
        {
            inside = false;
            if (plays) Play("idle");
            return;
        }
        float far = middle.WorldPosition.FastXZDist(playerFinder.P.Position);
        if (inside ? far <= triggerRadius : far >= triggerRadius) return;
        inside = !inside;
        Play(inside ? enterExitKey : "idle");
    }

    void Play(string motion)
    {
        plays = motion != "idle";
        foreach (var model in FindEach<Model>(animators)) model.Motion = motion;
    }
}

/// <summary>Switches objects, once, when a boss comes near.</summary>
public sealed class ByDistanceToBossActivationTrigger : SceneBehaviour
{
    [Inject] readonly EnemiesContainer enemies = null!;

    public float activateRadius = 3;
    [InScene] public string[] toActivateObjects = [], toDisableObjects = [];

    protected override void Update(float dt)
    {
        for (int i = 0; i < enemies.GetAvailableBosses.Count && Enabled; i++)
        {
            if (DistanceTo(enemies.GetAvailableBosses[i].WorldPosition) >= activateRadius) continue;
            Enabled = false;
            SetActive(toDisableObjects, false);
            SetActive(toActivateObjects, true);
        }
    }
}
