namespace UI;

/// <summary>An amount of a resource, beside its picture.</summary>
public class CurrencyObj(TextStyle letters) : IconWithText(letters)
{
    /// <summary>Every digit of it, whatever the player has.</summary>
    public void Setup(IPriceElement element) => Show(element.Res, element.Count.ToString());

    protected void Show(GameResourceBase resource, string amount)
    {
        Active = true;
        Icon.Art = resource.Icon;
        Text.Value = amount;
    }
}
