/*
 * Visits the jar, leaves, pays or watches an advertisement, and checks what is given and when the
 * battle goes on. The moment's Play brings the game to the open roulette, and it can be played
 * twice in one game. Amounts are compared with those from before the visit.
 */
using Moments;

namespace Tests.Game.Dock;

public class JamJarTests
{
    [Fact]
    public void Leaving_gives_the_free_part_once_and_the_rest_is_offered_again()
    {
        var moment = new JamJarMoment();
        using var game = new TestGame(moment);
        var tester = game.Tester;
        var resources = game.Get<GameResourcesModule>();
        int coins = resources.Count("Coins_Res"), crystals = resources.Count("Crystals_Res");
        moment.Play(tester);
        tester.BackToTheDock();
        int free = resources.Count("Coins_Res") - coins;
        Assert.True(free >= 100);

        // She steps away first, so that the second play walks up to the jar anew.
        tester.WalkTo(-1, 6);
        moment.Play(tester);
        tester.Tap(tester.Find<CoreRouletteWindow>().Find<PriceButton>()!);
        // Coins end at twice the free part above the start: once from leaving, once from the
        // purchase, which takes 15 crystals.
        Assert.Equal((coins + 2 * free, crystals - 15, 2),
            (resources.Count("Coins_Res"), resources.Count("Crystals_Res"), resources.Count("Sandwich_Res")));

        tester.BackToTheDock();
        tester.WalkTo(-1, 6);
        tester.WalkTo(1.6f, 4.2f);
        Assert.DoesNotContain(game.Host.Canvas.FindAll<CoreRoulettePrompt>(), prompt => prompt.ActiveInTree);
    }

    [Fact]
    public void The_battle_waits_until_the_gifts_were_seen_and_only_then_asks_for_a_touch()
    {
        var moment = new JamJarMoment();
        using var game = new TestGame(moment);
        var tester = game.Tester;
        var windows = game.Get<UiWindowsManager>();
        var pauses = game.Get<PauseManager>();
        moment.Play(tester);
        tester.Back();
        // The pause has to outlast the change from roulette to rewards and then to the question.
        Assert.True(windows.Top is RewardsWindow && pauses.IsPause);
        tester.Wait(2);
        tester.Tap("THANKS!");
        Assert.True(windows.Top is ContinueWindow { IsAsking: true } && pauses.IsPause);
        tester.Tap(tester.Find<ContinueWindow>());
        Assert.False(pauses.IsPause);
    }

    [Fact]
    public void An_advertisement_gives_all_of_it_in_one_go()
    {
        var moment = new JamJarMoment();
        using var game = new TestGame(moment);
        var claims = new List<RewardsClaimedEvent>();
        game.Host.Scenes.Scope.Listen<RewardsClaimedEvent>(claims.Add);
        moment.Play(game.Tester);
        game.Tester.WatchAd();
        // One event with both coin rewards proves that they weren't claimed one by one.
        Assert.Equal(2, Assert.Single(claims).rewards.Count(reward => reward.Id == "Coins_Res"));
        Assert.False(game.Get<UiWindowsManager>().IsActive<CoreRouletteWindow>());
    }
}
