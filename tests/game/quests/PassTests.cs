/*
 * Tests the season pass, the pass that follows the account level, and the faults found when a pass
 * is read from its configuration. Points open levels, Shop.Process buys a lane, Claim pays one
 * level in one lane, and what is unclaimed when a season ends arrives as a letter. Time moves by
 * the test clock: SkipDays passes it in the running game, while ComeBack returns after a number of
 * days, which may be negative.
 */
using Moments;
using static Data.BattlePass.BattlePassType;

namespace Tests.Game.Quests;

public class PassTests : QuestTest
{
    public PassTests()
    {
        Dock.OpenDoors("SeasonTicket");
        SkipDays(0);
    }

    QuestBattlePassModule Pass => Game.Get<QuestBattlePassModule>();
    ShopModule Shop => Game.Get<ShopModule>();

    [Fact]
    public void Points_open_levels_and_a_bought_lane_gives_what_was_passed()
    {
        // The first levels are 230 wide: 540 less two full ones leaves 80 towards level 3.
        Pass.AddPoints(540);
        Assert.Equal((1, 3, (80, 230)), (Pass.SeasonNumber, Pass.GetFirstLockedLevel(), Pass.GetLevelPointBorders(3)));
        Do(() =>
        {
            // Two of the five claims pay: the second on level 1 is a repeat, level 3 is shut, and
            // the BattlePass lane is not bought yet.
            foreach (var (level, lane) in new[] { (1, Free), (1, Free), (2, Free), (3, Free), (1, BattlePass) }) Pass.Claim(level, lane);
        });
        Assert.Equal((300, 5, 0, 0), (Ledger.Count(Coins), Ledger.Count("MainCard_Res"), Ledger.Count(Sandwich), Ledger.Count(Crystals)));
        Assert.Equal((false, 1), (Pass.HasRewardsToClaim, ScrollsTo()));

        var goods = Pass.GetBPShopData();
        Do(() => Shop.Process(goods.Paid));
        Assert.Equal((true, 0), (Pass.HasRewardsToClaim, ScrollsTo()));
        Do(() => Pass.Claim(1, BattlePass));
        Assert.Equal(15, Ledger.Count(Crystals));
        Assert.Equal((false, true, false), (Shop.CanSell(goods.Paid), Shop.CanSell(goods.Super), Shop.CanSell(goods.Both!)));
        Assert.Equal((true, false), (Game.Get<SeasonTasksModule>().IsUnlocked, Game.Get<LevelBattlePassModule>().IsPurchased(BattlePass)));

        int ScrollsTo() => QuestBattlePassWindow.IndexOfFirstUnclaimedRewardOrLastOpenedLevel(Pass);
    }

    [Fact]
    public void A_bought_level_adds_its_whole_width_and_cannot_be_bought_twice()
    {
        var price = new PriceData.PriceElement(Res(Crystals), 50);
        Pass.AddPoints(30);
        Assert.False(Pass.TryBuyLevel(1, price));
        Ledger.Add(Crystals, 120);
        // 70 Crystals would cover a second purchase, so it is refused because level 1 is already
        // open. 30 points plus 230 make 260, not just the 200 that were missing.
        Assert.Equal((true, false), (Pass.TryBuyLevel(1, price), Pass.TryBuyLevel(1, price)));
        Assert.Equal((260, 70), (Pass.Points, Ledger.Count(Crystals)));
    }

