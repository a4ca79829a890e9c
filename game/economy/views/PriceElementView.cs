namespace UI;

/// <summary>One amount of a price. It turns red when the player lacks it.</summary>
public sealed class PriceElementView(TextStyle letters) : CurrencyObj(letters)
{
    readonly TextStyle plainStyle = letters;
    readonly uint ownedColor = Skin.Mix(letters.Top, letters.Line, 0.35f);

    public PriceElementView() : this(Skin.Label) { }

    /// <summary>Of "3/5" only the 3 turns red.</summary>
    public bool splitByColors { get; init; }
    /// <summary>The format of the first number, such as "x{0}".</summary>
    public string format { get; init; } = "{0}";

    public PriceElementView Setup(IPriceElement element, bool enough) => Show(element.Res, ApplyFormat(element.Count), enough);
    public PriceElementView Setup(GameResourceBase resource, int current, bool enough) => Show(resource, ApplyFormat(current), enough);

    /// <summary>"3/5": what the player has, and what is needed. The second number stands out more.</summary>
    public PriceElementView Setup(GameResourceBase resource, int current, int needed) =>
        ShowBoth(resource, current, needed, current >= needed);

    public PriceElementView Setup(IPriceElement element, int current, bool enough) => ShowBoth(element.Res, current, element.Count, enough);

    string ApplyFormat(long count) => ApplyFormat(count.Prettify());
    string ApplyFormat(string count) => format == "{0}" ? count : string.Format(format, count);

    PriceElementView ShowBoth(GameResourceBase resource, int current, long needed, bool enough)
    {
        string owned = ApplyFormat(current.PrettifyOf(needed));
        if (enough) owned = owned.Colorize(ownedColor);
        else if (splitByColors) owned = owned.Colorize(Skin.Lack);
        return Show(resource, $"{owned}/{needed.Prettify()}", enough || splitByColors);
    }

    PriceElementView Show(GameResourceBase resource, string amount, bool isPlain)
    {
        Show(resource, amount);
        Text.StaysColored = !isPlain;
        Text.Style = isPlain ? plainStyle : plainStyle.Colored(Skin.Lack) with { Line = Skin.Ink };
        return this;
    }
}
