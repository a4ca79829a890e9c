using Battle;
using Meta.GameResources;
using Services;

namespace Moments;

sealed class ServicesFigure : Figure
{
    public override void Measure(string content)
    {
        new TermsMoment().Start(content, game =>
        {
            var services = game.Application.Get<ServicesManager>();
            game.Frame(0.016f);
            Print("services started in the first frame", $"{services.Services.Count(service => service.State != ServiceState.Null)}");
            double seconds = Time(() => game.Loop.Do(() => services.InitializeServices()));
            int frames = 0;
            for (; !services.IsInitialzied; frames++) seconds += Time(() => game.Frame(0.016f));
            Print("starting all services", $"{seconds * 1000:0.0} ms and {frames} more frames (cold only when it is measured alone)");
        });
        new FirstStepsMoment().Start(content, game =>
        {
            var tester = new Tester(game);
            new FirstStepsMoment().Enter(tester);
            var kill = new EnemyKilledEvent(tester.Spawn("Snapper", 0, -5), null, null, Silently: false);
            var coin = new GameResourceCountChanged(tester.Get<Data.GameResources.GlobalCurrencySettings>().softCurrency, 1, 1);
            Print("telling everybody of a kill", $"{Cost(() => game.Loop.Events.Publish(kill)).Bytes} bytes");
            Print("telling everybody of a coin", $"{Cost(() => game.Loop.Events.Publish(coin)).Bytes} bytes");
        });
    }
}
