/*
 * Fills the popup for the tapped talent and, on the button, asks the tree module to upgrade that
 * talent's column. SetupAndShow stores the cell and column that UpgradeAndClose uses, so it has to
 * come first. A successful upgrade is tracked, heard and seen on the cell, while a refused one may
 * lead to a gold offer.
 */
namespace UI.AccountProgression;

/// <summary>Tells what a talent does, and sells it when it is the next.</summary>
public sealed class TreeConfirmationWindow : TreePopup
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;
    [Inject] readonly ShortageOffers shop = null!;
    readonly Text title, description, note;
    readonly PriceDataView price;
    readonly Button upgrade;
    TreeType column;
    Element cell = null!;

    public TreeConfirmationWindow()
    {
        ContentPanel.With(
            title = Heading().Wide(Full),
            description = Kit.Body().Wide(Full),
            price = new PriceDataView(Skin.Heading),
            note = Small().Colored(Skin.Highlight),
            upgrade = Button(Tone.Gold, "talents_learn", letters: Skin.Heading).Size(400, 120).Do(b => b.Clicked = UpgradeAndClose));
        price.PayButton = upgrade;
    }

    public void SetupAndShow(Element beside, TemplateData node, TreeType treeType)
    {
        cell = beside;
        column = treeType;
        var progress = tree.GetCurrProgress(column);
        bool bought = tree.IsBought(column, node), next = progress.Next == node;
        title.Say(node.template.TitleKey);
        description.Say(node.template.DescKey, node.ShownValue.Written());
        price.Setup(node.price);
        price.Active = !bought;
        // Upgrade receives only the column, so the button shows only for the column's next talent;
        // for another node it would buy something other than what the text describes.
        upgrade.Active = next && progress.Available;
        note.Active = !upgrade.Active;
        // A learnt talent says so, the next one names the level it waits for, and later ones point
        // to the order. With the button visible this text is hidden.
        note.Say(bought ? "talents_learnt" : next ? "talents_needs_level" : "talents_in_order", progress.NextLevel);
        ShowBeside(beside);
    }

    void UpgradeAndClose()
    {
        Active = false;
        if (!tree.Upgrade(column))
        {
            // Only the first price entry is compared with the soft currency. A missing next talent
            // or an empty price list fails the pattern, and nothing is offered.
            if (tree.GetCurrProgress(column).Next?.price.price is [var first, ..] && first.res == currencies.softCurrency)
                shop.Offer<GoldOfferWindow>();
            return;
        }
        analytics.TrackEvent("skillTreeTalentUnlocked",
            ("accountLevel", tree.MaxAvailableLvlSection), ("treeType", column), ("talentNumber", tree.GetProgress(column)));
        sounds.Play("Upgrade_Snd");
        cell.Punch(0.3f);
    }
}
