namespace UI.Shop;

/// <summary>Answers a refused payment with a single-offer window, in any scene, but only once the player has met the shop.</summary>
public sealed class ShortageOffers(VisualTutorialsModule doors, DefinitionsProvider definitions, UiWindowsManager windows)
{
    public bool IsShopOpen => doors.IsShown(definitions.Get<VisualTutorialItem>(MetaShopHelper.Door).id);

    /// <summary>It takes the place of the plain exchange, which the refusal may have opened.</summary>
    public void Offer<TWindow>() where TWindow : SingleOfferWindowBase, new()
    {
        if (!IsShopOpen) return;
        windows.Hide<ResourceExchangeWindow>();
        windows.Show<TWindow>();
    }
}
