namespace Levels;

/// <summary>
/// A notice in a stage. Its words float over it when the hero first comes near, for as long as it takes to read them. They pale where she
/// stands behind them.
/// </summary>
public sealed class Notice : InteractionPointBase
{
    const float ReadingTime = 5, HeroSize = 110, AlphaOverHero = 0.45f;

    [Names(Asset.Text)] public required string text;

    [Inject] readonly View view = null!;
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

    protected override void LateUpdate(float dt)
    {
        if (words.Get is not { } prompt) return;
        var gap = Vector2.Abs(view.ToCanvas(Player.Position + Vector3.UnitY) - prompt.CanvasPosition) - prompt.Size / 2;
        prompt.Alpha = Math.Clamp(MathF.Max(gap.X, gap.Y) / HeroSize, AlphaOverHero, 1);
    }

    protected override void Hide() => words.Get?.Hide();
    protected override void OnDisable() => Hide();
}
