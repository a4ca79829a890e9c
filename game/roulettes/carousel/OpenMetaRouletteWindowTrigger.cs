/*
 * Puts a prompt at the carousel and opens MetaRouletteWindow from it. Pressing the prompt's button
 * calls ShowWindowOnInteraction, which hides the prompt and hands Show to the window, so that
 * closing the window brings the prompt back. The prompt reads the module at intervals to switch
 * between button and countdown.
 */
namespace UI.Roulettes;

/// <summary>The carousel at the end of Fun Pier.</summary>
public sealed class OpenMetaRouletteWindowTrigger : InteractionPointWithActivationOnApproach
{
    [Inject] readonly MetaRouletteModule module = null!;

    Ref<MetaRoulettePrompt> prompt;

    public override bool HasSomethingReady => module.HasFreeRoll;

    protected override void Show()
    {
        // Reuses the prompt if the reference still holds one, and otherwise takes it from the
        // container.
        prompt = prompt.Get ?? ui.Show<PromptsContainer>().Get<MetaRoulettePrompt>();
        prompt.Get!.Show(new(PromptPosition, ShowWindowOnInteraction));
    }

    protected override void Hide()
    {
        prompt.Get?.Hide();
        prompt = default;
    }

    protected override void ShowWindowOnInteraction()
    {
        // The countdown is showing then, and there is no board to open.
        if (module.IsRouletteNotReady) return;
        Hide();
        ui.Show<MetaRouletteWindow>(w => w.SetParameters(Show));
        StopPlayerMove();
    }
}

/// <summary>
/// Despite its name, closeCallback is what the prompt's button runs when it is pressed.
/// </summary>
public sealed record MetaRoulettePromptParameters(Vector3 worldPosition, Action closeCallback, Action? showCallback = null)
    : PromptParametersBase(worldPosition, showCallback);

/// <summary>A button while the board has cells left, and after that the time until the next.</summary>
public sealed class MetaRoulettePrompt : PromptBase<MetaRoulettePromptParameters>
{
    [Inject] readonly MetaRouletteModule module = null!;

    readonly Button showButton;
    readonly CountdownView text = new();
    readonly Badge poi = new();

    public MetaRoulettePrompt()
    {
        RefreshEvery = 0.5f;
        this.With(showButton = IconButton(Tone.Blue, "prize_wheel", 150), text, poi);
        showButton.Clicked = () => Parameters.closeCallback();
        text.TimeLeft = () => module.TimeLeft;
    }

    protected override void Refresh()
    {
        text.Active = module.IsRouletteNotReady;
        showButton.Active = !text.Active;
        poi.Mark = module.HasFreeRoll ? "!" : null;
    }
}
