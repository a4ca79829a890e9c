namespace UI;

/// <summary>An amount of a resource, beside its picture, which is known by its colours: they stay on a button that is shut.</summary>
public class CurrencyObj : IconWithText
{
    public CurrencyObj(TextStyle letters) : base(letters) => Icon.StaysColored = true;

    /// <summary>Every digit of it, whatever the player has.</summary>
    public void Setup(IPriceElement element) => Show(element.Res, element.Count.ToString());

    protected void Show(GameResourceBase resource, string amount)
    {
        Active = true;
        Icon.Art = resource.Icon;
        Text.Value = amount;
    }
}
