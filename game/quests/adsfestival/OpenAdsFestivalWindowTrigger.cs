/*
 * Shows a prompt while the player is near, and opens the fair's window from it. The trigger hands
 * its own ShowWindowOnInteraction to the prompt, whose button calls it back.
 */
namespace UI.Quests;

/// <summary>The telly at the dock, which opens the fair.</summary>
public sealed class OpenAdsFestivalWindowTrigger : InteractionPointWithActivationOnApproach
{
    [Inject] readonly AdsFestivalModule module = null!;

    Ref<AdsFestivalPrompt> prompt;

    protected override void Show()
    {
        prompt = ui.Show<PromptsContainer>().Get<AdsFestivalPrompt>();
        prompt.Get!.Show(new(PromptPosition, ShowWindowOnInteraction));
    }

    protected override void Hide()
    {
        prompt.Get?.Hide();
        prompt = default;
    }

    protected override void ShowWindowOnInteraction()
    {
        // Checked here too, because the button's state is only as recent as the prompt's last
        // Refresh.
        if (!module.CanShow) return;
        ui.Show<AdFestivalWindow>();
        StopPlayerMove();
    }
}

/// <summary>
/// The trigger passes its window-opening method as closeCallback, so that is what a click runs;
/// showCallback stays null.
/// </summary>
public sealed record AdsFestivalPromptParameters(Vector3 worldPosition, Action closeCallback, Action? showCallback = null)
    : PromptParametersBase(worldPosition, showCallback);

public sealed class AdsFestivalPrompt : PromptBase<AdsFestivalPromptParameters>
{
    [Inject] readonly AdsFestivalModule module = null!;

    readonly Button showButton;
    readonly Badge poi = new();

    public AdsFestivalPrompt()
    {
        RefreshEvery = 0.5f;
        this.With(showButton = IconButton(Tone.Blue, "telly", 150), poi);
        showButton.Clicked = () =>
        {
            Parameters.closeCallback();
            Hide();
        };
    }

    protected override void Refresh()
    {
        showButton.Interactable = module.CanShow;
        poi.Mark = module.ShouldShowPoi ? "!" : null;
    }
}
