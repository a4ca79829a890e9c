namespace UI.Offers;

/// <summary>A picture and an amount, as special offers and gifts describe what they hold.</summary>
public sealed class OfferRewardVisualView() : Cell(190), IShows<OfferRewardVisual>
{
    public void Show(OfferRewardVisual item) => Show(item.Icon, item.Background, item.Amount.Prettify(item.Amount > 999));
}

static class OfferTexts
{
    /// <summary>Shows `words` as they are, or the text whose key they are.</summary>
    public static void Write(this Text text, string words, bool isKey)
    {
        if (isKey && words != "") text.Say(words);
        else text.Value = words;
    }
}
