/*
 * Works the dock's interface as a visiting player would, going to whatever calls for attention and
 * collecting what is free. `Walk` goes to the stations and then presses the hub's buttons, calling
 * `Tidy` after each. `Tidy` presses the most inviting button or goes back, over and over, until
 * only the HUD is left. When a visit leads into a battle, it calls `playBattle`, which has to
 * bring the player back to the dock, or `Tidy` will call it again.
 */
using Art;
using UI;
using UI.Hub;

namespace Moments;

/// <summary>A walk round the dock by its marks: it goes where a "!" or NEW shows, and takes what is free. It never pays and watches nothing.</summary>
public sealed class Rounds(Tester tester, Action playBattle)
{
    /// <summary>
    /// A door's limit works in stages: past 150 steps `Tidy` only goes back, and past 300 it gives
    /// up.
    /// </summary>
    const int MostPressesPerDoor = 150, MostPressesPerButton = 8;

    static readonly HashSet<string> gifts =
        ["claim", "scrapbook_stick", "rewards_next", "idle_take", "mail_claim_all", "offers_free", "shop_free", "price_free", "patrol_quick_free", "carousel_free", "dares_draw"];

    /// <summary>What lies behind these is homework.</summary>
    static readonly HashSet<string> desks = ["LostProperty_Spot", "Classes_Spot"];

    UiWindowsManager Windows => tester.Get<UiWindowsManager>();
    bool IsAtTheDock => tester.Game.Scenes.Scene is HubScene && !tester.Get<SceneLoader>().IsLoading;
    /// <summary>
    /// Looked up at each use, because a battle in between replaces the scene and its stations.
    /// </summary>
    DockStation[] Stations => [.. tester.Get<Node>().Find<DockStations>()!.All];

    /// <summary>By station: whether it was seen with its mark, and without.</summary>
    public Dictionary<string, HashSet<bool>> Marks { get; init; } = [];

    public void Walk()
    {
        Tidy();
        // Keeps ids instead of stations, since `Tidy` may play a battle during the walk; each
        // station is then found again by its id, or skipped if it has gone.
        foreach (string spot in Stations.Select(station => station.Spot.Id).Except(desks))
        {
            if (Array.Find(Stations, station => station.Spot.Id == spot) is not { } station) continue;
            // The idle machine and the roulette are visited whenever they are open, even without a
            // mark; other stations need one.
            if (!station.HasPoi && !station.IsNew && !(station.IsOpen && station.Point is Levels.IdleMachine or UI.Roulettes.OpenMetaRouletteWindowTrigger)) continue;
            tester.WalkTo(spot);
            Tidy();
        }

        // The kinds are fixed beforehand, as pressing one button can change which others want
        // attention. Each kind is pressed once at most.
        foreach (var kind in Buttons().Select(button => button.GetType()).Distinct().ToArray())
        {
            if (Buttons().FirstOrDefault(button => button.GetType() == kind) is not { } button) continue;
            tester.Do(button.Find<Button>()!.Click);
            Tidy();
        }
    }

    /// <summary>Takes what the open windows give, and closes them.</summary>
    public void Tidy()
    {
        Dictionary<Button, int> pressed = [];
        // Kept by type, so a tab still counts as seen when its window is closed and built anew.
        HashSet<(Type, Type)> tabsSeen = [];
        for (int step = 0; ; step++)
        {
            tester.Wait(0.6f);
            if (!IsAtTheDock)
            {
                // Being away may just mean loading, so it waits for the scene and looks again
                // before it takes this for a battle.
                tester.WaitForScene();
                if (!IsAtTheDock) playBattle();
                continue;
            }
            NoteMarks();
            if (Windows.IsHudOnTop)
            {
                tester.Await(() => tester.Get<SavesManager>().Save());      // a prize is shown only once it is on the disk
                tester.Wait(0.2f);
            }
            // A blocked HUD is not the end yet: something may still be about to open.
            if (Windows.IsHudOnTop && !Windows.IsBlocked) return;
            // `Month.Sit` catches this kind of exception and counts it as a complaint.
            if (step > 2 * MostPressesPerDoor) throw new TimeoutException($"{Windows.Top} cannot be left");

            var window = Windows.Top!;
            // A tab is pressed once by its type and, during the first 50 steps, once more for each
            // button not pressed before. Gifts may be pressed 8 times, as one button can give
            // repeatedly, and others once. These limits keep a mark that never goes out from
            // holding the loop.
            var next = step > MostPressesPerDoor ? null : Inviting(window).FirstOrDefault(button => button.FindUp<Tab>() is { } tab
                ? tabsSeen.Add((window.GetType(), tab.GetType())) || pressed.TryAdd(button, 1) && step < MostPressesPerDoor / 3
                : (pressed[button] = pressed.GetValueOrDefault(button) + 1) <= (IsGift(button) ? MostPressesPerButton : 1));
            if (next != null) tester.Do(next.Click);
            else tester.Game.Input.Back = true;
        }
    }

    IEnumerable<HubFeature> Buttons() => tester.Game.Canvas.FindAll<HubFeature>()
        .Where(button => button.WantsAttention && button is not (HudDropdown or UI.Inventory.InventoryButton or Heroes.TalentsTab));

    /// <summary>Gifts first, then chests and whatever is marked, the tabs last.</summary>
    static IEnumerable<Button> Inviting(Window window) => window.FindAll<Button>().Where(IsGift)
        .Concat(window.FindAll<RewardPoint>().Where(chest => !chest.ShouldShow).Select(chest => chest.CollectButton))
        .Concat(window.FindAll<Badge>().Where(badge => badge.ActiveInTree).Select(Marked).OfType<Button>().OrderBy(button => button.FindUp<Tab>() != null))
        .Where(button => button is { ActiveInTree: true, Interactable: true } && button.FindUp<AdvertisementContainer>() == null).ToArray();

    /// <summary>A badge lies on its button, or beside it.</summary>
    static Button? Marked(Badge badge) => new[] { badge.Parent!, badge.Parent!.Parent! }
        .SelectMany(holder => holder is Button own ? [own] : holder.FindAll<Button>()).FirstOrDefault(button => button is { ActiveInTree: true, Touchable: true });

    /// <summary>
    /// Goes by the text's key, not by the words shown, so a renamed key must be changed in `gifts`
    /// too.
    /// </summary>
    static bool IsGift(Button button) => button.FindAll<Text>().Any(text => text is { ActiveInTree: true, Key: { } key } && gifts.Contains(key));

    void NoteMarks()
    {
        // Closed stations are not noted, so a spot that never opens is missing from `Marks`.
        foreach (var station in Stations.Where(station => station.IsOpen))
        {
            Marks.TryAdd(station.Spot.Id, []);
            Marks[station.Spot.Id].Add(station.HasPoi || station.IsNew);
        }
    }
}
