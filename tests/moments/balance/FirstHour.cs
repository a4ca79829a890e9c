namespace Moments;

/// <summary>A run of a career: when it ended, and the might that it began with.</summary>
public sealed record CareerRun(int Episode, int Try, double Minute, int Might, RunReport Report);

/// <summary>`Firsts` has the minute at which something happened for the first time, `Holdings` what the player has in the end.</summary>
public sealed record CareerReport(List<CareerRun> Runs, Dictionary<string, double> Firsts, Dictionary<string, int> Holdings);

/// <summary>The first hour of a new player, in which the pilot earns everything itself.</summary>
public static class FirstHour
{
    /// <summary>
    /// A fresh account plays the newest episode again and again, takes only the free revive, and does its homework in between.
    /// </summary>
    public sealed class Trial(Skill skill, int seed, double minutes = 60) : Moment, ITrial<CareerReport>
    {
        /// <summary>What a person needs and the pilot does not: to read a choice of cards, and to look round the dock.</summary>
        const double SecondsPerCard = 3, SecondsAtTheDock = 60;

        double minute;

        public CareerReport Report { get; } = new([], [], []);

        public override void Prepare(Scope account) => account.KnowDoors();

        public override void Play(Tester tester)
        {
            tester.Wait(0.1f);
            for (var episode = tester.Game.Scenes.Scope.Episode(0); minute < minutes; episode = tester.Get<EpisodeEntry>().Newest)
            {
                if (!PlayRun(tester, episode))
                {
                    Note("out of energy", true);
                    break;
                }
                tester.Do(() => Homework.Do(tester.Game.Scenes.Scope));
                TakeStock(tester.Game.Scenes.Scope);
            }
        }

        bool PlayRun(Tester tester, EpisodeConfig episode)
        {
            double began = tester.Game.Loop.RealTime;
            int might = tester.Get<MightModule>().GetCurrentMight().defaultMight;
            bool paid = false;
            tester.Do(() => paid = tester.Get<EpisodeEntry>().TryStart(episode, EpisodeType.EpisodeDefault));
            if (!paid) return false;

            var run = new Pilot(tester, seed * 100 + Report.Runs.Count, skill) { Revives = episode.episodeNumber == 1 ? 1 : 0 }.PlayRun();
            tester.Wait(2);
            tester.Tap(run.Won ? "CLAIM" : "TO THE DOCK");
            tester.WaitForScene();
            var spent = TimeSpan.FromSeconds(tester.Game.Loop.RealTime - began + run.Cards * SecondsPerCard + SecondsAtTheDock);
            tester.Later(spent);
            minute += spent.TotalMinutes;

            int number = episode.episodeNumber;
            Report.Runs.Add(new(number, Report.Runs.Count(earlier => earlier.Episode == number) + 1, minute, might, run));
            Note($"episode {number} won", run.Won);
            Note("defeat", !run.Won);
            return true;
        }

        void TakeStock(Scope account)
        {
            var equipment = account.Get<EquipmentModule>();
            var hero = account.Get<PlayerSkinsModule>().GetCurrentSkin();
            var holdings = Report.Holdings;
            var (stars, level, _, _) = account.Get<SkinsProgressionModule>().GetDataForSkin(hero);
            var weapons = equipment.GetAllItems().Where(item => item.resource is WeaponDataConfig).ToArray();
            holdings["might"] = account.Get<MightModule>().GetCurrentMight().defaultMight;
            holdings["account level"] = account.Get<AccountProgressionModule>().CurrentLevel;
            holdings["hero level"] = level;
            holdings["talents"] = account.Get<AccountProgressionTreeModule>().GetProgress(TreeType.First);
            holdings["kinds of main weapon"] = weapons.DistinctBy(item => item.Id).Count();
            foreach (var row in account.Get<GameResourcesModule>().UnsafeStackableResources) holdings[row.Key] = row.Value;

            foreach (var grade in new[] { Grade.Uncommon, Grade.Rare, Grade.Epic })
                Note($"{grade} main weapon", weapons.Any(item => !item.Grade.IsLess(grade)));
            Note("special weapon", equipment.IsEquipped(EquipType.SpecialWeapon));
            Note("hero level", level > 0);
            Note("talent", holdings["talents"] > 0);
            Note("Otto joins", hero.Id == "Otto_Hero");
            Note("hero's star", stars > 0);
        }

        void Note(string what, bool happened)
        {
            if (happened) Report.Firsts.TryAdd(what, minute);
        }
    }
}