    /// <summary>
    /// Seasons last 28 days counted from the first start, not from the return: after 28.1 days the
    /// next ends on day 56, after 70 days on day 84. Even when a whole season was missed, the
    /// number goes up by one and one letter comes.
    /// </summary>
    [Theory]
    [InlineData(28.1, false, 56)]
    [InlineData(28.1, true, 56)]
    [InlineData(70, true, 84)]
    public void A_season_ends_with_one_letter_and_the_next_keeps_the_beat(double days, bool wasClosed, int nextEnd)
    {
        var start = Clock.GetTime();
        Pass.AddPoints(460);
        Dock.Repeat<EnemyKilledEvent>(5);
        Do(() => Shop.Process(Pass.GetBPShopData().Paid));
        Do(() => Pass.Claim(1, Free));
        if (wasClosed) ComeBack(days);
        else SkipDays(days);
        // Level 1 of the free lane was claimed, so the letter holds level 2 of that lane and both
        // open levels of the bought one.
        Assert.Equal(["15 Crystals, 5 MainCard, 10 Energy"], Letters);
        Assert.Equal((2, 0, false, 1), (Pass.SeasonNumber, Pass.Points, Pass.IsPurchased(BattlePass), Pass.GetFirstLockedLevel()));
        Assert.Equal(nextEnd, (Pass.GetNextResetDate() - start).TotalDays, 0.01);
        Assert.Equal(0, Row(Game.Get<SeasonTasksModule>().GetAllQuests(), "SeasonCheer_Task").Progress.Current);
        // Turning the clock back must neither reopen the old season nor send another letter.
        ComeBack(-days);
        Assert.Equal((2, 1), (Pass.SeasonNumber, Letters.Length));
    }

    [Fact]
    public void Both_tickets_are_offered_once_a_season_to_who_has_neither()
    {
        (bool, bool) Offer() => (Pass.ShouldShowDoubleOffer, Pass.CanShowDoubleOffer);
        SkipDays(2);
        Assert.Equal((false, false), Offer());
        SkipDays(1.1);
        Assert.Equal((true, false), Offer());
        Pass.MarkDoubleOfferShown();
        Assert.Equal((false, true), Offer());
        // Day 31.1 lies 3.1 days into the second season, so the offer is due again although it was
        // marked as shown in the first.
        SkipDays(28);
        Assert.Equal((true, false), Offer());
        Do(() => Shop.Process(Pass.GetBPShopData().Both!));
        Assert.Equal(((false, false), false), (Offer(), Pass.CanPurchaseAnyPass));
    }

    [Fact]
    public void The_card_follows_the_account_and_gives_the_roll_that_it_showed()
    {
        var card = Game.Get<LevelBattlePassModule>();
        Do(() => Dock.BeOfLevel(8));
        Do(() => Shop.Process(card.GetBPShopData().Super));
        Assert.Equal(10, card.GetFirstLockedLevel());
        var shown = card.GetPreview(card.GetBattlePassStep(8)!.GetRewardToDisplay(SuperBattlePass));
        // The roll has to survive this return: the claim below must give what was shown before it,
        // not draw again.
        ComeBack(0);
        var given = Record<Meta.GameResources.RewardsClaimedEvent>();
        Do(() => Game.Get<LevelBattlePassModule>().Claim(8, SuperBattlePass));
        Assert.Equal((shown.Id, Grade.Rare), Assert.Single(given).rewards.Select(reward => (reward.Id, reward.Grade)).Single());
    }

    [Fact]
    public void A_season_without_days_or_a_lane_without_rewards_is_a_fault_with_its_place()
    {
        var folder = Directory.CreateTempSubdirectory("ironwake").FullName;
        File.WriteAllText(Path.Combine(folder, "QuestBattlePassConfig.json"), """
            {
              "Short_Pass": { "periodInDays": 0, "steps": [{ "level": 1, "pointsToUnlock": 1,
                "free": [], "battlePass": [], "superBattlePass": [] }] }
            }
            """);
        string[] faults = [.. DefinitionReader.Read(folder, typeof(BattlePassConfig).Assembly).Faults.Select(fault => fault.ToString())];
        // The faults are already plain texts, so the folder can go before an assertion that may
        // fail and leave it behind.
        Directory.Delete(folder, true);
        Assert.Contains("QuestBattlePassConfig.json(2): a season cannot last 0 days", faults);
        Assert.Contains("QuestBattlePassConfig.json(2): level 1 has no rewards in the lane Free", faults);
    }
}
