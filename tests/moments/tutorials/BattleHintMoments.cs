namespace Moments;

/// <summary>The hints of an episode's first stages, in their order.</summary>
public abstract class BattleHintMoment(int episode, params string[] hints) : RunMoment(episode)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        var pilot = new Pilot(tester);
        foreach (var hint in hints)
        {
            pilot.PlayUntil(() => tester.Get<UiWindowsManager>().Get<BattleHintWindow>()?.Hint.Key == $"hint_{hint}");
            tester.WaitUntil(() => !tester.Get<UiWindowsManager>().IsActive<NotificationsWindow>());
            tester.Film(hint, 1, 0.4f);
        }
    }
}

public sealed class FirstHintsMoment() : BattleHintMoment(0, "move", "fire", "gems");

public sealed class LaterHintsMoment() : BattleHintMoment(1, "run", "danger");
