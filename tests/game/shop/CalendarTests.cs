/*
 * Checks what runs over several days: the daily calendars, the three-day offer and the tip jar.
 * Each test moves the clock with NextDay, and Restart loads the saved player into a new game to
 * show what survives and what gets mailed. A module fetched before a Restart belongs to the old
 * game and must be fetched again.
 */
using Moments;

namespace Tests.Game.Shop;

public sealed class CalendarTests : Customer
{
    string[] Mailed =>
        [.. Game.Get<LocalMailModule>().GetLocalMails().Select(mail => string.Join(' ', mail.Items!.Select(item => item.count)))];

    [Fact]
    public void A_player_keeps_the_days_that_he_claimed_when_they_were_only_counted()
    {
        // The saved number 3 has to become the list of days 1 to 3, or the player could claim them
        // again.
        string text = Game.Get<StatesMigrator>().ProcessMigration<DailyRewardsState>("""{"TodayWasClaimed":false,"ClaimedDays":3}""");
        var state = Game.Get<StatesSerializer>().Deserialize<DailyRewardsState>(text);
        Assert.Equal([1, 2, 3], state.claimedDays);
        Assert.False(state.todayWasClaimed);
    }

    [Fact]
    public void The_second_calendar_counts_by_itself_and_pays_on_closing_but_not_on_turning_the_page()
    {
        var module = Game.Get<DailyRewardsModule>();
        Assert.Equal((null, 1), (module.StartCalendar.DayToClaim, module.OldiesCalendar.DayToClaim));
        Tester.Open<DailyRewardsWindowForOldies>();
        Tester.Tap(Tester.Find<ThreeDaysOfferTab>());
        // Tapping the other tab must leave the day open; only Back, which closes the window,
        // claims it.
        Assert.Equal(1, module.OldiesCalendar.DayToClaim);
        Tester.Tap(Tester.Find<DailyRewardsTab>());
        Tester.Back();
        Assert.Equal(
            (1, 1, null), (module.StartCalendar.ClaimedCount, module.OldiesCalendar.ClaimedCount, module.OldiesCalendar.DayToClaim));
    }

    [Fact]
    public void The_offer_is_bought_once_and_what_is_left_after_its_days_is_mailed_once()
    {
        var offer = Game.Get<ThreeDaysOfferModule>();
        var item = Game.Get<GlobalThreeDaysOfferConfig>().ShopData;
        Assert.Null(offer.DayToClaim);
        SetCount(Crystals, 0);
        Buy(item);
        Tester.Do(offer.Claim);
        Tester.Do(offer.Claim);
        Assert.Equal((40, false), (Count(Crystals), ShopModule.CanSell(item)));
        // The steps add up to 2.9, 3.1 and 4.1 days: no letter before the third day is over, one
        // after it, and no second one on a later start.
        foreach (var (days, letters) in new[] { (2.9, 0), (0.2, 1), (1, 1) })
        {
            NextDay(days);
            Restart();
            Assert.Equal(letters, Mailed.Count(mail => mail == "13 1"));
        }
        Assert.Null(Game.Get<ThreeDaysOfferModule>().DayToClaim);
    }

    [Fact]
    public void The_tip_jar_counts_while_it_runs_keeps_its_worth_in_another_currency_and_mails_what_was_reached()
    {
        NextDay(7);
        var jar = Game.Get<DonateQuestModule>();
        void Spend(float amount) => Tester.Do(() => Game.Get<EventBroker>().Publish(new BuyForRealEvent("", amount, amount)));
        Assert.True(jar.WasFinished);
        Spend(100);
        Assert.Null(jar.FirstClaimable);

        // Clearing the start date lets a finished jar begin again; the 100 spent in between was
        // not counted.
        Game.Get<DonateQuestModuleState>().StartDate = default;
        jar.TryStartDonateQuest();
        Spend(2.49f);
        Spend(2.49f);
        jar.SetExchangeRate(0.5f);
        // 2.49 + 2.49 = 4.98, which at a rate of 0.5 reads 9.96. That is short of the 20 for level
        // 3, so level 2 is the last one open and Claim(3) is refused.
        Assert.Equal((2, (9.96f, 20)), (jar.GetIndexOfLastUnlockedReward(), jar.GetLevelPointBorders(3)));
        Tester.Do(() => Assert.Equal((true, false, false), (jar.Claim(1), jar.Claim(1), jar.Claim(3))));
        Tester.CloseAllPopUps();
        var levels = Tester.Open<DonateQuestWindow>().Find<Scroll>()!;
        Tester.Wait(1);
        levels.Offset = 150;
        Spend(0.01f);
        Tester.Wait(1);
        Assert.Equal(150, levels.Offset);       // the list stays where the player has scrolled it
        NextDay(7.1);
        Assert.False(Windows.IsActive<DonateQuestWindow>());
        Restart();
        Restart();
        Assert.Single(Mailed, $"{Game.Get<DonateQuestModule>().GetRewards(0)[0].Count} 20");
    }
}
