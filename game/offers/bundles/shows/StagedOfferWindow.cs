/*
 * Builds the poster window for a bundle offer, from which concrete windows derive by naming a
 * show. The constructor lays out all parts once; OnShow fills them from the current Offer and then
 * starts showPlayer. The player asks ElementsOf which elements a ShowPart means, and it also hides
 * and returns closeButton, whose Active state decides whether a tap beside the poster closes the
 * window.
 */
namespace UI.BundleOffers;

/// <summary>
/// An offer as a poster over the whole screen: two slanted bands, somebody on them, and the goods. A show says how they come in.
/// </summary>
public abstract class StagedOfferWindow : BundleOfferWindowBase<BundleOfferBase>
{
    /// <summary>
    /// The title and the timer are turned by the same Slant as the bands, so they stay parallel to
    /// them; change it here for all.
    /// </summary>
    const float BandWidth = 2400, Slant = 5;

    readonly string showId;
    readonly OfferShowPlayer showPlayer = new();
    readonly Rows<IRewardCellData, FirstOfferResourceItemView> rewards = new();
    readonly Box topPanel, bottomPanel;
    readonly Text[] bgTexts = [Strip(170), Strip(-150)];
    /// <summary>
    /// One each for the top band, the bottom band and the button. This is also the order in which a
    /// track's `apart` staggers them.
    /// </summary>
    readonly Picture[] shines = [Shine(1100), Shine(900), Shine(220)];
    readonly Picture rays, character, value;
    readonly Text topText, bottomText;
    readonly Element button, timer;
    readonly Button closeButton;

    /// <summary>`action`: in the place of the purchase button.</summary>
    protected StagedOfferWindow(string showId, Element? action = null)
    {
        this.showId = showId;
        Add(showPlayer);
        // The button's shine lies in an untouchable element, so it takes no taps from the button
        // below it. If `action` is given, PurchaseButton is not placed here, and the base sets it
        // up only if a derived window gives it a parent.
        this.With(
            new Button(default) { Clicked = CloseOnceSeen }.FillScreen(),
            topPanel = Band(760, y: 290).With(rays = Icon("rays", 1700).Faded(0.3f)).With(bgTexts).With(shines[0]),
            bottomPanel = Band(560, y: -350).With(shines[1]),
            character = Icon("gift", 620).At(Center, 0, 250),
            value = Icon("star", 230).At(Center, 380, 400).Turned(-12),
            topText = new Text(Skin.Hero).Wide(900).At(Center, 0, 650).Turned(Slant),
            bottomText = new Text(Skin.Label with { Wrap = true }).Wide(900).At(Center, 0, -195),
            new Overflow(rewards.Row(gap: 28), longest: 1000, sideways: true).At(Center, 0, -410),
            button = Stack().Size(560, 140).At(Center, 0, -660).With(
                action ?? PurchaseButton,
                new Element { Clips = true, Touchable = false }.Fill(new(24, 8, 24, 20)).With(shines[2])),
            timer = Stack().At(Center, 0, 566).Turned(Slant).With(Timer),
            closeButton = IconButton(Tone.Red, "close").At(TopRight, 32, 48));
        closeButton.Clicked = Close;
        // Replaces the style from Band, so that only the top band takes the offer's colour.
        bottomPanel.Style = Skin.Panel;
    }

    protected override void Awake()
    {
        // The base connects the countdown and closes the window when its offer is removed; an
        // override must keep this call.
        base.Awake();
        rays.Spin(7);
    }

    protected override void OnShow()
    {
        base.OnShow();
        topPanel.Style = OfferStage.StyleOf(Offer.offerColor);
        character.Art = Offer.Icon;
        // An offer without a value image has no badge. Its track may still run, on a hidden
        // element.
        value.Active = Offer.valueImage != null;
        value.Art = Offer.valueImage ?? "";
        topText.Say(Offer.TitleLocalizationKey);
        bottomText.Say(Offer.DescLocalizationKey);
        rewards.Show(bundles.GetPreview(Offer));
        // ElementsOf turns the strips on again when a track asks for BgText, so a show without
        // such a track leaves them hidden.
        foreach (var strip in bgTexts) strip.Active = false;
        // Comes last, because a Rewards track takes the cells that the row holds at this moment,
        // which must be those of this offer.
        showPlayer.Play(showId, ElementsOf, closeButton);
    }

    protected override void Appear()
    {
        // Set before the fade, so the window is not seen at full strength first.
        Alpha = 0;
        this.FadeTo(1, 0.2f);
    }

    protected override Tween? Vanish() => this.FadeTo(0, 0.15f);

    static Box Band(float height, float y) =>
        new Box(OfferStage.StyleOf(OfferColor.Blue)) { Solid = true, Clips = true }.Size(BandWidth, height).At(Center, 0, y).Turned(Slant);

    static Text Strip(float y) => new Text(Skin.Hero with { Size = 190, LineWidth = 0 }, "offers_strip").At(Center, 0, y).Faded(0.16f);

    static Picture Shine(float height) => Icon("glow", 190).High(height).Turned(-20).Faded(0.5f).At(Center, 0, 0);

    /// <summary>A tap beside the poster works only once the close button is there: before, it may be meant for the dock.</summary>
    void CloseOnceSeen()
    {
        // There is no second timer: if the show sets no delay, the button is never hidden by it
        // and the tap works at once.
        if (closeButton.Active) Close();
    }

    /// <summary>
    /// Asking for BgText has a side effect: each strip becomes active as the player enumerates it.
    /// A new ShowPart needs a case here, or a show that uses it throws.
    /// </summary>
    IEnumerable<Element> ElementsOf(ShowPart part) => part switch
    {
        ShowPart.BgText => bgTexts.Select(strip => strip.Do(shown => shown.Active = true)),
        ShowPart.TopPanel => [topPanel],
        ShowPart.BottomPanel => [bottomPanel],
        ShowPart.Character => [character],
        ShowPart.TopText => [topText],
        ShowPart.BottomText => [bottomText],
        ShowPart.Value => [value],
        ShowPart.Rewards => rewards.Cells,
        ShowPart.Button => [button],
        ShowPart.Shine => shines,
        ShowPart.Timer => [timer],
        _ => throw new ArgumentOutOfRangeException(nameof(part)),
    };
}

/// <summary>
/// The name must be the id of an OfferShow definition, which is looked up each time the window is
/// shown.
/// </summary>
public sealed class FirstOfferBobWindow() : StagedOfferWindow("FirstOfferBob_Show");

public sealed class FirstOfferGirlWindow() : StagedOfferWindow("FirstOfferGirl_Show");

public sealed class FirstOfferChristmasWindow() : StagedOfferWindow("FirstOfferChristmas_Show");

public sealed class HellDriverBundleWindow() : StagedOfferWindow("HellDriver_Show");
