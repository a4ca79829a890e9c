namespace Levels;

/// <summary>An endless conveyor of pieces that pass along the way its object looks.</summary>
public sealed class InfinityRoad : SceneBehaviour
{
    [Inject] readonly Random random = null!;
    [Inject] readonly ObjectPool pool = null!;

    public SceneObject[] prototypes = [];
    public SceneObject? firstGo;
    public float spawnInterval = 1, lifeTime, speed;
    /// <summary>Relative to the road.</summary>
    public Vector3 startPoint, firstStartPoint;

    /// <summary>Hides the pieces that the scene has laid on the road: they only show its authors where it runs.</summary>
    protected override void Awake() => Node.EnableOrDisableAllChildren(false);

    protected override async void Start()
    {
        for (SpawnPiece(firstGo ?? random.Pick(prototypes), firstStartPoint); ; SpawnPiece(random.Pick(prototypes), startPoint))
            await Wait(spawnInterval);
    }

    void SpawnPiece(SceneObject template, Vector3 from)
    {
        var piece = pool.Get(template, static t => t.Create());
        piece.MoveTo(Node);
        piece.Position = from;
        piece.Active = true;
        piece.Animate(lifeTime, t => piece.Position = from + Vector3.UnitZ * (speed * lifeTime * t)).Then(piece.Release);
    }
}
