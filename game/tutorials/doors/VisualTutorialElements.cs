namespace Meta.VisualTutorials;

/// <summary>Marks its node as the way into a feature that is to be introduced. `configId` names a VisualTutorialItem.</summary>
public abstract class VisualTutorialElement(string configId) : Component
{
    [Inject] protected readonly UiWindowsManager ui = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly VisualTutorialsModule tutorialsModule = null!;

    public string ConfigId => configId;
    public string Id => Config.id;
    public virtual Lock Lock => Config.@lock;
    public bool IsShown => tutorialsModule.IsShown(Id);
    public bool IsNewUnlock => CanBeIntroduced && tutorialsModule.IsNewUnlock(this);

    /// <summary>There is something to be seen where its icon would land.</summary>
    public virtual bool CanBeIntroduced => true;

    /// <summary>The id of the door through which the player goes to it; null for what is only looked at.</summary>
    public virtual string? Entrance => Id;

    /// <summary>Where its icon flies.</summary>
    public abstract Node Target { get; }

    protected VisualTutorialItem Config => field ??= definitions.TryGet<VisualTutorialItem>(configId)
        ?? throw new InvalidOperationException($"VisualTutorialConfig is not assigned for {GetType().Name} {Node.Name}");

    /// <summary>Done when the window has closed.</summary>
    public abstract Task ShowTutorialWindow();

    protected override void Awake() => _ = Config;

    protected Task Introduce(string name, string icon) => Introduce<VisualTutorialWindowUI>(name, icon);

    protected Task Introduce<TWindow>(string name, string icon) where TWindow : VisualTutorialWindowUI, new()
    {
        var data = new VisualTutorialWindowUI.ShowData(
            name.ToUpperInvariant(), icon, Target, () => tutorialsModule.SaveShownTutorial(this), Config.DescLocalizationKey);
        return ui.Show<TWindow>(w => w.SetParameters(data)).ShowingTutorialTask;
    }
}

public abstract class VisualTutorialElement<T>(string configId, T elementObject) : VisualTutorialElement(configId) where T : Node
{
    public T ElementObject => elementObject;
    public override Node Target => elementObject;
}

/// <summary>A button of the main screen, introduced by its picture and its name.</summary>
public class VisualTutorialButton(string configId, Picture image, string labelKey) : VisualTutorialElement<Picture>(configId, image)
{
    [Inject] readonly ILocalizationManager texts = null!;

    public string LocalizedText => texts.Localize(labelKey);
    public override bool CanBeIntroduced => Node is not HubFeature { Available: false };
    public override Node Target => Node.FindUp<ResourcesHud>()?.WayTo(ElementObject) ?? ElementObject;

    public override Task ShowTutorialWindow() => Introduce(LocalizedText, ElementObject.Art);
}

/// <summary>
/// Something that stands at the dock, with the picture and the name by which it is introduced. The camera goes there and back.
/// </summary>
public sealed class VisualTutorialGameObject(string configId, Body place, string icon, string nameKey)
    : VisualTutorialElement<Body>(configId, place)
{
    const float TripSpeed = 4.5f, TripTime = 0.8f, AdmiringTime = 1, HudAwayScale = 1.5f, HudTime = 0.35f;

    [Inject] readonly ILocalizationManager texts = null!;
    [Inject] readonly Node scene = null!;
    [Inject] readonly Input input = null!;

    /// <summary>It can be entered, and until then it says what it waits for.</summary>
    public bool isRoom = true;

    /// <summary>There is nothing more to come in the story.</summary>
    public bool endsStory;

    public string LocalizationKey => Config.DescLocalizationKey;
    public bool ShowPreviewText => isRoom;
    public override string? Entrance => isRoom ? Id : null;

    public override async Task ShowTutorialWindow()
    {
        var camera = scene.Find<CameraMover>()!;
        var hud = ui.Get<ResourcesHud>()!;
        float speed = camera.Speed;
        camera.Target = ElementObject;
        camera.Speed = TripSpeed;
        hud.HideJoystick();
        _ = hud.AnimateScale(HudAwayScale, HudTime);
        using (ui.Block()) await WaitReal(TripTime);
        await (endsStory ? Introduce<StoryEndWindow>(texts.Localize(nameKey), icon) : Introduce(texts.Localize(nameKey), icon));
        using (ui.Block())
        {
            double admireUntil = Loop.RealTime + AdmiringTime;
            // Ends early when the player steers, or a window opens, as the station's does if she stands on its doormat.
            await Until(() => Loop.RealTime >= admireUntil || !ui.IsHudOnTop || input.Down || input.Move != default);
            camera.Target = null;
            camera.Speed = speed;
            await hud.AnimateScale(1, HudTime);
        }
        hud.ShowJoystick();
    }
}

/// <summary>The window for the door that ends the story, with a ribbon of its own.</summary>
public sealed class StoryEndWindow() : VisualTutorialWindowUI("story_end");
