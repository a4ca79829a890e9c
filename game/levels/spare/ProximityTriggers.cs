/*
 * Two triggers that react to nearness in different ways: `TriggerCollider` waits for its zone to
 * report the hero, while the boss trigger measures distances in every update until it has fired.
 */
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
        // The collider may sit below the hero's node, so the search goes upwards; other bodies are
        // ignored.
        if (!Alive || other.Node.FindUp<Player>() == null) return;
        triggers.Handle(this);
        if (!isRepeatable) Node.Destroy();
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
        // `Enabled` ends the loop after the first boss in range, so two near bosses switch the
        // objects only once.
        for (int i = 0; i < enemies.GetAvailableBosses.Count && Enabled; i++)
        {
            if (DistanceTo(enemies.GetAvailableBosses[i].WorldPosition) >= activateRadius) continue;
            Enabled = false;
            SetActive(toDisableObjects, false);
            // Comes second, so an object named in both lists ends up on.
            SetActive(toActivateObjects, true);
        }
    }
}
