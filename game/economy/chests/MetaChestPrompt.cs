/*
 * Stands over a chest in the world and shows either a button to open it or a bubble with the
 * reason it is shut. Refresh asks the lock again at intervals and switches between the two; Click
 * acts on what Refresh last showed. The prompt gives no rewards itself: it hides and leaves the
 * opening to `closeCallback`.
 */
namespace UI.Prompts;

/// <summary>`onTimerOff`: called once, when the chest can be opened. `closeCallback`: called when the player opens it.</summary>
public sealed record MetaChestPromptParameters(
    Vector3 worldPosition, MetaChest metaChest, Action? showCallback = null, Action? closeCallback = null, Action? onTimerOff = null)
        : PromptParametersBase(worldPosition, showCallback);

/// <summary>Opens a chest, or says what it waits for.</summary>
public sealed class MetaChestPrompt : PromptBase<MetaChestPromptParameters>
{
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly ITimeProvider clock = null!;

    readonly Button showButton, chestArea;
    readonly Picture icon;
    readonly Element waiting;
    readonly Text text, countdown;
    /// <summary>
    /// Whether the last refresh found the chest open; it lets Refresh notice the moment of change.
    /// </summary>
    bool wasTimeEnded;

    public MetaChestPrompt() => this.With(
        Stack().Size(0).With(chestArea = new Button(default).Size(150, 130).At(Top, 0, 40)),       // the chest itself can be tapped, too
        showButton = Button(Tone.Green, "chest_open").High(100).Pad(new(20, 8, 26, 21)).With(icon = Icon("key", 56)),
        waiting = new Box(Skin.Bubble with { Radius = 26, LineWidth = 4 }).Column().Pad(new(14, 12, 14, 16)).With(
            text = new Text(Skin.Small with { Wrap = true }).Wide(220),
            countdown = Number().Colored(Skin.Highlight)));

    public Element ChestArea => chestArea;

    protected override void Awake()
    {
        // Time alone can open a lock, so the prompt has to look again by itself, and the countdown
        // has to move.
        RefreshEvery = 0.25f;
        showButton.Clicked = chestArea.Clicked = Click;
    }

    protected override void SetParameters(MetaChestPromptParameters parameters)
    {
        icon.Art = parameters.metaChest.icon;
        // Forgets the chest before, so a new one that is open already still reports it at its
        // first refresh.
        wasTimeEnded = false;
    }

    protected override void Refresh()
    {
        var openLock = Parameters.metaChest.openLock;
        showButton.Active = locks.IsUnlocked(openLock);
        waiting.Active = !showButton.Active;
        // Compares with the refresh before: for shut, shut, open, open the callback runs at the
        // third only. The field must therefore be updated after this line.
        if (showButton.Active && !wasTimeEnded) Parameters.onTimerOff?.Invoke();
        wasTimeEnded = showButton.Active;
        if (wasTimeEnded) return;
        // The "!" rests on a chest without a lock counting as unlocked, which has returned above.
        text.Say(openLock!.DescLocalizationKey);
        countdown.Active = openLock is ByTimeFromFirstStartLock;
        if (openLock is ByTimeFromFirstStartLock timed) countdown.Value = Canvas!.Texts.Write(timed.TimeLeft(clock));
    }

    void Click()
    {
        // Button and chest share this handler, and the chest can be tapped while shut; then the
        // bubble shakes as an answer.
        if (waiting.Active) waiting.Shake();
        else
        {
            Active = false;
            Parameters.closeCallback?.Invoke();
        }
    }
}
