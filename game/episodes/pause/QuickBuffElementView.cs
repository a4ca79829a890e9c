namespace UI.Battles;

/// <summary>A card of the run, with a star for each time it can be taken.</summary>
public sealed class QuickBuffElementView : Element, IShows<(QuickBuff Buff, int Level)>
{
    const int MostStars = 5;        // cards without a real limit show a number instead

    readonly Box bg;
    readonly Picture icon;
    readonly Rows<bool, StarElement> stars;
    readonly Text count;

    public QuickBuffElementView() => this.Size(156, 172).With(
        bg = new Box(Skin.Card).Size(150).At(Top).With(icon = Icon("star", 116).At(Center, 0, 8)),
        stars = new Rows<bool, StarElement>().Row(-6).At(Bottom),
        count = Number().At(Bottom));

    public void Show((QuickBuff Buff, int Level) card)
    {
        uint color = card.Buff.cardColorTitle;
        bg.Style = Skin.Card with { Top = Skin.Mix(color, Skin.White, 0.3f), Bottom = color, Lip = Skin.Mix(color, Skin.Ink, 0.5f) };
        icon.Art = card.Buff.icon;
        count.Active = card.Buff.maxCountPerSession > MostStars;
        count.Value = $"x{card.Level}";
        stars.Show([.. Enumerable.Range(0, count.Active ? 0 : card.Buff.maxCountPerSession).Select(i => i < card.Level)]);
    }
}

/// <summary>A star that is lit or not.</summary>
public sealed class StarElement : Element, IShows<bool>
{
    readonly Picture star;

    public StarElement() => this.With(star = Icon("star", 36));

    public void Show(bool isActive)
    {
        star.Grey = !isActive;
        star.Tint = isActive ? Skin.White : 0x606888;
    }
}
