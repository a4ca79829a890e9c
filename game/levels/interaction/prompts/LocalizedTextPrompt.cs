namespace UI.Prompts;

/// <summary>A few words, or a countdown.</summary>
public sealed class LocalizedTextPrompt : PromptBase<PromptParametersBase>
{
    [Inject] readonly ILocalizationManager texts = null!;

    readonly Text text;

    public LocalizedTextPrompt() =>
        this.With(new Box(Skin.Chip).Pad(new(26, 10, 26, 14)).With(text = new(Skin.Label with { Wrap = true })));

    public void SetText(string key) => text.Say(key);

    /// <summary>Without a key, or a text for it, the value stands alone.</summary>
    public void SetText(string? key, string value)
    {
        if (string.IsNullOrWhiteSpace(key) || texts.IsLocalizedTextEmpty(key)) text.Value = value;
        else text.Say(key, value);
    }
}
