/*
 * Shows how rewards reach the player: the daily gifts, a batch flying in, a chest opened by taps,
 * and a window with several pages. Two moments go through the buttons as a player would. The other
 * two skip the claim and hand made-up or freshly rolled rewards to the event broker or the window,
 * inside the game's loop. Short waits before a picture catch an animation halfway, longer ones let
 * it end.
 */
namespace Moments;

public sealed class DailyRewardsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        for (int day = 0; day < 3; day++)
        {
            tester.Later(TimeSpan.FromDays(1));
            // The window is not opened from here; it has to come up by itself once a day has
            // passed.
            tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<DailyRewardsWindow>);
            tester.Wait();
            // Days 0 and 1 are claimed and their gift closed; on day 2 the moment ends with the
            // window still open and unclaimed.
            if (day == 2) return;
            tester.Tap("CLAIM");
            tester.Wait(1);
            tester.Snap("one gift");
            tester.Back();
        }
    }
}

public sealed class RewardsMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var all = tester.Get<DefinitionsProvider>();
        ResourceRewardData Some(string id, int count, Grade grade = Grade.Common) => new(all.Get<GameResourceBase>(id), count, grade);
        ResourceRewardData[] gifts =
        [
            Some("Coins_Res", 12_500), Some("Crystals_Res", 80), Some("MainCard_Res", 2), Some("Energy_Res", 15), Some("Sandwich_Res", 30),
            Some("ArmorCard_Res", 340), Some("OttoCard_Res", 3), Some("UltimateCard_Res", 1), Some("HotSauce_Wpn", 1, Grade.Epic_Grade_2),
        ];
        // Only announces the rewards. Nothing here adds them to the account, so the pictures show
        // the listeners' work.
        tester.Game.Loop.Do(() => tester.Get<EventBroker>().Publish(new RewardsClaimedEvent(gifts, RewardSource.OpenMetaChest)));
        tester.Wait(0.45f);
        tester.Snap("arriving");
        tester.Wait(2);
        // Cells can be without data, hence the `?.` in the search.
        tester.Tap(tester.Find<ResourceItemView>(cell => cell.Data?.Id == "Sandwich_Res"));
    }
}

/// <summary>The first chest of the dock, from the tap to the next one's countdown.</summary>
public sealed class DockChestMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait(1);
        tester.Tap("Open");
        tester.Wait(0.2f);
        tester.Snap("bursting");
        tester.Wait(2);
        tester.Snap("rewards");
        tester.Tap("THANKS!");
        tester.Wait(1);
    }
}

/// <summary>More items than a page holds.</summary>
public sealed class RewardPagesMoment : HubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var chest = tester.Get<DefinitionsProvider>().Get<MetaChest>("LostProperty_Chest");
        // The roll is random, yet it must fill more than one page, or there is no NEXT to tap.
        var rewards = tester.Get<RewardsApplier>().PickRandomScaledRewards(chest.chestRewards, RewardSource.OpenMetaChest);
        tester.Game.Loop.Do(() => tester.Get<UiWindowsManager>().Show<RewardsWindow>(w => w.SetParameters(rewards)));
        tester.Wait(2);
        tester.Snap("first");
        tester.Tap("NEXT");
        tester.Wait(1);
    }
}
