/*
 * Spins the roulette boards, mostly through their windows, and checks what a roll costs, which
 * cells it claims and when the prizes reach the ledger. A board has 16 cells, and a claimed cell
 * stays claimed until the board is filled again. Tests often claim cells beforehand with
 * `SaveClaimedIndices` to come near the end of a board. `Tester` taps and waits, while the modules
 * are asked for the outcome.
 */
using Moments;
using Tests.Game.Quests;

namespace Tests.Game.Roulettes;

public sealed class BoardTests : QuestTest
{
    Tester Tester => Game.Tester;
    PaidRoulette Board(string id) => Tester.Def<PaidRoulette>(id);

    /// <summary>
    /// However the roll ends, the prizes must arrive in full and once: watched to the end, window
    /// closed in the middle, or game killed and started again.
    /// </summary>
    [Theory]
    [InlineData("watched")]
    [InlineData("closed")]
    [InlineData("killed")]
    public void Ten_spins_cost_ten_and_give_what_their_cells_showed_once(string ending)
    {
        // Ten spins take 300, which leaves the 10 checked at the end.
        Ledger.Add("Soup_Res", 310);
        var module = Game.Get<PaidRouletteModule>();
        var board = Board("Soup_Wheel");
        var window = Tester.OpenBoard<SupplyRunRouletteWindow>();
        // Read before the roll, so that the cells won can be compared with what the player saw in
        // them.
        var shown = Enumerable.Range(0, 16).Select(index => module.GetRewardToShow(board, index).Reward!).ToArray();
        var before = shown.Select(reward => reward.Id).Distinct().ToDictionary(id => id, Ledger.Count);
        Tester.TapRoll(many: true);
        // Nothing is paid yet while the wheel turns.
        Assert.All(before, pair => Assert.Equal(pair.Value, Ledger.Count(pair.Key)));
        Do(Tester.Find<RoulettePanel>().Skip);
        Tester.Wait(0.2f);
        Assert.Single(Tester.Find<RoulettePanel>().Cells, cell => cell.IsClaimed);

        if (ending == "watched") Tester.SkipToTheEnd();
        else if (ending == "closed") Do(window.Close);
        else
        {
            // Saves first, so that the next game finds the roll in the saved state. The old game
            // is disposed only after the new one was made from it.
            Game.Get<SafeFolder>().Flush();
            using var killed = Game;
            Game = killed.AfterKill();
        }
        Tester.Wait(3);

        // Taken again, because after a kill the first module belongs to the old game.
        module = Game.Get<PaidRouletteModule>();
        var won = module.GetClaimedIndices(board.Id).Select(index => shown[index]).ToArray();
        Assert.Equal((10, 10, 10, 0), (won.Length, Ledger.Count("Soup_Res"), module.GetSuperRoulettePoints(), Ledger.Count("Crouton_Res")));
        // Adds up by id, as several cells may hold the same thing.
        Assert.All(before, pair => Assert.Equal(pair.Value + won.Where(r => r.Id == pair.Key).Sum(r => r.Count), Ledger.Count(pair.Key)));
    }

    [Fact]
    public void A_roll_pays_only_for_the_cells_that_are_left_and_an_empty_board_is_filled_again()
    {
        var module = Game.Get<MetaShopRouletteModule>();
        var board = Board("Tombola_Wheel");
        module.SaveClaimedIndices(board.Id, Enumerable.Range(0, 13));
        // The payment is refused, so no cell is given.
        Assert.Empty(module.TryRoll(board, 1, _ => false));
        int paid = 0;
        // Ten are asked for but three are left, so the callback is told to take 3. On the empty
        // board it takes nothing more, and `paid` stays at 3.
        Assert.Equal([13, 14, 15], module.TryRoll(board, 10, count => (paid += count) > 0).Select(cell => cell.Index).Order());
        Assert.Empty(module.TryRoll(board, 1, count => (paid += count) > 0));
        Assert.Equal(3, paid);

        Tester.OpenBoard<MetaShopRouletteWindow>();
        Assert.Equal(16, module.GetRemainingCount(board));
    }

