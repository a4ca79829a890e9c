namespace UI.NoAds;

/// <summary>How the offer ended: closed, declined with its button, or bought.</summary>
public enum ReceiveSource { None = 0, ByAds = 1, ByReal = 2 }

/// <summary>Offers the end of advertisements, before a rewarded one or after several unasked ones. The game waits for the answer.</summary>
public sealed class NoAdsOfferWindow : PanelWindow, IPausable
{
    [Inject] readonly NoAdsModule module = null!;
    [Inject] readonly PauseManager pauses = null!;

    readonly NoAdsSaleShopElement buyButton;
    readonly Text declineText;
    ReceiveSource answer;

    public NoAdsOfferWindow()
    {
        Frame("no_ads_title", width: 880).With(
            new NoAdsPitch(),
            buyButton = new NoAdsSaleShopElement().Size(560, 140),
            AdsButton = Button(Tone.Blue).Size(560, 124).With(declineText = new Text(Skin.Label.On(Tone.Blue))));
        CloseOnTapBeside();
    }

    protected override Layer Layer => Layer.Popup;

    /// <summary>Goes on without buying.</summary>
    public Button AdsButton { get; }

    /// <summary>Done however the window is closed.</summary>
    public Task<ReceiveSource> ShowingNoAdsOfferTask => Answer();

    /// <summary>`declineKey`: what the button says that goes on without buying.</summary>
    public void SetParameters(string declineKey) => declineText.Say(declineKey);

    protected override void Awake()
    {
        buyButton.Bought = () => Close(ReceiveSource.ByReal);
        AdsButton.Clicked = () => Close(ReceiveSource.ByAds);
    }

    protected override void OnShow()
    {
        answer = ReceiveSource.None;
        buyButton.Kind = module.GetActualNoAdsWindowInMeta();
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);
    protected override void HandleEnterKey() => AdsButton.Click();

    void Close(ReceiveSource source)
    {
        answer = source;
        Close();
    }

    async Task<ReceiveSource> Answer()
    {
        await DisplayTask;
        return answer;
    }
}

/// <summary>Explains the end of advertisements in a picture and three lines.</summary>
sealed class NoAdsPitch : Element
{
    public NoAdsPitch() => this.Wide(Full).Column(gap: 20).With(
        Stack().Size(300).With(
            Icon("rays", 620).Tinted(0xFFF4C8).Faded(0.4f).Do(rays => rays.Add(new RotateUI(8))),
            Icon("no_ads", 290)),
        Heading("no_ads_promise").Wide(Full).Colored(Skin.Highlight),
        Well().Wide(Full).Pad(24).Column(gap: 12).With(Line("no_ads_at_once"), Line("no_ads_unasked"), Line("no_ads_limits")));

    static Element Line(string key) => Row(gap: 16).Wide(Full).With(Icon("check", 52), Body(key).Wide(Full).Aligned(Align.Left));
}
