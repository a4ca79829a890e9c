/*
 * Simulates the bots of a board in two phases. CreateBotsForSave draws their names and, for each
 * day of the period, the times of their runs, extra points and progress rewards.
 * ClaimPastRewardsByBots later turns the entries whose time has come into points and removes them,
 * so that a second look can't pay them again. What an entry is worth is settled only at payment,
 * so both phases draw on the same random stream.
 */
namespace Meta.Leaderboards;

/// <summary>
/// When a period begins, draws all that its bots will do. Points are added when somebody looks at the board: nothing runs on a timer.
/// </summary>
public sealed class LeaderboardBotPlanner(LocksResolver locks, RandomStreams streams, Log log)
{
    const int NameTries = 50;

    readonly Random random = streams["LeaderboardBots"];

    public List<LeaderboardBotData> CreateBotsForSave(LeaderboardConfig config)
    {
        // One set serves all the groups, which keeps a name unique on the whole board.
        HashSet<string> names = [];
        List<LeaderboardBotData> bots = [];
        foreach (var group in config.leaderboardBotsList)
        {
            var profile = group.leaderboardBot;
            for (int i = 0; i < group.botsCount; i++)
                bots.Add(new()
                {
                    id = profile.id, botName = GetRandomUniqueName(profile, names), eventDayDataList = GetDayDataList(config, profile),
                });
        }
        return bots;
    }

    /// <summary>False when nothing was due.</summary>
    public bool ClaimPastRewardsByBots(LeaderboardConfig config, LeaderboardData period, DateTime now)
    {
        bool paid = false;
        foreach (var bot in period.leaderboardBotDataList)
        {
            var profile = config.GetLeaderboardBot(bot.id);
            // A bot with an unknown id is still worked through: its runs earn points from the
            // board's config, while its other activities are worth 0.
            if (profile == null && bot.eventDayDataList.Count > 0) log.Error($"Wrong id {bot.id} of leaderboardBot was requested!");
            // The loop walks a copy, because finished days are removed from the dictionary on the
            // way.
            foreach (var (number, day) in bot.eventDayDataList.ToArray())
            {
                // Day numbers start at 1. At 10:00 on day 3 this is 10 hours for day 3 and 34
                // hours for day 2, so whatever an earlier day still holds is due as well.
                var sinceMidnight = now - period.FirstDay.AddDays(number - 1);
                if (sinceMidnight < TimeSpan.Zero) continue;
                // The operator |= always evaluates its right side, so the later lists are paid
                // even when an earlier one already was.
                paid |= Pay(bot, day.gamePassDataList, sinceMidnight, pass => GetGamePassResourceCount(config, pass.rewardMultiplier));
                paid |= Pay(bot, day.addSourceDataList, sinceMidnight, _ => PointsFrom(profile?.addSourceList));
                paid |= Pay(bot, day.progressRewardsList, sinceMidnight, _ => PointsFrom(profile?.progressRewardsList));
                // A day that was drawn without activities also goes once it has begun, and its
                // removal counts as a change.
                if (day.IsEmpty) paid |= bot.eventDayDataList.Remove(number);
            }
        }
        return paid;
    }

    static bool Pay<T>(LeaderboardBotData bot, List<T> activities, TimeSpan sinceMidnight, Func<T, int> worth) where T : BotActivity
    {
        int before = activities.Count;
        // Going backwards keeps RemoveAt from shifting entries that are still to be visited.
        for (int i = before - 1; i >= 0; i--)
        {
            // The entries lie in the order in which they were drawn, not by time, so one that
            // isn't due must not end the loop.
            if (sinceMidnight < activities[i].activityTime) continue;
            bot.leaderboardPoints += worth(activities[i]);
            activities.RemoveAt(i);
        }
        return activities.Count < before;
    }

    /// <summary>The points of a run are looked up only when they are added, so that the bots get better as the player does.</summary>
    int GetGamePassResourceCount(LeaderboardConfig config, float rewardMultiplier)
    {
        var rewards = config.gamePassRewardList.gamePassRewards;
        if (rewards.Count == 0) throw new InvalidOperationException("GamePassRewardsList is null!");
        // The first reward counts whatever its lock says, so Max has at least one element.
        int best = rewards.Where(reward => reward == rewards[0] || locks.IsUnlocked(reward.claimLock))
            .Max(reward => reward.eventResourceCount);
        // The fraction is cut off: a best of 25 with a multiplier of 1.5 gives 37.
        return (int)(best * rewardMultiplier);
    }

    int PointsFrom(AddSourceList? list) => list?.addSources.RandomElementByWeight(random)?.eventResourceCount ?? 0;

    string GetRandomUniqueName(LeaderboardBot profile, HashSet<string> used)
    {
        for (int tries = 1; ; tries++)
        {
            string name = profile.defaultNamesConfig.GetRandomName(random);
            // Attempt 51 adds a 2 to the name, attempt 52 a 3. The rising number ends the loop
            // even if every plain name is taken.
            if (tries > NameTries) name += $" {tries - NameTries + 1}";         // the list has run out
            if (used.Add(name)) return name;
        }
    }

    Dictionary<int, EventDayData> GetDayDataList(LeaderboardConfig config, LeaderboardBot bot)
    {
        Dictionary<int, EventDayData> days = [];
        int progressRewardsLeft = config.maxProgressRewardsCount;
        for (int number = 1; number <= config.periodInDays; number++)
        {
            var day = days[number] = new();
            // The count is rolled once, in the initialiser, and then counted down; a roll in the
            // condition would be repeated at each turn.
            for (int i = RollCount(random.Between(bot.minGamePassCountPerDay, bot.maxGamePassCountPerDay)); i > 0; i--)
            {
                var time = TimeOfDay(bot);
                day.gamePassDataList.Add(
                    new() { activityTime = time, rewardMultiplier = random.Between(bot.minRewardMultiplier, bot.maxRewardMultiplier) });
            }
            for (int i = RollCount(number == config.periodInDays ? bot.lastDayDonationChance : bot.addSourceProbabilityPerDay); i > 0; i--)
                day.addSourceDataList.Add(new() { activityTime = TimeOfDay(bot) });
            // Both counters fall together. With 1 left for the period and a roll of 2, one reward
            // is added and later days get none.
            for (int i = Math.Min(RollCount(bot.progressRewardsProbabilityPerDay), progressRewardsLeft); i > 0; i--, progressRewardsLeft--)
                day.progressRewardsList.Add(new() { activityTime = TimeOfDay(bot) });
        }
        return days;
    }

    /// <summary>
    /// The strict comparison keeps whole numbers exact: 2.0 leaves a fraction of 0, which no roll
    /// is below, so the result is 2. An expected 0 therefore switches an activity off.
    /// </summary>
    int RollCount(float expected) => (int)expected + (expected % 1 > random.NextSingle() ? 1 : 0);

    SerializedTime TimeOfDay(LeaderboardBot bot)
    {
        var period = random.Pick(bot.activityPeriodList.activityPeriods);
        // Next leaves out its upper bound, so 1 is added to make the last second possible. A
        // period from 100 to 100 gives 100.
        return random.Next(period.minEndTimeInDayGMT, period.maxEndTimeInDayGMT.Seconds + 1);
    }
}
