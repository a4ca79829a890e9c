/*
 * Builds the window's panel in the constructor: picture, text, a sideways row of rewards and two
 * buttons. The fields are assigned inside the tree, and Awake, OnShow and Refresh then work on
 * them.
 */
namespace UI.FirstPurchase;

partial class FirstPurchaseWindow
{
    /// <summary>
    /// Has no cells until OnShow hands it the module's rewards.
    /// </summary>
    readonly Rows<IRewardCellData, FirstOfferResourceItemView> views = new();
    /// <summary>
    /// Both are built here; Refresh picks the one to show by the gift's status.
    /// </summary>
    readonly Button goToShopBtn, claimRewardBtn;
    readonly Picture rays;
    readonly Text text;

    public FirstPurchaseWindow()
    {
        PanelContent = Frame("first_purchase_title", width: 900).With(
            Stack().Size(320).With(
                rays = Icon("rays", 760).Tinted(Skin.Highlight).Faded(0.45f),
                Icon("glow", 520).Tinted(Skin.Highlight).Faded(0.6f),
                Icon("first_gift", 320)),
            text = Body().Wide(Full),
            Well().Wide(Full).Pad(28).With(new Overflow(views.Row(gap: 28), sideways: true).Wide(Full)),
            goToShopBtn = Button(Tone.Gold, "shop_go", "shop", Skin.Heading).Size(560, 136),
            claimRewardBtn = Button(Tone.Green, "claim", letters: Skin.Title).Size(560, 136));
        CloseOnTapBeside();
    }

    protected Element PanelContent { get; }
}

/// <summary>A reward in the windows of first offers, which bring their cells in one by one.</summary>
public sealed class FirstOfferResourceItemView() : ResourceItemView(210);
