using Cheats;

namespace Meta.TrainEnter;

sealed class TrainCheats(TrainEnterModule train, CheatsVariables variables) : ICheats, IStart, IDisposable
{
    public void Register(CheatSheet sheet) => sheet.Section("Modes")
        .Variable(variables.UnlockLevelsInTrain)
        .Variable(variables.MaxTrainNumber)
        .Action("All Train Levels", PassCarriages);

    public void Start()
    {
        Activate(variables.UnlockLevelsInTrain.Value);
        variables.UnlockLevelsInTrain.Changed += Activate;
    }

    public void Dispose() => variables.UnlockLevelsInTrain.Changed -= Activate;

    void Activate(bool all) => train.AllCarriageActivated = all;

    void PassCarriages()
    {
        foreach (int number in train.GetCarriagesNumbers().Where(number => number <= variables.MaxTrainNumber.Value)) train.MarkPassedLevel(number);
    }
}
