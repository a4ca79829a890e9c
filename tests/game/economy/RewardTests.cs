/*
 * Checks how configured rewards become what a player is shown and given: scaling, weighted picks,
 * drop lists, saved rolls, merging and remote presets. Picks and drops go through Applier, which
 * is built on first use with scales of its own and keeps the modules of the Game of that moment,
 * so it does not follow a restart. Previews and saved rolls go through the game's
 * RewardSaveModule, which needs an Owner beside the setting. Most results are compared as text
 * from Describe, so their order and merging count too.
 */
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

public class RewardTests : EconomyTest
{
    const RewardSource Source = RewardSource.Quests;

    /// <summary>
    /// A kept roll hangs on the place of its setting in this list of lists, not on the object: an
    /// equal list built after a restart finds it again.
    /// </summary>
    sealed record Owner(params IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards) : IWithRewards
    {
        public string SOId => "Quests";
    }

    /// <summary>Everything from Source but crystals is half as much again.</summary>
    RewardsApplier Applier => field ??= new(Ledger, Game.Get<LocksResolver>(), new()
    {
        rewardScalesSettings = [new() { rewardSource = Source, rewardScalesConfigs = [new()
        {
            // Of the two open scales 1.5 is the one that takes effect, and the closed 3 is passed
            // over, so 13 coins give 19.5 before rounding.
            rewardScales = [Scale(0.5f, Open), Scale(1.5f, Open), Scale(3, Closed)], resourcesWithConstCount = [Res(Crystals)],
        }] }],
    }, Game.Get<SavesManager>(), new(new("--seed", "7")), Game.Get<EventBroker>());

    static RewardScale Scale(float multiplier, Lock condition) => new() { multiplier = multiplier, openLock = condition };

    /// <summary>
    /// The configured count is read after the call, so scaling in place would show up as a changed
    /// second number. Mail has no scales configured and keeps its 12.
    /// </summary>
    [Theory]
    [InlineData(Coins, 13, Source, 20)]         // 19.5, cut to 19, made round
    [InlineData(Coins, 6, Source, 9)]
    [InlineData(Crystals, 12, Source, 12)]
    [InlineData(Coins, 12, RewardSource.Mail, 12)]
    public void A_scaled_copy_leaves_the_configured_reward_alone(string id, int count, RewardSource source, int scaled)
    {
        var configured = Reward(id, count);
        Assert.Equal((scaled, count), (Applier.PickScaledReward(configured, source).Count, configured.Count));
    }

    /// <summary>
    /// Where only one open set remains, picks and scale are multiplied before the cut: 3 x 13 x 1.5
    /// = 58.5 gives 58, and 2 Riveters become 3. With a real choice each pick is scaled and cut
    /// alone: 3 x 19 = 57, while a Riveter's 1.5 falls back to 1. Unless split, the coins of all
    /// settings are summed, 19 + 19 = 38, and follow the items.
    /// </summary>
    [Fact]
    public void Settings_roll_items_first_and_then_one_sum_for_each_resource()
    {
        RewardsSet coins = Set(Reward(Coins, 13)), weapon = Set(Reward(Weapon));
        // Beside an open set this one does not count as a choice; alone it leaves nothing to pick,
        // and the result is empty instead of an error.
        RewardsSet locked = new() { @lock = Closed, list = [Reward(Crystals)] };
        (RewardSetting[] Settings, bool Split, string Result)[] cases =
        [
            ([new(1, [coins])], false, "19 Coins"),                         // rolls are not made round
            ([new(3, [coins, locked])], false, "58 Coins"),                 // no choice: scaled as a whole
            ([new(3, [coins, coins])], false, "57 Coins"),                  // pick by pick
            ([new(2, [coins, coins])], true, "19 Coins, 19 Coins"),
            ([new(2, [weapon])], false, "1 Riveter, 1 Riveter, 1 Riveter"),
            ([new(1, [coins]), new(2, [weapon, weapon]), new(1, [coins])], false, "1 Riveter, 1 Riveter, 38 Coins"),
            ([new(5, [locked])], false, ""),
        ];
        Assert.All(cases, c => Assert.Equal(c.Result, Describe(Applier.PickRandomScaledRewards(c.Settings, Source, c.Split))));
        // Picking only computes; none of the picks above may have reached the ledger.
        Assert.Equal(0, Ledger.Count(Coins));
    }

