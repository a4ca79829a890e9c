using Moments;
using Tests.Game.Economy;

namespace Tests.Game.Quests;

/// <summary>A new player at noon on a Monday, whatever day the test runs on.</summary>
public abstract class QuestTest : EconomyTest
{
    protected QuestTest() => Game.Later(Clock.GetWeekStart().AddDays(7.5) - Clock.GetTime());

    protected ITimeProvider Clock => Game.Get<ITimeProvider>();
    protected Scope Dock => Game.Host.Scenes.Scope;

    /// <summary>What each letter holds.</summary>
    protected string[] Letters =>
    [
        .. Game.Get<LocalMailModule>().GetLocalMails()
            .Select(mail => string.Join(", ", mail.Items!.Select(item => $"{item.count} {item.id![..^4]}"))),
    ];

    protected static IProgressableData Row(IEnumerable<IProgressableData> rows, string id) => rows.Single(row => row.Id == id);

    protected void SkipDays(double days) => Game.Later(TimeSpan.FromDays(days));

    /// <summary>As a player's tap would, within the game's loop.</summary>
    protected void Do(Action work) => Game.Tester.Do(work);

    /// <summary>Ends the game, and starts it again so many days later.</summary>
    protected void ComeBack(double days, Action<Scope>? prepare = null)
    {
        var then = Clock.GetTime().AddDays(days);
        Game = Game.Restart(new Returning(then, prepare), at: then);
    }

    sealed class Returning(DateTime now, Action<Scope>? prepare) : Moment
    {
        public override void Prepare(Scope account)
        {
            account.Get<ITimeProvider>().SyncTime(SystemTimer.GetTicks(), now);
            prepare?.Invoke(account);
        }

        public override void Play(Tester tester) { }
    }
}
