/*
 * Plays through the daily notes, the passes, the first week and the ad fair by tapping as a player
 * would. Prepare forces open the doors that a scene needs; Play then publishes events, adds points
 * or lets days pass, and works through the windows. Progress has to be there before the tap that
 * claims it, and rewards have to be taken before going on. A Find whose result is dropped serves
 * as a check that such an element is there.
 */
namespace Moments;

/// <summary>A player with a fridge and a season ticket, who has done most of the day's notes.</summary>
public abstract class FridgeMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("Notes", "SeasonTicket");
    }

    /// <summary>
    /// The events go out before the tap, so that the window opens on a day that is already mostly
    /// done.
    /// </summary>
    protected static void OpenNotes(Tester tester)
    {
        tester.Wait();
        tester.Do(tester.Game.Scenes.Scope.DoMostOfADay);
        tester.Tap("Notes");
        tester.Wait();
    }
}

/// <summary>From the fridge to a chest, and on through all four pages.</summary>
public sealed class FridgeNotesMoment : FridgeMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(tester.Game.Scenes.Scope.DoMostOfADay);
        tester.WalkTo("Fridge_Spot");
        tester.Snap("done");
        for (int note = 0; note < 3; note++) tester.Tap("CLAIM");
        // The module is asked, not the screen: had a claimed note kept its button, a later tap
        // could fall on it again, and fewer than three notes would be claimed.
        if (tester.Get<DailyQuestsModule>().GetAllQuests().Count(note => note.IsClaimed) != 3)
            throw new InvalidOperationException("a claimed note kept its button");
        tester.Find<TaskElementView>(row => row.Data!.IsClaimed && row.Children.OfType<Element>().First().Alpha < 1);
        tester.Tap(tester.Find<DailyWeeklyRewardPoint>(chest => chest.Points == 20));
        tester.Find<ResourceItemView>(cell => cell.Data is { Id: "Coins_Res" });
        tester.TakeRewards();
        // This chest answers with a tooltip and not with rewards, so no TakeRewards follows, and
        // the tap on the timer has to clear it.
        tester.Tap(tester.Find<DailyWeeklyRewardPoint>(chest => chest.Points == 80));
        tester.Snap("claimed");
        tester.Tap(tester.Find<CountdownView>(timer => timer.FindUp<DailyQuestsWindow>() != null));       // puts the tooltip away
        tester.Tap("This week");
        tester.Find<WeeklyQuestsWindow>();
        tester.Snap("week");
        tester.Tap("Badges");
        tester.Tap("CLAIM");
        tester.TakeRewards();
        tester.Snap("badges");
        tester.Tap("Season");
        tester.Find<SeasonTasksWindow>();
    }
}

/// <summary>The free lane, a level for crystals, and the paid lane with all that was passed.</summary>
public sealed class SeasonTicketMoment : FridgeMoment
{
    public override void Play(Tester tester)
    {
        OpenNotes(tester);
        var pass = tester.Get<QuestBattlePassModule>();
        tester.Do(() => pass.AddPoints(540));
        tester.Wait(2);
        tester.Tap(tester.Find<QuestBattlePassPanel>());
        tester.Tap(CellAt(tester, 1, BattlePassType.Free));
        tester.TakeRewards();
        tester.Snap("free lane");
        tester.Tap(tester.Find<PriceElementView>(price => price.FindUp<QuestBattlePassLevelTemplate>() != null));
        tester.Snap("a level");
        tester.Tap(tester.Find<PriceButton>());
        tester.Tap(tester.Find<ByRealShopElement>());
        tester.Snap("tickets");
        // The search starts from the purchase panel, because the window behind it has a
        // ByRealShopElement too: the one tapped above.
        tester.BuyInStore(tester.Find<QuestBattlePassPurchasePanel>().Find<ByRealShopElement>()!);
        tester.WaitUntil(() => tester.Get<UiWindowsManager>().Top is QuestBattlePassWindow);
        tester.Wait(1);
        tester.Tap(CellAt(tester, 3, BattlePassType.BattlePass));
        tester.Find<RewardsWindow>();
        tester.TakeRewards();
    }

    /// <summary>
    /// The level alone would not do, because the free and the paid lane both have cells.
    /// </summary>
    static BattlePassRewardCell CellAt(Tester tester, int level, BattlePassType lane) =>
        tester.Find<BattlePassRewardCell>(cell => cell.Level == level && cell.Lane == lane);
}

