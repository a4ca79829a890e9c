/*
 * Adds the train's developer switches to the cheat sheet and carries them into TrainEnterModule.
 * Start copies the current value of the unlock switch before it listens for changes, and Dispose
 * stops listening.
 */
namespace Meta.TrainEnter;

sealed class TrainCheats(Scope account, TrainEnterModule train, CheatsVariables variables, ICheatService cheats)
    : ICheats, IStart, IDisposable
{
    public void Register(CheatSheet sheet) => sheet.Section("Modes")
        .Variable(variables.UnlockLevelsInTrain)
        .Variable(variables.MaxTrainNumber)
        .Action("All Train Levels", () => cheats.UnlockTrainEpisodes(variables.MaxTrainNumber.Value));

    public void Start()
    {
        Activate(variables.UnlockLevelsInTrain.Value);
        variables.UnlockLevelsInTrain.Changed += Activate;
        account.Listen<TrainUnlockedByCheat>(PassCarriages);
    }

    public void Dispose() => variables.UnlockLevelsInTrain.Changed -= Activate;

    void Activate(bool all) => train.AllCarriageActivated = all;

    void PassCarriages(TrainUnlockedByCheat e)
    {
        // Marks the carriages as won but not paid, so their rewards can still be claimed. Those
        // already won keep their state.
        foreach (int number in train.GetCarriagesNumbers().Where(number => number <= e.MaxTrainNumber)) train.MarkPassedLevel(number);
    }
}
