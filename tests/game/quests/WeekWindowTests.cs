/*
 * Opens windows as a player would and checks that they show what was asked for: the tasks of the
 * chosen day, the wanted ticket, the level reached. Each test first opens the door its window
 * needs, and the two that open a window close the pop-ups before it.
 */
using Moments;

namespace Tests.Game.Quests;

public sealed class WeekWindowTests : QuestTest
{
    [Fact]
    public void The_day_that_is_on_can_be_chosen_again()
    {
        Dock.OpenDoors("Week");
        var week = Game.Get<SevenDaysEventQuestModule>();
        week.TryInitEvent();
        SkipDays(1);
        Game.Tester.CloseAllPopUps();
        Game.Tester.Open<SevenDaysEventQuestWindow>();
        foreach (int day in new[] { 0, 1 })
        {
            // Captions count from 1 and days from 0, so day 0 is the tab ending in "1". Day 0 goes
            // first so that today has to be chosen again.
            Game.Tester.Tap(Game.Tester.Find<Tab>(tab => tab.Caption.Value.EndsWith((char)('1' + day))));
            Assert.Contains(Game.Tester.Find<EventTaskElementView>().Data!.Id, week.GetDayQuests(day).Select(task => task.Id));
        }
    }

    [Theory]
    [InlineData(BattlePassType.BattlePass, "SeasonTicketGold_Shop")]
    [InlineData(BattlePassType.SuperBattlePass, "SeasonTicketRoyal_Shop")]
    public void Whoever_wants_a_ticket_is_sold_that_one(BattlePassType lane, string item)
    {
        Dock.OpenDoors("SeasonTicket");
        SkipDays(0);
        Game.Tester.CloseAllPopUps();
        Game.Tester.Open<UI.BattlePass.BuyBattlePassConfirmWindow>(w => w.SetParameters(Game.Get<QuestBattlePassModule>(), lane));
        Assert.Equal(item, Game.Tester.Find<ByRealShopElement>().Item!.Id);
    }

    [Fact]
    public void A_pass_shows_the_level_that_is_reached()
    {
        Dock.OpenDoors("SeasonTicket");
        SkipDays(0);
        var pass = Game.Get<QuestBattlePassModule>();
        // 540 points reach level 2 with 80 left of the 230 for the next.
        pass.AddPoints(540);
        var view = Game.Tester.Find<UI.Hub.ResourcesHud>().Add(new UI.BattlePass.BattlePassProgressView());
        view.Setup(pass);
        Game.Tester.Wait();
        Assert.Equal(["80/230", "2"], view.FindAll<Text>().Select(text => text.Value));
    }
}