    [Fact]
    public void The_tombola_is_marked_again_only_when_more_can_be_afforded()
    {
        var module = Game.Get<MetaShopRouletteModule>();
        var board = Board("Tombola_Wheel");
        // One roll costs 30 and ten cost 300. 45 is marked as the first roll within reach, 299 is
        // not, and 300 is, for ten. 900 offers nothing beyond that. Seeing the board with 30
        // lowers what is remembered, so 300 is news once more.
        foreach (var (crystals, marked) in new[]
        {
            (29, false), (45, true), (299, false), (300, true), (900, false), (30, false), (300, true)
        })
        {
            Ledger.TakeAllSilently(Res(Crystals));
            Ledger.Add(Crystals, crystals);
            Assert.Equal(marked, module.ShouldShowPoi(board));
            module.MarkRouletteWasShown(board);
        }
    }

    [Fact]
    public void Ten_croutons_turn_the_super_board_once_and_a_new_soup_run_clears_all()
    {
        var module = Game.Get<PaidRouletteModule>();
        var board = Board("Crouton_Wheel");
        Ledger.Add("Crouton_Res", 19);
        Tester.OpenBoard<SupplyRunRouletteWindow>();
        Tester.Tap("SUPER");
        Tester.Wait(1);
        Tester.Tap("SPIN");
        Tester.SkipToTheEnd();
        Tester.Tap("CLAIM");
        // Only 9 of the 19 are left after the first spin took 10, so this tap must change nothing:
        // 15 cells remain.
        Tester.Tap("SPIN");
        Assert.Equal((9, 15), (module.GetSuperRoulettePoints(), module.GetRemainingCount(board)));

        Do(() => Dock.Publish(new SupplyRunRoulettesDropped()));
        Assert.Equal((0, 16), (module.GetSuperRoulettePoints(), module.GetRemainingCount(board)));
        Tester.Wait();
        Assert.False(Game.Get<UiWindowsManager>().IsActive<SupplyRunRouletteWindow>());
    }

    [Fact]
    public void The_carousel_begins_anew_after_its_period_even_in_the_middle_of_a_roll()
    {
        var module = Game.Get<MetaRouletteModule>();
        var window = Tester.OpenBoard<MetaRouletteWindow>();
        Assert.True(module.MarkUseAds());
        Assert.False(module.MarkUseAds());
        Tester.Game.Input.Enter = true;
        Tester.Wait(0.1f);
        Assert.Equal(("FirstCarousel_Wheel", 2), (window.CurrentRoulette.Id, module.GetFreeRollsRemainCount()));

        // Three days pass while the wheel still turns. The roll is settled first and then the next
        // carousel appears, with the first one's board filled again.
        SkipDays(3);
        Tester.SkipToTheEnd();
        Tester.Tap("CLAIM");
        Assert.Equal(("Carousel_Wheel", 7), (window.CurrentRoulette.Id, module.GetFreeRollsRemainCount()));
        Assert.Equal(16, module.GetRemainingCount(Board("FirstCarousel_Wheel")));
        Assert.False(Game.Get<PrizesModule>().AnyOwed || module.TryGetAdsCooldownTimeLeft(out _));

        // With no cell left the carousel is not ready, and its window closes by itself.
        module.SaveClaimedIndices("Carousel_Wheel", Enumerable.Range(0, 16));
        Tester.Wait(1.5f);
        Assert.True(module.IsRouletteNotReady && !window.Open);
    }

    [Fact]
    public void The_goose_runs_until_it_is_stopped_pays_when_it_is_left_and_goes_with_its_last_egg()
    {
        ComeBack(0);
        Assert.Equal(3, Ledger.Count("GoldTicket_Res"));
        var module = Game.Get<STierPaidRouletteModule>();
        var offer = Tester.Def<BundleOfferBase>("GoldenGoose_Offer");
        var claims = Record<RewardsClaimedEvent>();
        // Leaves two cells, one for each of the two rolls below.
        module.SaveClaimedIndices("Goose_Wheel", Enumerable.Range(0, 14));
        Tester.OpenOffer(offer.Id);
        Tester.TapRoll();
        Tester.Wait(10);
        Assert.Empty(claims);
        // The wheel has turned for ten seconds without paying, so it is leaving the window that
        // claims the prize.
        Tester.Back();
        Assert.Single(claims);
        Assert.False(Game.Get<BundleOffersModule>().IsShown(offer));

        Tester.TakeRewards();
        Tester.OpenOffer(offer.Id);
        Tester.TapRoll();
        // With a single cell left there is nothing to stop for, and the second claim comes within
        // a second, before the window is left.
        Tester.Wait(1);
        Assert.Equal(2, claims.Count);
        Tester.TakeRewards();
        Tester.Back();
        Assert.True(Game.Get<BundleOffersModule>().IsShown(offer));
    }
}
