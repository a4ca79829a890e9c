/*
 * Checks the window that presents rewards, and the chest at the dock that uses it. Show queues a
 * showing on the game's loop with a callback for when the player has seen it, and Page reads the
 * cells that are on screen at that moment. The tests step through pages with Wait and Back and
 * compare the order of pages and callbacks.
 */
namespace Tests.Game.Economy;

public class RewardsWindowTests : EconomyTest
{
    UiWindowsManager Windows => Game.Get<UiWindowsManager>();
    IRewardCellData[] Page =>
        [.. Windows.Get<RewardsWindow>()!.FindAll<ResourceItemView>().Where(cell => cell.Alive).Select(cell => cell.Data!)];

    void Show(IEnumerable<IRewardCellData> rewards, Action seen) =>
        Game.Host.Loop.Do(() => Windows.Show<RewardsWindow>(w => w.SetParameters(rewards, seen)));

    /// <summary>
    /// Of the 22 rewards the one with count 0 is left out, and the other 21 come in pages of 10, 8
    /// and 3. The empty showing has no page, yet its callback waits for its turn after the first.
    /// </summary>
    [Fact]
    public void Showings_take_turns_page_by_page_and_each_calls_back_once()
    {
        List<string> story = [];
        Show([.. Enumerable.Repeat(Reward(Weapon), 19), Reward(Coins, 5), Reward(Crystals, 0), Reward(Sandwich, 2)],
            () => story.Add("first"));
        Show([], () => story.Add("empty"));
        Show([Reward(Energy, 3)], () => story.Add("last"));
        Game.Tester.Back();         // while the cells arrive, this only brings them
        while (Windows.IsActive<RewardsWindow>())
        {
            Game.Tester.Wait(2);
            story.Add($"{Page.Length}");
            Game.Tester.Back();
        }
        Assert.Equal(["10", "8", "3", "first", "empty", "1", "last"], story);
    }

    [Fact]
    public void Nobody_waits_in_vain()
    {
        int calls = 0;
        Show([], () => calls++);
        Assert.Equal((1, false), (calls, Windows.IsActive<RewardsWindow>()));
        // Hiding all windows from outside, without paging through, must still call back.
        Show(Enumerable.Repeat(Reward(Weapon), 9), () => calls++);
        Game.Host.Loop.Do(Windows.HideAll);
        Assert.Equal(2, calls);
    }

    [Fact]
    public void The_chest_at_the_dock_gives_what_it_shows_once_and_the_next_one_waits_for_its_time()
    {
        Game.Tester.Tap("Open");
        Game.Tester.Wait(2);
        var shown = Page.Select(reward => (reward.Id, reward.Count)).ToArray();
        Assert.Contains((Crystals, 50), shown);

        // The window is still open here, so the reward must have been given and saved before the
        // player dismisses it. Equal counts also prove that it was given only once.
        Game = Game.Restart();
        Assert.All(shown, reward => Assert.Equal(reward.Count, Ledger.Count(reward.Id)));
        var chests = Game.Get<MetaChestsModule>();
        Assert.Null(chests.Claim(Game.Get<DefinitionsProvider>().Get<MetaChest>("Welcome_Chest")));
        // The following chest exists already but cannot be claimed until its time is up, which is
        // the case after the 21 minutes below.
        Assert.Null(chests.Claim(chests.Next!));
        Game.Later(TimeSpan.FromMinutes(21));
        var claims = Record<RewardsClaimedEvent>();
        Game.Tester.Tap("Open");
        Game.Tester.Wait(2);
        Assert.Equal("OpenMetaChest", Assert.Single(claims).source);
    }
}
