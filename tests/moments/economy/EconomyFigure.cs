/*
 * Measures what a change of the resource ledger costs with 40 listeners, and what rolling a
 * chest's rewards costs, in a running hub game.
 */
namespace Moments;

sealed class EconomyFigure : Figure
{
    public override void Measure(string content) => new HubMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait();
        var resources = tester.Get<GameResourcesModule>();
        var applier = tester.Get<RewardsApplier>();
        var definitions = tester.Get<DefinitionsProvider>();

        var sandwich = definitions.Get<GameResourceBase>("Sandwich_Res");
        int[] heard = new int[40];
        // A foreach gives each closure its own `listener`; a for loop's shared counter would end
        // at 40, outside the array.
        foreach (int listener in Enumerable.Range(0, heard.Length))
            tester.Get<EventBroker>().Listen<GameResourceCountChanged>(e => heard[listener] += e.Diff);
        var (seconds, bytes) = Cost(() => resources.Add(sandwich, 1));
        Print("a ledger change with 40 listeners", $"{seconds * 1e6:0.00} µs, {bytes} bytes");

        var chest = definitions.Get<MetaChest>("HighTide_Chest").chestRewards;
        (seconds, _) = Cost(() => applier.PickRandomScaledRewards(chest, RewardSource.OpenMetaChest), times: 5000);
        // Seconds per roll times 1e6 are milliseconds per thousand rolls: 0.000002 s gives 2.00
        // ms. The 5000 is only the sample size.
        Print("a thousand rolls of a chest with 7 picks", $"{seconds * 1e6:0.00} ms");
    });
}
