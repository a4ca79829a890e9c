namespace Levels;

/// <summary>A resource that has to be fetched: unlike a coin, it does not fly to the hero.</summary>
public sealed class ResourcePickup : LocationObject
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    public required GameResourceBase resource;
    public int count = 1;
    [Names(Asset.Sound)] public string? collectSoundClip;
    /// <summary>If named, the pick-up vanishes with this effect when the stage is won.</summary>
    [Names(Asset.Effect)] public string? spoilEffectPrefab;

    protected override void Awake()
    {
        if (spoilEffectPrefab != null) Listen<KillAllEnemyEvent>(_ => Spoil(spoilEffectPrefab));
    }

    protected override void ActivateAction(Player player)
    {
        if (collectSoundClip != null) sounds.Play(collectSoundClip, Position);
        resources.Add(resource, count);
    }

    void Spoil(string effect)
    {
        if (IsShown) view.Effects.Play(effect, Position);
        Node.Destroy();         // also if it is hidden now, or it would come back after its delay
    }
}
