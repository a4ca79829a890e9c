namespace Levels;

/// <summary>A notice in a stage. Its words float over it when the hero first comes near, for as long as it takes to read them.</summary>
public sealed class Notice : InteractionPointBase
{
    const float ReadingTime = 5;

    [Names(Asset.Text)] public required string text;

    Ref<LocalizedTextPrompt> words;
    bool isRead;

    protected override bool CanOpen => !isRead;

    protected override async void Show()
    {
        isRead = true;
        words = ui.Show<PromptsContainer>().Get<LocalizedTextPrompt>();
        words.Get!.Show(new(PromptPosition));
        words.Get!.SetText(text);
        await Wait(ReadingTime);
        Hide();
    }

    protected override void Hide() => words.Get?.Hide();
    protected override void OnDisable() => Hide();
}
