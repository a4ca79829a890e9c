/*
 * Measures what it costs to ask the winter festival's modules for their state, in a game started
 * from BathtubBattleMoment's account and date.
 */
namespace Moments;

sealed class FestivalsFigure : Figure
{
    public override void Measure(string content) => new BathtubBattleMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        FestiveMoment.Arrive(tester);
        var season = tester.Get<SeasonEventModule>();
        var christmas = tester.Get<ChristmasModule>();
        var quests = tester.Get<ChristmasQuestsModule>();
        var pass = tester.Get<ChristmasBattlePassModule>();
        var pairs = tester.Get<MatchTwoModule>();
        var tub = tester.Get<SeaBattleModule>();
        var (seconds, bytes) = Cost(
            () => _ = season.HasNews | christmas.IsOn | quests.ShouldShowPoi | pass.ShouldShowPoi | pairs.ShouldShowPoi | tub.ShouldShowPoi,
            times: 3000);
        Print("the winter's schedule and all its marks, asked once", $"{seconds * 1e6:0.00} µs, {bytes} bytes");
    });
}
