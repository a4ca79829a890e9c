using Art;

namespace Moments;

/// <summary>
/// Takes what the open windows give for nothing, and closes them. `playBattle` is called when one of them has led into a battle.
/// </summary>
public sealed class Gleaner(Tester tester, Action playBattle)
{
    const int MostPressesPerDoor = 150, MostPressesPerButton = 12;

    static readonly HashSet<string> giftKeys =
    [
        "claim", "scrapbook_stick", "rewards_next", "idle_take",
        "mail_claim_all", "offers_free", "shop_free", "price_free", "patrol_quick_free",
        "carousel_free", "dares_draw",
    ];

    /// <summary>Buttons that begin a battle. They are marked while tries are left, and must not be pressed.</summary>
    static readonly HashSet<string> battleKeys = ["episode_start", "supply_run_start"];

    UiWindowsManager Windows => tester.Get<UiWindowsManager>();
    bool IsAtTheDock => tester.Game.Scenes.Scene is HubScene && !tester.Get<SceneLoader>().IsLoading;

    /// <summary>Takes gifts and closes windows until the main screen is free.</summary>
    public void Tidy()
    {
        Dictionary<Button, int> presses = [];
        HashSet<(Type Window, Type Tab)> tabsSeen = [];
        for (int step = 0; !IsFreeAfterAWhile(); step++)
        {
            if (step > 2 * MostPressesPerDoor) throw new TimeoutException($"{Windows.Top} cannot be left");

            var window = Windows.Top!;
            var next = step > MostPressesPerDoor ? null : Inviting(window).FirstOrDefault(button => IsWorthAPress(window, button, step));
            if (next != null) tester.Do(next.Click);
            else tester.Game.Input.Back = true;
        }

        // Presses are counted, because some marks never go off, such as that of an advertisement. Tabs are told by their types, because a
        // tab that is a window is made anew with each press: two would take turns for ever.
        bool IsWorthAPress(Window window, Button button, int step)
        {
            int times = presses[button] = presses.GetValueOrDefault(button) + 1;
            if (button.FindUp<Tab>() is not { } tab) return times <= (IsGift(button) ? MostPressesPerButton : 1);
            return tabsSeen.Add((window.GetType(), tab.GetType())) || times == 1 && step < MostPressesPerDoor / 3;
        }
    }

    /// <summary>Gifts first, then chests and whatever is marked, the tabs last.</summary>
    static IEnumerable<Button> Inviting(Window window) => window.FindAll<Button>().Where(IsGift)
        .Concat(window.FindAll<RewardPoint>().Where(chest => !chest.ShouldShow).Select(chest => chest.CollectButton))
        .Concat(window.FindAll<ProgressRewardView>().Select(milestone => milestone.ClaimButton))
        .Concat(window.FindAll<Badge>().Where(badge => badge.ActiveInTree).Select(Marked).OfType<Button>()
            .OrderBy(button => button.FindUp<Tab>() != null))
        .Where(button => button is { ActiveInTree: true, Interactable: true } && button.FindUp<AdvertisementContainer>() == null)
        .Where(button => !Says(button, battleKeys))
        .ToArray();

    /// <summary>A badge lies on its button, or beside it.</summary>
    static Button? Marked(Badge badge) => new[] { badge.Parent!, badge.Parent!.Parent! }
        .SelectMany(holder => holder is Button own ? [own] : holder.FindAll<Button>())
        .FirstOrDefault(button => button is { ActiveInTree: true, Touchable: true });

    static bool IsGift(Button button) => Says(button, giftKeys);

    static bool Says(Button button, HashSet<string> keys) =>
        button.FindAll<Text>().Any(text => text is { ActiveInTree: true, Key: { } key } && keys.Contains(key));

    bool IsFreeAfterAWhile()
    {
        for (tester.Wait(0.6f); !IsAtTheDock; tester.Wait(0.6f))
        {
            tester.WaitForScene();
            if (!IsAtTheDock) playBattle();
        }
        if (!Windows.IsHudOnTop) return false;

        tester.Await(() => tester.Get<SavesManager>().Save());      // a prize is shown only once it is on the disk
        tester.Wait(0.2f);
        return Windows.IsHudOnTop && !Windows.IsBlocked;
    }
}
