/*
 * Gives the gear window's section buttons one base that turns three answers, IsShown, IsLocked and
 * HasWork, into visibility, a padlock and a "!" mark. Subclasses take the answers from their door
 * and pass a tap on to its Enter. A button does not watch its door: it keeps the state of the last
 * UpdateButtonView call, which InventoryWindow makes for its buttons in Refresh.
 */
namespace UI.Inventory;

/// <summary>A way from the gear window into one of its sections, with a mark while there is something to do.</summary>
public abstract class MiddleInventoryButton : Element
{
    readonly Button button;
    readonly Picture padlock;
    readonly Badge poi;

    protected MiddleInventoryButton(Tone tone, string nameKey, string icon, float width) => this.With(
        button = new Button(Skin.Button(tone)) { Clicked = ShowWindow }.Size(width, 124).Pad(new(18, 8, 18, 21)).Row(6).With(
            Icon(icon, 62),
            new Text(Skin.Heading.On(tone), nameKey).Wide(Full)),
        padlock = Icon("lock", 64).At(TopRight, -14, -14),
        poi = new Badge());

    protected virtual bool IsShown => true;
    protected virtual bool IsLocked => false;
    protected abstract bool HasWork { get; }

    public void UpdateButtonView()
    {
        Active = IsShown;
        padlock.Active = button.Grey = IsLocked;
        poi.Mark = HasWork ? "!" : null;
    }

    protected abstract void ShowWindow();
}

public sealed class SkinsInventoryButton() : MiddleInventoryButton(Tone.Blue, "heroes_title", "helmet", 300)
{
    [Inject] readonly HeroesDoor crew = null!;

    protected override bool IsShown => crew.IsOpen;
    protected override bool HasWork => crew.HasWork;
    protected override void ShowWindow() => crew.Enter();
}

public sealed class GlueBenchButton() : MiddleInventoryButton(Tone.Blue, "bench_title", "glue", 384)
{
    [Inject] readonly GlueBenchDoor bench = null!;

    /// <summary>
    /// Hidden only while the bench is open but not yet introduced. While it is locked
    /// AwaitsIntroduction is false, so the button shows with its padlock.
    /// </summary>
    protected override bool IsShown => !bench.AwaitsIntroduction;
    protected override bool IsLocked => !bench.IsOpen;
    protected override bool HasWork => bench.HasWork;
    protected override void ShowWindow() => bench.Enter();
}

/// <summary>Newcomers do not see it: it comes, with its padlock, once they have a lucky thing.</summary>
public sealed class ExtraInventoryButton() : MiddleInventoryButton(Tone.Blue, "pockets_title", "pocket", 310)
{
    [Inject] readonly PocketsDoor pockets = null!;

    protected override bool IsShown => pockets.IsOpen || pockets.HasAnyThing;
    protected override bool IsLocked => !pockets.IsOpen;
    protected override bool HasWork => pockets.HasWork;
    /// <summary>
    /// The button has to sit inside a Window, since Enter switches from that window to the pockets.
    /// </summary>
    protected override void ShowWindow() => pockets.Enter(FindUp<Window>()!);
}
