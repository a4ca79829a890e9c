namespace Levels;

/// <summary>
/// `closeBuyCallback`: whether the safe was bought, and whether by an advertisement. As the window closes, it gets false for both.
/// </summary>
public sealed record OpenSafeWindowParameters(
    PriceData.PriceElement price, Action<bool, bool> closeBuyCallback, string TitleKey, string descKey, string Icon, int count);

/// <summary>Opens the window in which a safe is sold. The feature that has this window adds it to the battle's services.</summary>
public interface ISafeSeller
{
    void Offer(OpenSafeWindowParameters safe);
}

/// <summary>A safe in a level. It is offered when the player taps its prompt, not when the hero comes near.</summary>
public sealed class OpenSafePoint : SealedPoint<IconPrompt>
{
    [Names(Asset.Picture)] public string icon = "coin";
    public required PriceData.PriceElement price;
    [Names(Asset.Text)] public string titleLocKey = "GoldSafe_title", descLocKey = "GoldSafe_desc";

    protected override void Present(IconPrompt prompt) => prompt.Show(new(PromptPosition, icon, showCallback: null, Offer));

    void Offer()
    {
        Node.Scope.Get<ISafeSeller>().Offer(new(price, OnClosed, titleLocKey, descLocKey, icon, CountSealed()));
        StopPlayerMove();
    }

    void OnClosed(bool bought, bool byAd)
    {
        Hide();
        if (!bought) return;
        Switch(openWhenBuy, hideWhenBuy);
        Enabled = false;
    }
}
