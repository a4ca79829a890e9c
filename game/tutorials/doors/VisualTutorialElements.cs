using Data.Locks;
using UI.VisualTutorials;

namespace Meta.VisualTutorials;

/// <summary>Marks its node as the way into a feature that is to be introduced. `configId` names a VisualTutorialItem.</summary>
public abstract class VisualTutorialElement(string configId) : Component
{
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly VisualTutorialsModule tutorialsModule = null!;
    [Inject] readonly UiWindowsManager ui = null!;

    public string Id => Config.id;
    public virtual Lock Lock => Config.@lock;
    public bool IsShown => tutorialsModule.IsShown(Id);

    protected VisualTutorialItem Config => field ??= definitions.TryGet<VisualTutorialItem>(configId)
        ?? throw new InvalidOperationException($"VisualTutorialConfig is not assigned for {GetType().Name} {Node.Name}");

    /// <summary>Done when the window has closed.</summary>
    public abstract Task ShowTutorialWindow();

    protected override void Awake() => _ = Config;

    protected Task Introduce(string name, string icon, Node target)
    {
        var data = new VisualTutorialWindowUI.ShowData(name, icon, target, () => tutorialsModule.SaveShownTutorial(this), Config.DescLocalizationKey);
        return ui.Show<VisualTutorialWindowUI>(w => w.SetParameters(data)).ShowingTutorialTask;
    }
}

public abstract class VisualTutorialElement<T>(string configId, T elementObject) : VisualTutorialElement(configId) where T : Node
{
    public T ElementObject => elementObject;
}

/// <summary>A button of the main screen, introduced by its picture and its name.</summary>
public class VisualTutorialButton(string configId, Picture image, string labelKey) : VisualTutorialElement<Picture>(configId, image)
{
    [Inject] readonly ILocalizationManager texts = null!;

    public string LocalizedText => texts.Localize(labelKey);

    public override Task ShowTutorialWindow() => Introduce(LocalizedText.ToUpperInvariant(), ElementObject.Art, ElementObject);
}

/// <summary>Something that stands at the dock. It has no picture of its own to be introduced by, so it names one.</summary>
public sealed class VisualTutorialGameObject(string configId, Engine.World.Body place, string icon) : VisualTutorialElement<Engine.World.Body>(configId, place)
{
    [Inject] readonly ILocalizationManager texts = null!;

    public override Task ShowTutorialWindow() => Introduce(texts.Localize(Config.Id + "_title").ToUpperInvariant(), icon, ElementObject);
}
