namespace Moments;

/// <summary>Steps for moments with introductions: of the doors, of a new episode, and by the hand that points.</summary>
public static class Newcomer
{
    /// <summary>
    /// Marks all doors as introduced, which also opens their stations, whatever their locks ask for. Those in `except` ("Notes" for
    /// Notes_Door) are marked as not introduced.
    /// </summary>
    public static void KnowDoors(this Scope account, params string[] except)
    {
        var all = account.Get<DefinitionsProvider>();
        string[] unknown = [.. except.Select(door => all.Get<VisualTutorialItem>(door + "_Door").id)];
        foreach (var door in all.GetAllOf<VisualTutorialItem>())
            if (!unknown.Contains(door.id)) account.Get<VisualTutorialsModule>().SaveShown(door.id);
        var state = account.Get<VisualTutorialsState>();
        state.unlocked.ExceptWith(unknown);
        state.opened?.ExceptWith(unknown);
        state.SetChanged();
    }

    /// <summary>Reads an introduction and closes it.</summary>
    public static void MeetDoor(this Tester tester, string nameKey)
    {
        try
        {
            tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>, what: $"the introduction of {nameKey}");
        }
        catch (TimeoutException late)
        {
            throw new TimeoutException(late.Message + (tester.Get<VisualTutorialsStarter>().NotYetEntered is { } before
                ? $": that waits until the {before} has been entered, or for the next battle"
                : ": is its lock shut, is it known, did CloseAllPopUps close it, "
                    + "or did two other pieces of news come first in this visit (LoadMeta begins another)?"));
        }
        tester.Wait(1.6f);
        string name = tester.Game.Canvas.Texts[nameKey].ToUpperInvariant();
        tester.Find<Text>(text => text.Value == name, $"{name}: another door is introduced before it");
        tester.Snap("door");
        tester.Tap("GOT IT");
        tester.WaitUntil(() => !tester.Get<UiWindowsManager>().IsActive<VisualTutorialWindowUI>());
        tester.Wait(0.05f);
        tester.WaitUntil(() => !tester.Get<UiWindowsManager>().IsBlocked);
    }

    /// <summary>If the map has opened with a new episode's prizes, waits for them and closes them.</summary>
    public static void SeeThePrizes(this Tester tester)
    {
        var windows = tester.Get<UiWindowsManager>();
        tester.WaitUntil(() => !windows.IsBlocked);
        if (!windows.IsActive<UnlockPreview>()) return;
        tester.Wait(1.6f);
        tester.Snap("prizes");
        tester.Tap("GOT IT");
        tester.WaitUntil(() => !windows.IsActive<UnlockPreview>() && !windows.IsBlocked);
    }

    /// <summary>Taps where the hand points, so many times.</summary>
    public static void FollowHand(this Tester tester, int taps)
    {
        var guide = tester.Find<GuideWindow>();
        while (taps-- > 0)
        {
            tester.WaitUntil(() => guide.Target != null);
            tester.Wait(0.4f);
            tester.Snap("hand");
            tester.Tap(guide.Target!);
        }
    }

    public static void ExpectNoHand(this Tester tester)
    {
        tester.Wait(2);
        if (tester.Find<GuideWindow>().Target is { } target) throw new InvalidOperationException($"the hand points to {target}");
    }

    /// <summary>Closes what is open, until the dock or an introduction is in front.</summary>
    public static void BackToTheDock(this Tester tester)
    {
        var windows = tester.Get<UiWindowsManager>();
        for (int i = 0; i < 12 && !windows.IsHudOnTop && windows.Top is UnlockPreview or not VisualTutorialWindowUI; i++)
        {
            if (windows.Top is ContinueWindow waiting) tester.Tap(waiting);          // Escape would pause there
            else tester.Back();
        }
    }
}
