namespace UI.PiggyBanks;

/// <summary>The open bank on the main screen. A full one has no mark: only money opens it.</summary>
public sealed class PiggyBankButton()
    : HubButton(Tone.Green, "piggy_crystals", "hub_piggy", "PiggyBank_Door", PiggyBankVisualTutorialButton.Make)
{
    [Inject] readonly PiggyBanksModule banks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public override bool Available => banks.ActiveBank != null;

    protected override void Open() => windows.Show<PiggyBankWindow>();

    protected override void Refresh()
    {
        base.Refresh();
        if (banks.ActiveBank is { } bank) Sign.Art = bank.piggyBankIconInHud ?? bank.piggyBankIcon;
    }
}

/// <summary>Introduced when the lock of the first bank opens, whatever lock its door names.</summary>
public sealed class PiggyBankVisualTutorialButton(string configId, Picture image, string labelKey)
    : VisualTutorialButton(configId, image, labelKey)
{
    [Inject] readonly GlobalPiggyBankConfig config = null!;

    public override Lock Lock => config.piggyBanks[0].openLock ?? base.Lock;

    public static VisualTutorialButton Make(string configId, Picture image, string labelKey) =>
        new PiggyBankVisualTutorialButton(configId, image, labelKey);

    public override async Task ShowTutorialWindow()
    {
        await Introduce<PiggyBankTutorialWindow>(LocalizedText, ElementObject.Art);
        await ui.WaitWhileIsActive<PiggyBankWindow>();
    }
}

/// <summary>The introduction of the banks, with a second button that leads to the first of them.</summary>
public sealed class PiggyBankTutorialWindow : VisualTutorialWindowUI
{
    [Inject] readonly PiggyBanksModule banks = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    bool shouldDisplay;

    public PiggyBankTutorialWindow() =>
        Choices.With(Button(Tone.Blue, "piggy_show_me").Size(540, 120).Do(confirm => confirm.Clicked = Confirm));

    protected override void OnClose()
    {
        base.OnClose();
        banks.MarkShown();      // a player who has just said "later" must not see the bank's window right after
        if (shouldDisplay) windows.Show<PiggyBankWindow>();
    }

    void Confirm()
    {
        shouldDisplay = Choices.Alpha > 0;      // a button that is still invisible can't have been chosen
        HandleBackButton();
    }
}
