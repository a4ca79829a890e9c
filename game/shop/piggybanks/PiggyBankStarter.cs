namespace UI.PiggyBanks;

/// <summary>
/// Opens the next bank as soon as its turn has come, so that it fills even while its window is held back; that comes up once for each.
/// </summary>
public sealed class PiggyBankStarter(PiggyBanksModule banks, UiWindowsManager windows) : IStartWindow, IStart, ITick
{
    const float Pause = 0.5f;

    float pause;

    public WindowType Type => WindowType.PiggyBankWindow;
    public PopUpRank Rank => PopUpRank.Sale;
    public bool CanShow => !banks.WasShown && banks.ActiveBank != null;

    public Task Show() => windows.Show<PiggyBankWindow>().DisplayTask;

    /// <summary>Not every battle ends with a screen that counts its stages in.</summary>
    void IStart.Start() => banks.CommitProgress(out _);

    void ITick.Tick(float dt)
    {
        if ((pause -= dt) > 0) return;
        pause = Pause;
        banks.TryOpenNext();
    }
}