    [Fact]
    public void Only_what_is_sure_to_come_is_shown_beforehand()
    {
        // A preview shows the true reward if there is no choice or if the roll is kept, and
        // otherwise a HiddenRewardData with the setting's own icon or, without one, the gift.
        var rolls = Game.Get<RewardSaveModule>();
        RewardsSet[] choice = [Set(Reward(Coins, 300)), Set(Reward(Crystals, 20))];
        var kept = new RewardSetting(1, choice, shouldBeSaved: true);
        (RewardSetting Setting, string? Surprise)[] cases =
        [
            (kept, null),
            (new(2, [Set(Reward(Coins, 300))]), null),
            (new(2, choice), "gift"),
            (new(2, choice, baseIcon: "chest"), "chest"),
            (new(1, choice, shouldBeSaved: true), "gift"),          // its owner does not list it, so no roll of it is kept
        ];
        // The slice takes entries 1 to 3, which leaves the last setting out of the owner's list on
        // purpose of its case.
        var owner = new Owner([kept, .. cases[1..4].Select(entry => entry.Setting)]);
        foreach (var (setting, surprise) in cases)
        {
            var shown = rolls.Preview(owner, setting, Source).Single();
            Assert.Equal(surprise, (shown as HiddenRewardData)?.Icon);
            if (surprise == null) Assert.Equal(shown, rolls.GetReward(owner, setting, Source).Single());
        }
    }

    [Fact]
    public void Picks_follow_their_weights_and_keep_off_what_is_banned()
    {
        // Mail is unscaled, so the counts are the bare picks: weights 3 to 1 over 4000 picks make
        // about 3000 coins, and the range allows 100 either way.
        var setting = new RewardSetting(4000, [Set(Reward(Coins, weight: 3), Reward(Sandwich, weight: 1))]);
        Assert.InRange(Applier.PickRandomScaledRewards(setting, RewardSource.Mail).Single(r => r.Id == Coins).Count, 2900, 3100);
        // A banned reward leaves the draw and its share goes to the rest, so the number of picks
        // stays 4000. With everything banned the call returns false.
        Assert.True(Applier.TryPickRandomScaledRewards(setting, RewardSource.Mail, [Reward(Coins)], out var picked));
        Assert.Equal("4000 Sandwich", Describe(picked));
        Assert.False(Applier.TryPickRandomScaledRewards(setting, RewardSource.Mail, [Reward(Coins), Reward(Sandwich)], out _));
    }

    /// <summary>
    /// Crystals come first through the guaranteed draw although the coins stand first in the list
    /// with weight 100. Then only the coin entry is left, and both its rewards come; with repeats
    /// excluded the five drops run dry early. The roll does not merge the two fives.
    /// </summary>
    [Fact]
    public void A_drop_list_draws_what_is_guaranteed_first_and_nothing_twice()
    {
        var drops = new ResourceRewardList
        {
            guaranteedDropsCount = 1, dropsCount = 5, excludeRepeat = true,
            rewards = [new() { weight = 100, rewardsSet = Set(Reward(Coins, 5), Reward(Coins, 5)) },
                new() { guaranteed = true, rewardsSet = Set(Reward(Crystals)) }],
        };
        Assert.Equal("1 Crystals, 5 Coins, 5 Coins", Describe(Applier.RollRewards(drops)));
        // This overload rolls for itself, and since the list leaves nothing to chance, the ledger
        // must get 5 + 5 coins and 1 crystal.
        Applier.ApplyRewards(drops);
        Assert.Equal((10, 1), (Ledger.Count(Coins), Ledger.Count(Crystals)));
    }

    [Fact]
    public void A_saved_roll_stays_what_was_shown_until_it_is_removed()
    {
        // With 5000 different counts, two separate rolls hardly ever agree, so equal text means
        // the same roll and different text a new one.
        RewardSetting Lottery() => new(1, [Set([.. Enumerable.Range(1, 5000).Select(count => Reward(Coins, count))])], shouldBeSaved: true);
        string Shown(Owner of, IRewardSetting setting) => Describe(Game.Get<RewardSaveModule>().GetReward(of, setting, Source));
        var owner = new Owner([Lottery(), Lottery()]);
        string second = Shown(owner, owner.AllRewards[0][1]);
        Assert.NotEqual(second, Shown(owner, owner.AllRewards[0][0]));
        var unlisted = Lottery();
        // A setting outside the owner's list is rolled anew at each call, although it asks to be
        // saved.
        Assert.NotEqual(Shown(owner, unlisted), Shown(owner, unlisted));

        Game = Game.Restart();
        owner = new([Lottery(), Lottery()]);
        Shown(owner, Lottery());        // the same seed as before must not bring the same roll by chance
        // Owner and settings are new objects here, so only the save can have brought the roll
        // back.
        Assert.Equal(second, Shown(owner, owner.AllRewards[0][1]));
        Game.Get<RewardSaveModule>().RemoveAllRewards(owner);
        Assert.NotEqual(second, Shown(owner, owner.AllRewards[0][1]));
    }

