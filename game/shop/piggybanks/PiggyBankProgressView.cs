namespace UI.PiggyBanks;

/// <summary>
/// Shows what a battle has put into the bank, which is counted in already; then the bank flies to its place on the screen behind.
/// </summary>
public sealed class PiggyBankProgressView : Window
{
    const float DelayDuration = 0.6f, FillDuration = 1, MoveDuration = 0.5f;

    [Inject] readonly AudioPlayer sounds = null!;

    readonly PiggyBankGauge gauge = new();
    readonly Element content;
    readonly Picture flyingIcon;
    readonly Text title;
    Element target = null!;
    Action landed = null!;

    public PiggyBankProgressView() => this.With(
        content = Stack().Fill().With(
            new Box(Skin.Dim with { FaceAlpha = 0.96f }).FillScreen(),
            Column(gap: 40).At(Center, 0, 80).With(title = new Text(Skin.Hero), gauge),
            Number("tap_to_continue").Colored(Skin.Pale).At(Bottom, 0, 120)),
        new Button(default) { Clicked = Close }.FillScreen(),
        flyingIcon = Icon("hub_piggy", 400).Hidden());

    /// <summary>`landed` is called when the bank has arrived at `iconTransform` and disappears from this window.</summary>
    public void SetParameters(PiggyBank bank, int countBefore, Element iconTransform, Action landed)
    {
        target = iconTransform;
        this.landed = landed;
        flyingIcon.Art = bank.piggyBankIcon;
        title.Say(bank.TitleLocalizationKey);
        gauge.Show(bank, countBefore, DelayDuration, FillDuration);
    }

    protected override void OnShow() => this.Sequence().Wait(DelayDuration).Call(() => sounds.Play("PiggyFill_Snd"));
    protected override void HandleEnterKey() => Close();

    protected override Tween? Vanish()
    {
        flyingIcon.Active = true;
        flyingIcon.CanvasPosition = gauge.Pig.CanvasPosition;
        content.Active = false;
        flyingIcon.ScaleTo(target.Size.X / flyingIcon.Size.X, MoveDuration);
        return this.Sequence().Append(flyingIcon.FlyTo(target.CanvasPosition, MoveDuration)).Call(landed);
    }
}

/// <summary>The bank in a corner of a battle's last screen, if that battle has put something into it.</summary>
public sealed class PiggyBankIcon : RunInterludeView
{
    [Inject] readonly PiggyBanksModule banks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button button;
    readonly Picture icon;
    bool hasGained;

    public PiggyBankIcon()
    {
        RefreshEvery = 0.25f;
        this.Size(150).At(TopRight, 32, 32).With(button = new Button(default).Fill().Hidden().With(icon = Icon("hub_piggy", 150)));
        button.Clicked = () => windows.Show<PiggyBankWindow>();
    }

    /// <summary>Counts the battle's stages into the bank, and shows that if the bank has gained something.</summary>
    public override async Task Play()
    {
        if (!banks.CommitProgress(out int before) || banks.ActiveBank is not { } bank) return;
        icon.Art = bank.piggyBankIcon;
        await windows.Show<PiggyBankProgressView>(w => w.SetParameters(bank, before, this, Land)).DisplayTask;
    }

    void Land()
    {
        hasGained = true;
        RefreshSoon();
    }

    protected override void Refresh() => button.Active = hasGained && banks.ActiveBank != null;
}
