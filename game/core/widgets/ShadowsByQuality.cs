namespace UI;

/// <summary>
/// For a crowded window: below high quality, the boxes that it has at first throw no shadows. Letters keep their outline, or they could not
/// be read.
/// </summary>
public sealed class ShadowsByQuality : Component
{
    [Inject] readonly IGameSettingsProvider settings = null!;

    protected override async void Start()
    {
        if (settings.Quality >= GraphicQuality.High) return;
        await EndOfFrame();         // its first refresh has made the cells by then
        foreach (var box in Node.FindAll<Box>()) box.IsShadowless = true;
    }
}
