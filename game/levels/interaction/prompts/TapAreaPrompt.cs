namespace UI;

public sealed record TapAreaParameters(Vector3 worldPosition, Vector2 size, Action tapped) : PromptParametersBase(worldPosition);

/// <summary>Nothing to see: it lets a thing of the world be tapped.</summary>
public sealed class TapAreaPrompt : PromptBase<TapAreaParameters>
{
    readonly Button area;

    public TapAreaPrompt() => this.With(area = new Button(default));

    protected override void SetParameters(TapAreaParameters parameters) =>
        area.Size(parameters.size.X, parameters.size.Y).Clicked = parameters.tapped;
}

public static class TapAreas
{
    /// <summary>`size` is in units of the canvas.</summary>
    public static void MakeTappable(this UiWindowsManager windows, Vector3 place, Vector2 size, Action tapped) =>
        windows.Show<PromptsContainer>().Get<TapAreaPrompt>().Show(new(place, size, tapped));
}
