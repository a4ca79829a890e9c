/*
 * Four bundle windows that differ mainly in what they put on the stage. Each constructor builds
 * the fixed layout, and OnShow fills it from the current Offer after the base class has set the
 * stage, the sentence and, for picture windows, the picture. Three of them end in the purchase
 * button, while the last opens another window instead.
 */
namespace UI.BundleOffers;

/// <summary>The player's own face in the frame that is for sale.</summary>
public sealed class FrameBundleWindow : StageBundleWindow<FrameBundleOffer>, ITooltipDataHolder
{
    [Inject] readonly PlayerInfoModule player = null!;
    readonly AvatarView avatar = new(270);
    readonly Text nicknameText = Heading().Plain().Wide(600);
    readonly RewardsGridView rewards = RewardsWell();

    public FrameBundleWindow()
    {
        var frameButton = new Button(default).With(avatar);
        frameButton.Add(new FrameRewardTextTooltipTouchHandler(Add(new FrameRewardTooltipView().Hidden())));
        Stage.Holding(Column(gap: 8).With(frameButton, nicknameText));
        Layout(rewards, PurchaseButton);
    }

    /// <summary>
    /// Read from Offer at each request, so the tooltip follows the offer that is being shown.
    /// </summary>
    ITooltipDataList ITooltipDataHolder.TooltipDataList => Offer.frame.TooltipDataList;

    protected override void OnShow()
    {
        base.OnShow();
        avatar.Show(player.GetAvatar(), Offer.frame.Id);
        nicknameText.Value = player.GetPlayerName();
        rewards.UpdateContents(bundles.GetPreview(Offer));
    }
}

public sealed class MinigunBundleOfferWindow : PictureBundleWindow<MinigunBundleOffer>
{
    readonly OfferShowPlayer showPlayer = new();
    readonly Picture gunOverlay = Icon("glow", 560).Faded(0.8f), gunBlick = Icon("glow", 200).High(800).Turned(-20).Faded(0.8f);

    public MinigunBundleOfferWindow()
    {
        Add(showPlayer);
        Stage.Holding(gunOverlay, Picture.Wide(400), gunBlick);
        Layout(Rewards, PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        // Must come after base.OnShow, which sets this picture to Offer.Icon.
        Picture.Art = Offer.GunIcon;
        gunOverlay.Art = Offer.GunOverlay;
        showPlayer.Play("Minigun_Show", _ => [gunBlick]);
    }
}

public sealed class SetBundleWindow : StageBundleWindow<SetBundleOffer>
{
    readonly Picture bg = Icon("gift", 240), overlay = Icon("gift", 320), fade = Icon("gift", 240);
    readonly RewardsGridView rewards = RewardsWell();

    public SetBundleWindow()
    {
        Stage.Holding(bg.At(Center, -250, -24).Turned(12), fade.At(Center, 250, -24).Turned(-12), overlay);
        Layout(rewards, PurchaseButton);
    }

    protected override void OnShow()
    {
        base.OnShow();
        bg.Art = Offer.bg;
        overlay.Art = Offer.overlay;
        fade.Art = Offer.fade;
        // Null when the offer has no old real-money price, so a value from an earlier offer
        // doesn't remain.
        PurchaseButton.OldInAppId = Offer.oldByRealShopData?.InAppId;
        rewards.UpdateContents(bundles.GetPreview(Offer));
        // Set after UpdateContents, so that the flag reaches the cells that show this offer's
        // rewards.
        foreach (var cell in rewards.Cells) cell.HidesSpecialMark = Offer.DisableSIconInIcons;
    }
}

/// <summary>It sells nothing itself, but leads to the club, where the price is lower meanwhile.</summary>
public sealed class VipPassBundleWindow : PictureBundleWindow<VipPassOffer>
{
    [Inject] readonly UiWindowsManager windows = null!;

    public VipPassBundleWindow()
    {
        // Rewards is not laid out here. It therefore has no parent, and the base OnShow skips
        // filling it.
        Stage.Holding(Picture);
        Layout(Button(Tone.Gold, "offers_to_club", "hub_club", Skin.Heading).Size(620, 140)
            .Do(b => b.Clicked = () => windows.Show<MonthlyCardsWindow>()));
    }
}
