namespace UI;

/// <summary>An amount of a resource beside its picture, which stays coloured on a grey button to tell which resource it is.</summary>
public class CurrencyObj : IconWithText
{
    public CurrencyObj(TextStyle letters) : base(letters) => Icon.StaysColored = true;

    /// <summary>Shows the whole number, not abbreviated, and in the same colour whether or not the player can pay.</summary>
    public void Setup(IPriceElement element) => Show(element.Res, element.Count.ToString());

    protected void Show(GameResourceBase resource, string amount)
    {
        Active = true;
        Icon.Art = resource.Icon;
        Text.Value = amount;
    }
}