/// <summary>Some days into a season both tickets are offered, once; after that the offer waits beside the single ones.</summary>
public sealed class BothTicketsMoment : FridgeMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => tester.Get<QuestBattlePassModule>().AddPoints(1500));
        // 3.1 days are 74.4 hours, so three full days are over with more than two hours to spare.
        // Pop-ups that come with the jump must go before the banner can be tapped.
        tester.Later(TimeSpan.FromDays(3.1));
        tester.CloseAllPopUps();
        tester.Snap("banner");
        tester.Tap(tester.Find<QuestBattlePassBanner>());
        tester.Find<DoubleBattlePassOfferWindow>();
        tester.Snap("offer");
        tester.Back();
        tester.Back();
        // The same banner again, to show that the offer comes up only once: now a
        // ByRealShopElement is in reach, and the text for both passes is found by its key, not by
        // its wording.
        tester.Tap(tester.Find<QuestBattlePassBanner>());
        tester.Tap(tester.Find<ByRealShopElement>());
        tester.Find<Text>(text => text.Key == "pass_both_short");
    }
}

/// <summary>
/// A player of level 8 takes the reward of level 2 from the card, then goes as far as the
/// confirmation of a purchase without buying.
/// </summary>
public sealed class LongServiceCardMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // Adds the missing experience level by level and then takes the gifts of these levels, so
        // that none is still waiting.
        account.BeOfLevel(8);
        account.OpenDoors("LongService");
    }

    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Tap("Card");
        tester.Tap(tester.Find<BattlePassRewardCell>(cell => cell.Level == 2));
        tester.TakeRewards();
        tester.Snap("card");
        tester.Tap(tester.Find<ByRealShopElement>());
        tester.Find<BuyBattlePassConfirmWindow>();
    }
}

/// <summary>The window comes up by itself. Two days later, the days before can be looked at again.</summary>
public sealed class FirstWeekMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("Week");
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        // No tap leads here, so the wait itself checks that the window opens on its own.
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<SevenDaysEventQuestWindow>);
        tester.Wait();
        tester.Snap("first day");
        tester.Back();
        tester.Later(TimeSpan.FromDays(2));
        tester.CloseAllPopUps();
        tester.Do(tester.Game.Scenes.Scope.DoMostOfADay);
        tester.Tap(tester.Find<SevenDaysEventButton>());
        // Only the last character of the caption is compared, so the words before the day's number
        // do not matter.
        tester.Tap(tester.Find<Tab>(tab => tab.Caption.Value.EndsWith('2')));
        for (int task = 0; task < 4; task++)
        {
            tester.Tap("CLAIM");
            tester.TakeRewards();
        }
        tester.Tap(tester.Find<Tab>(tab => tab.Caption.Value.EndsWith('1')));
        // Two days on, the first day must still have a reward with an active claim button.
        tester.Find<ProgressRewardView>(cell => cell.ClaimButton.Active);
    }
}

public sealed class SponsorsFairMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("Fair");
    }

    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Do(() => tester.Game.Scenes.Scope.Repeat<AdWatchEvent>(6));
        tester.WalkTo("Telly_Spot");
        tester.Tap(tester.Find<ProgressRewardView>(cell => cell.RequiredCount == 3));
        tester.TakeRewards();
        tester.Snap("fair");
        tester.Do(tester.Get<NoAdsModule>().Grant);
        tester.Tap("WATCH");
        tester.Snap("asked");
        tester.Tap("WATCH");
        tester.SitThroughBreak();
        tester.Find<ResourceItemView>(cell => cell.FindUp<RewardsWindow>() != null && cell.Data is { Id: "Crystals_Res" });
        tester.TakeRewards();
        // Six ads were published above and one more was watched, so the points must come to 7.
        tester.WaitUntil(() => tester.Get<AdsFestivalModule>().Points == 7);
        tester.BackToTheDock();
        // Kept in a variable, because the wait below asks this same prompt whether it has gone.
        var prompt = tester.Find<AdsFestivalPrompt>();
        tester.Tap(prompt);
        tester.WaitUntil(() => !prompt.Active && tester.Get<UiWindowsManager>().IsActive<AdFestivalWindow>());
    }
}

/// <summary>The fridge is unpacked, and the season ticket flies to its place.</summary>
public sealed class NotesArriveMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.KnowDoors("Notes", "SeasonTicket");
        account.OpenDoors("Notes", "SeasonTicket");
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        // The doors are met in turn: the fridge first, with its window closed by Back, and only
        // then the season ticket.
        tester.MeetDoor("Fridge_Spot_title");
        tester.WalkTo("Fridge_Spot");
        tester.Back();
        tester.MeetDoor("pass_quest_title");
        tester.Wait(1);
        tester.WaitUntil(() => tester.Find<QuestBattlePassBanner>().IsOpen && tester.Find<QuestsButton>().IsOpen);
    }
}
