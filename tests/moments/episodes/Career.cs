namespace Moments;

/// <summary>Gives a made-up player a past.</summary>
public static class Career
{
    public static EpisodeConfig Episode(this Scope scope, int number) =>
        scope.Get<DefinitionsProvider>().GetAllOf<EpisodeConfig>().First(e => e.episodeNumber == number);

    /// <summary>All episodes before this one count as won, their chests as taken; none of their rewards is given.</summary>
    public static void Reach(this Scope account, int number, bool knowsDoors = true)
    {
        if (knowsDoors) account.KnowDoors();
        foreach (var episode in Enumerable.Range(0, number).Select(account.Episode))
        {
            account.Win(episode);
            account.Get<EpisodePassStatisticModule>().MarkUnlockAnimationShown(episode);
            for (int stage = 0; stage < episode.Stages.Count; stage++)
                account.Get<LevelScenarioProgressModule>().MarkRewardsWasClaimed(episode, stage);
        }
    }

    /// <summary>Counts an episode as won. What it pays is still to be taken.</summary>
    public static void Win(this Scope account, EpisodeConfig episode)
    {
        account.Get<EpisodePassStatisticModule>().OnEpisodeWin(episode.id, TimeSpan.FromMinutes(5));
        account.Get<LevelScenarioProgressModule>().TryUpdateMaxProgress(episode, 1);
        foreach (var level in episode.levels)
            account.Get<LevelPassStatisticModule>().OnLevelWin(level, starsCount: 0, silence: true, EpisodeType.EpisodeDefault);
    }

    /// <summary>The gear of a first try: what the first wins of the earlier episodes pay for.</summary>
    public static void DressFor(this Scope account, int number)
    {
        if (number < 2) return;
        if (number > 3)
        {
            account.DressForMight(account.Episode(number).powerRequirement!.requiredPower);
            return;
        }
        Wear(EquipType.MainWeapon, "Riveter_Wpn", Grade.Uncommon, level: number == 2 ? 3 : 5);
        Wear(EquipType.ArmorGadget, "OvenGlove_Gad", number == 2 ? Grade.Common : Grade.Uncommon, level: number == 2 ? 2 : 3);
        if (number < 3) return;
        Wear(EquipType.SpecialWeapon, "PartyPopper_Spc", Grade.Common, level: 1);
        Wear(EquipType.AttackGadget, "WindUpKey_Gad", Grade.Common, level: 1);
        var hero = account.Get<PlayerSkinsModule>().GetCurrentSkin();
        var heroLevels = account.Get<SkinsProgressionModule>();
        for (int i = 0; i < 3; i++)
        {
            foreach (var part in heroLevels.GetNextLevelPrice(hero)!.price)
                account.Get<GameResourcesModule>().Add(part.res, (int)part.count);
            heroLevels.TryUpgradeLevel(hero);
        }

        void Wear(EquipType slot, string id, Grade grade, int level)
        {
            account.Wear(id, grade);
            for (int i = 0; i < level; i++) account.Get<SlotsUpgradeModule>().Upgrade(slot);
        }
    }
}
