/*
 * Times fifty packs twice in a row, so that the first round, which also makes the rewards window,
 * can be compared with a second one.
 */
namespace Moments;

sealed class PacksFigure : Figure
{
    public override void Measure(string content) => new LostPropertyBoxMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.CloseAllPopUps();
        var packs = tester.Get<PremiumPackModule>();
        tester.Get<GameResourcesModule>().Add("Crystals_Res", 100_000);
        // Five purchases of ten, within a single Do.
        double Fifty() => Time(() => tester.Do(() =>
        {
            for (int purchase = 0; purchase < 5; purchase++) packs.TryOpen(10);
        }));
        Print("fifty packs, in tens, for the first time, with making the rewards window", $"{Fifty() * 1e3:0.0} ms");
        Print("the next fifty", $"{Fifty() * 1e3:0.0} ms");
    });
}
