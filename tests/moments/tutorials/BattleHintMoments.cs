/*
 * Lets a pilot play a stage until each expected hint is up, then films it; the sealed moments
 * below only name the stage and its hints.
 */
namespace Moments;

/// <summary>The hints of a stage, in their order.</summary>
public abstract class BattleHintMoment(int episode, int stage, params string[] hints) : RunMoment(episode, stage)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        var pilot = new Pilot(tester);
        foreach (var hint in hints)
        {
            // "move" waits for the key "hint_move". The names must stand in the order in which the
            // stage shows them, since play only goes forward.
            pilot.PlayUntil(() => tester.Get<UiWindowsManager>().Get<BattleHintWindow>()?.Hint.Key == $"hint_{hint}");
            tester.WaitUntil(() => !tester.Get<UiWindowsManager>().IsActive<NotificationsWindow>());
            tester.Film(hint, 1, 0.4f);
        }
    }
}

public sealed class FirstHintsMoment() : BattleHintMoment(0, 1, "move", "fire", "gems");

public sealed class LaterHintsMoment() : BattleHintMoment(1, 1, "run", "danger");

public sealed class HoldOutHintMoment() : BattleHintMoment(5, 3, "hold_out");