    [Fact]
    public void Only_what_asks_for_it_is_rolled_beforehand()
    {
        var rolls = Game.Get<RewardSaveModule>();
        var kept = new RewardSetting(1, [Set(Reward(Coins))], shouldBeSaved: true);
        // The clone takes over the wish to be saved, while the third setting has the same sets
        // without it. One unsaved setting is enough to make HasSavedRewards false for the whole
        // list.
        IRewardSetting[] settings = [kept, kept.Clone(), new RewardSetting(1, kept.sets)];
        var owner = new Owner(settings);
        rolls.SaveRewards(owner, settings, Source);
        Assert.Equal((true, false), (rolls.HasSavedRewards(owner, settings[..2]), rolls.HasSavedRewards(owner, settings)));
    }

    [Fact]
    public void A_scale_multiplies_the_picks_of_settings_and_the_counts_of_rewards_but_not_its_exceptions()
    {
        var locks = Game.Get<LocksResolver>();
        // Used directly, without Applier: a reward's count is scaled from 3 to 6, but a setting
        // gets 2 picks instead of 1 and its sets stay as they are. Crystals are excepted in both
        // forms.
        var scales = new RewardScalesConfig { rewardScales = [Scale(2, Open)], resourcesWithConstCount = [Res(Crystals)] };
        ResourceRewardData[] rewards = [Reward(Coins, 3), Reward(Crystals, 3)];
        Assert.Equal("6 Coins, 3 Crystals", Describe(scales.GetScaledRewards(locks, rewards)));
        Assert.Equal([2, 1], scales.GetScaledRewards(locks, rewards.Select(reward => new RewardSetting(1, [Set(reward)])))
            .Select(setting => setting.Count));
    }

    [Fact]
    public void Places_that_read_alike_have_keys_of_their_own()
    {
        // Row 1 with column 12 and row 11 with column 2 would both read 112 if the indexes were
        // simply joined, and the two places would then share one saved roll.
        var owner = new Owner(
            [.. Enumerable.Range(0, 12).Select(_ => Enumerable.Range(0, 13).Select(_ => new RewardSetting(1, [])).ToArray())]);
        Assert.NotEqual(RewardSaveModule.GetRewardId(owner, owner.AllRewards[1][12]),
            RewardSaveModule.GetRewardId(owner, owner.AllRewards[11][2]));
    }

    [Fact]
    public void Equal_amounts_merge_at_the_end_of_a_list_and_items_never()
    {
        // The 1 coin is taken from its place and joins the last 4 as 5 at the end. The 2 coins
        // stay apart because their grade differs, and the Riveters stay two entries.
        List<ResourceRewardData> list = [];
        list.AddRewards([Reward(Coins, 1), Reward(Weapon), Reward(Coins, 2, grade: Grade.Rare), Reward(Weapon), Reward(Coins, 4)]);
        Assert.Equal("1 Riveter, 2 Coins, 1 Riveter, 5 Coins", Describe(list));
    }

    [Fact]
    public void A_remote_value_replaces_presets_as_far_as_it_can_be_read()
    {
        var entities = Game.Get<EntitiesConfig>();
        var preset = entities.Get<RewardDataBundle>("rateus-gift")!;
        Assert.Same(preset, entities.Get<RewardDataBundle>("rateus-gift"));
        Assert.Same(preset, Assert.Single(entities.GetAll<RewardDataBundle>()));
        // The closing bracket is cut off so that one more entry can be appended to the array
        // below.
        string remote = entities.GetJsonFromDefaultConfigs().Replace(Crystals, Coins).TrimEnd(']');
        // The type of this entry is not one that the config can read; it must be dropped without
        // spoiling the valid entry before it.
        entities.ApplyRemoteValue(remote + """, { "Key": "odd", "Type": "Process", "Data": "{}" }]""");
        Assert.Equal([preset.Datas[0] with { ResourceId = Coins }], entities.Get<RewardDataBundle>("rateus-gift")!.Datas);
        Assert.Null(entities.Get<RewardDataBundle>("odd"));
    }
}
