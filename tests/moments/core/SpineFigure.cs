/*
 * Times saving and scene loading in a running hub, five rounds each, and prints milliseconds.
 */
namespace Moments;

/// <summary>What saving and changing scenes cost. How long the start takes, the game writes into its log.</summary>
sealed class SpineFigure : Figure
{
    public override void Measure(string content) => new HubMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait();
        var states = tester.Get<MetaCore>().States;
        var saves = tester.Get<SavesManager>();
        var run = game.Scenes.Scope.Outer!;
        var (saving, _) = Cost(() =>
        {
            // States are marked as changed anew in each round, so that every save has them to
            // write. Blocking on the task brings the writing into the measured time.
            foreach (var state in states) (state.State as StateBase)?.SetChanged();
            saves.Save().Wait();
        }, times: 5);
        Print($"saving all {states.Count} states", $"{saving * 1000:0.0} ms until the disk has them");
        var (opening, _) = Cost(() =>
        {
            game.Scenes.Load(new HubScene(), run);
            game.Frame(1 / 60f);
        }, times: 5);
        Print("opening the hub's scope and building the hub", $"{opening * 1000:0.0} ms");
    });
}
