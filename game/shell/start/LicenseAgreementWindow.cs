namespace Core;

/// <summary>The terms, shown once in front of the title. Only the button that starts the game, or Enter, accepts them.</summary>
public sealed class LicenseAgreementWindow : Window
{
    [Inject] readonly Machine machine = null!;
    [Inject] readonly ContactConfig contact = null!;

    readonly Element panel;
    readonly Text terms;
    readonly Button playBtn, privacyPolicyBtn;

    public LicenseAgreementWindow() => this.With(
        panel = Panel().Column(gap: 28).Pad(new(36, 44, 36, 52)).Wide(920).At(Bottom, 0, 130).With(
            Heading("terms_title"),
            Well().Wide(Full).Pad(28).With(terms = Body("terms_text").Wide(Full)),
            privacyPolicyBtn = Button(Tone.Blue, "terms_policy").Wide(480),
            playBtn = Button(Tone.Gold, "terms_play", letters: Skin.Hero).Size(600, 170)));

    /// <summary>With a host, the terms say which data is sent to it.</summary>
    public void SetParameters(Uri? host)
    {
        if (host != null) terms.Say("terms_text_host", host.Authority);
    }

    public Task AwaitPlayClick() => DisplayTask;

    protected override void Awake()
    {
        playBtn.Clicked = Close;
        privacyPolicyBtn.Active = contact.privacyPolicyUrl != null;
        privacyPolicyBtn.Clicked = () => machine.Open(contact.privacyPolicyUrl!);
    }

    protected override void HandleEnterKey() => Close();
    protected override void HandleBackButton() { }
    protected override void Appear() => panel.ComeFrom(0, -120, 0.3f);
    protected override Tween Vanish() => this.FadeTo(0, 0.15f);
}
