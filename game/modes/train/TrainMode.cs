/*
 * Starts battles for the train's carriages and reports wins back to TrainEnterModule. The
 * carriage's number travels in the run's entry as trainIndex, from which the stage title and
 * OnRunWon read it.
 */
namespace Modes;

public sealed class TrainMode(TrainEnterModule train, BattleEntry battles) : BattleMode(EpisodeType.TrainEnter, RewardSource.TrainEnter)
{
    public bool TryStart(int carriageNumber)
    {
        // Both tests are needed: when all carriages are won, CanStart(0) is true, and only the
        // missing carriage data refuses the engine.
        if (!train.CanStart(carriageNumber) || train.GetCarriageData(carriageNumber).Carriage is not { EpisodeConfig: var episode })
            return false;
        var entry = new RunEntry(Type, episode) { trainIndex = carriageNumber };
        return battles.TryStart(new(episode.leveling is [var foes, ..] ? entry.At(foes) : entry));
    }

    public override string StageTitle(BattleRunData run, Level level, ITexts texts) =>
        texts.Fill("trainLevelData_Title", run.Entry.trainIndex);

    public override void OnRunWon(BattleRunData run)
    {
        if (run.Entry.trainIndex is { } carriageNumber) train.OnCarriageWon(carriageNumber);
    }

    public override Task Reopen(UiWindowsManager windows) => windows.Show<TrainEnterWindow>(w => w.ImmediateScroll = true).DisplayTask;
}
