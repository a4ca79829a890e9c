/*
 * Shows the train's window in two conditions, each set up through TrainEnterModule before the
 * window is seen. The first moment claims one carriage's reward, scrolls to the engine and plays;
 * the second clears all carriages and looks at the round after that.
 */
namespace Moments;

public sealed class NightTrainMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        var train = tester.Get<TrainEnterModule>();
        // Marked before the walk, so that a reward is waiting when CLAIM is tapped.
        train.MarkPassedLevel(1);
        tester.WalkTo("NightTrain_Spot");
        tester.Wait(1.2f);
        tester.Snap("waiting");
        tester.Tap("CLAIM");
        tester.TakeRewards();
        tester.Wait(1);
        tester.Snap("next");
        tester.Drag(tester.Find<TrainEnterWindow>(), new(0, -3600), seconds: 0.4f);
        tester.Wait(1.5f);
        tester.Snap("engine");
        tester.Game.Input.Enter = true;
        tester.Wait();
        new Pilot(tester).PlayFor(7);
    }
}

public sealed class NightTrainAgainMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        var train = tester.Get<TrainEnterModule>();
        foreach (int number in train.GetCarriagesNumbers())
        {
            train.MarkPassedLevel(number);
            // Each carriage is passed, claimed and its rewards taken before the next one, so that
            // no reward screens pile up.
            tester.Do(() => train.TryClaimRewards(number));
            tester.TakeRewards();
        }
        // Comes after the loop, so this win is reported when all carriages are already claimed.
        train.OnCarriageWon(1);
        tester.Open<TrainEnterWindow>();
        tester.Wait(1.2f);
        tester.Snap("round");
        tester.Tap(tester.Find<InfoButton>());
        tester.Wait();
    }
}
