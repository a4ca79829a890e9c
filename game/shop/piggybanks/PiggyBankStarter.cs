namespace UI.PiggyBanks;

/// <summary>
/// Opens the next bank as soon as its turn has come, so that it fills even while its window has to wait. Each bank's window
/// opens by itself once at most.
/// </summary>
public sealed class PiggyBankStarter(PiggyBanksModule banks, UiWindowsManager windows) : IStartWindow, IStart, ITick
{
    const float LookEvery = 0.5f;

    float untilLook;

    public WindowType Type => WindowType.PiggyBankWindow;
    public PopUpRank Rank => PopUpRank.Sale;
    public bool CanShow => !banks.WasShown && banks.ActiveBank != null;

    public Task Show() => windows.Show<PiggyBankWindow>().DisplayTask;

    /// <summary>Counts in the stages of the last battle, because not every battle ends with a screen that does.</summary>
    void IStart.Start() => banks.CommitProgress(out _);

    void ITick.Tick(float dt)
    {
        if ((untilLook -= dt) > 0) return;
        untilLook = LookEvery;
        banks.TryOpenNext();
    }
}
