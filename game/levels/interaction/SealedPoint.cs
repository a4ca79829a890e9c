namespace Levels;

/// <summary>
/// The base of all points that open a part of a level: the objects that they switch, and the enemies that they let loose.
/// </summary>
public abstract class SealedPoint : OpenFullScreenInteractionPointBase
{
    [InScene] public string[] openWhenBuy = [], hideWhenBuy = [];
    [InScene<Enemy>] public string[] enemiesToActivate = [], enemiesToKill = [];

    /// <summary>How much the pick-ups behind it give together.</summary>
    public int CountSealed() => FindEach<Node>(openWhenBuy).SelectMany(node => node.FindAll<PlacedPickUp>()).Sum(pickUp => pickUp.Count);

    protected void ReleaseEnemies()
    {
        if (Node.Scope.TryGet<EnemiesContainer>() == null) return;
        foreach (var enemy in FindEach<Enemy>(enemiesToActivate)) Node.Scope.Get<Level>().WakeEnemy(enemy);
        foreach (var enemy in FindEach<Enemy>(enemiesToKill)) enemy.AutoKill(silently: false);
    }
}

/// <summary>A point that shows a prompt of this kind while the hero is near, and may say above it how much lies behind it.</summary>
public abstract class SealedPoint<TPrompt> : SealedPoint where TPrompt : PromptBase, new()
{
    const float CountTextHeight = 1.4f;

    /// <summary>If set, CountSealed floats above the prompt, written into this text.</summary>
    [Names(Asset.Text)] public string? textFormat;

    Ref<TPrompt> prompt;
    Ref<LocalizedTextPrompt> countText;

    protected abstract void Present(TPrompt prompt);

    protected sealed override void Show()
    {
        var prompts = ui.Show<PromptsContainer>();
        prompt = prompts.Get<TPrompt>();
        Present(prompt.Get!);
        if (textFormat == null) return;
        countText = prompts.Get<LocalizedTextPrompt>();
        countText.Get!.Show(new(PromptPosition + Vector3.UnitY * CountTextHeight));
        countText.Get!.SetText(textFormat, $"{CountSealed()}");
    }

    protected sealed override void Hide()
    {
        prompt.Get?.Hide();
        countText.Get?.Hide();
        prompt = default;
        countText = default;
    }

    protected override void OnDisable() => Hide();
}
