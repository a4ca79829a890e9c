/*
 * Fills the hub's dropdown with offers, opens it and waits until the right number of buttons is
 * visible.
 */
namespace Moments;

/// <summary>More offers than one row holds.</summary>
public sealed class HudDropdownMoment : Moment
{
    public override void Prepare(Scope account) => account.Reach(3);

    public override void Play(Tester tester)
    {
        tester.Wait(0.1f);
        var dropdown = tester.Find<HudDropdown>();      // from the first picture on
        tester.Wait();
        tester.Do(tester.Get<UiWindowsManager>().HideAll);
        var entries = tester.Get<HubEntries>();
        // "a" comes twice but counts once: six different names, less the "b" removed below, leave
        // the five buttons that are waited for.
        foreach (string offer in new[] { "a", "b", "c", "a", "d", "e", "f" })
            entries.Add(offer, new(HubSide.Dropdown, 10, () => new DailyRewardsButton()));
        entries.Remove("b");
        tester.Wait();
        tester.Tap(dropdown);
        tester.WaitUntil(() => tester.Game.Canvas.FindAll<DailyRewardsButton>()
            .Count(button => button.ActiveInTree && button.Parent!.Parent is Box) == 5);
        tester.Wait();
    }
}
