namespace Levels;

/// <summary>Something for the bag that has to be fetched: unlike a coin, it does not come to the hero.</summary>
public sealed class ResourcePickup : LocationObject
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    public required GameResourceBase resource;
    public int count = 1;
    [Names(Asset.Sound)] public string? collectSoundClip;

    protected override void ActivateAction(Player player)
    {
        if (collectSoundClip != null) sounds.Play(collectSoundClip, Position);
        resources.Add(resource, count);
    }
}
