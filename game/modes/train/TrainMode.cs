namespace Modes;

public sealed class TrainMode(TrainEnterModule train, BattleEntry battles) : BattleMode(EpisodeType.TrainEnter)
{
    public bool TryStart(int carriageNumber)
    {
        if (!train.CanStart(carriageNumber) || train.GetCarriageData(carriageNumber).Carriage is not { EpisodeConfig: var episode }) return false;
        return battles.TryStart(new(Type, episode)
        {
            Fill = run =>
            {
                run.trainIndex = carriageNumber;
                if (episode.leveling is [var foes, ..]) run.SetDifficulty(foes);
            },
        });
    }

    public override string StageTitle(BattleRunData run, Level level, ITexts texts) => string.Format(texts["trainLevelData_Title"], run.trainIndex);

    public override void OnRunWon(BattleRunData run)
    {
        if (run.trainIndex is { } carriageNumber) train.OnCarriageWon(carriageNumber);
    }

    public override Task Reopen(UiWindowsManager windows) => windows.Show<TrainEnterWindow>(w => w.ImmediateScroll = true).DisplayTask;
}
