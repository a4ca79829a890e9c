namespace Levels;

/// <summary>
/// Makes one model of all that stands still below its object when the scene starts. For many small things that are in sight together: none
/// of them can be moved, switched or left out of a picture by itself afterwards.
/// </summary>
public sealed class RealTimeStaticBatching : SceneBehaviour
{
    const int MostCornersOfSmallMesh = 299;

    public bool skipMeshesWhichCanBeBatchedByDynamicBatching;

    protected override void Start() => CombineInternal();

    public void CombineInternal()
    {
        var models = Node.FindAll<Model>().Where(model => StaticBatch.CanJoin(model) && !IsSkipped(model)).ToList();
        Loop.Log.Info($"RealStatic batching now batch {models.Count} objects");
        StaticBatch.Combine(models, Body);
    }

    bool IsSkipped(Model model) => skipMeshesWhichCanBeBatchedByDynamicBatching && StaticBatch.CornerCount(model) <= MostCornersOfSmallMesh;
}
