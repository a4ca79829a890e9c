using Data.GameResources;

namespace UI;

/// <summary>One amount of a price. It turns red when the player lacks it.</summary>
public sealed class PriceElementView(TextStyle letters) : CurrencyObj(letters)
{
    readonly TextStyle plain = letters;

    public PriceElementView() : this(Skin.Label) { }

    public PriceElementView Setup(IPriceElement element, bool enough) => Show(element.Res, ((long)element.Count).Prettify(), enough);
    public PriceElementView Setup(GameResourceBase resource, int current, bool enough) => Show(resource, current.Prettify(), enough);

    /// <summary>"3/5": what the player has of what he needs.</summary>
    public PriceElementView Setup(GameResourceBase resource, int current, int needed) =>
        Show(resource, $"{current.Prettify()}/{needed.Prettify()}", current >= needed);

    PriceElementView Show(GameResourceBase resource, string amount, bool enough)
    {
        Show(resource, amount);
        Text.Style = enough ? plain : plain.Colored(Skin.Lack) with { Line = Skin.Ink };
        return this;
    }
}
