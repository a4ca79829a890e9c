using Moments;
using Tests.Game.Economy;

namespace Tests.Game.Events;

/// <summary>A player for whom festivals are held, on the days that the test says.</summary>
public abstract class FestivalTest : EconomyTest
{
    protected Tester Tester => Game.Tester;

    protected string[] Letters =>
        [.. Game.Get<LocalMailModule>().GetLocalMails()
            .Select(mail => string.Join(", ", mail.Items!.Select(item => $"{item.count} {item.id![..^4]}")))];

    protected void Do(Action work) => Tester.Do(work);
    protected void Begin(int month = 12, int day = 1) => Visit(new(FestiveMoment.Year, month, day, 12, 0, 0), isFirst: true);

    /// <summary>`look` gets the account before the dock is built.</summary>
    protected void ComeBackOn(int month, int day, int years = 0, Action<Scope>? look = null) =>
        Visit(new(FestiveMoment.Year + years, month, day, 12, 0, 0), isFirst: false, look);

    /// <summary>The player stands at the dock meanwhile, and closes what comes up.</summary>
    protected void SkipDays(double days)
    {
        Game.Later(TimeSpan.FromDays(days));
        Tester.CloseAllPopUps();
        Tester.WaitForScene();
        Tester.CloseAllPopUps();
    }

    void Visit(DateTime today, bool isFirst, Action<Scope>? look = null)
    {
        Game = Game.Restart(new Visitor(today, isFirst, look));
        Tester.CloseAllPopUps();
    }

    sealed class Visitor(DateTime today, bool isFirst, Action<Scope>? look) : FestiveMoment(today, HubScene.Everyday)
    {
        public override void Prepare(Scope account)
        {
            if (isFirst) base.Prepare(account);
            look?.Invoke(account);
        }

        public override void Play(Tester tester) { }
    }
}
