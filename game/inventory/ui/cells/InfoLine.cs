namespace UI.Inventory;

/// <summary>A name on the left, its value on the right.</summary>
public sealed class InfoLine : Element, IShows<(string Name, string Value)>
{
    readonly Text infoText, countText;

    public InfoLine() => this.Row().Size(Full, 46).With(infoText = Number().Colored(Skin.Pale), Space(), countText = Label());

    public void Show((string Name, string Value) line) => (infoText.Value, countText.Value) = line;
}
