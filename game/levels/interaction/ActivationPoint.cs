namespace Levels;

/// <summary>
/// Stand on it, and it starts the waves that wait for its name, switches objects, wakes or removes enemies and drops loot.
/// </summary>
public class ActivationPoint : ProgressInteractionPointBase, IStartWaveTriggerInvoker
{
    [Inject] protected readonly Level level = null!;
    [Inject] readonly TriggersResolver triggers = null!;

    /// <summary>The name of its marker, which pulses up to viewPointSize.</summary>
    [InScene<Body>] public string? viewPoint;
    public float viewPointSize = 3.5f, viewPointScaleDuration = 1;
    public Ease ease = Ease.InOutCubic;

    public bool disableSelfAfterActivation = true;
    [InScene] public string[] gameObjectsToActivate = [], gameObjectsToDeactivate = [];
    [InScene<Enemy>] public string[] enemiesToActivate = [], enemiesToKill = [];

    public DropData? dropData;
    /// <summary>The names of the objects from which and to which the loot flies; without them it falls around the point.</summary>
    [InScene<Body>] public string? dropPoint, toDropPoint;

    public string TriggerHandlerName => Name;

    protected override void Start()
    {
        if (Find<Body>(viewPoint) is not { Scale: var from } marker) return;
        this.Animate(viewPointScaleDuration, t => marker.Scale = Vector3.Lerp(from, new(viewPointSize), t), ease).Loop(Repeat.Yoyo);
    }

    protected override void Activate()
    {
        triggers.Handle(this);
        Switch(gameObjectsToActivate, gameObjectsToDeactivate);
        foreach (var enemy in FindEach<Enemy>(enemiesToActivate)) level.WakeEnemy(enemy);
        foreach (var enemy in FindEach<Enemy>(enemiesToKill)) enemy.AutoKill(silently: false);
        if (dropData != null) Publish(new ResourceDropEvent(dropData, (Find<Body>(dropPoint) ?? Body).WorldPosition,
            Find<Body>(toDropPoint)?.WorldPosition ?? default));
        Node.Active = !disableSelfAfterActivation;
    }
}
