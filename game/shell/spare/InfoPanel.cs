namespace UI;

/// <summary>Help within a window: one button shows it, any of the others puts it away.</summary>
public sealed class InfoPanel : Element
{
    public InfoPanel(Button infoBtn, params ReadOnlySpan<Button> backButtons)
    {
        infoBtn.Clicked += () => Active = true;
        foreach (var back in backButtons) back.Clicked += () => Active = false;
        Active = false;
    }
}
