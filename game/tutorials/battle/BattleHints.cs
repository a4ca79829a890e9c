/*
 * Shows short hints during a battle, one window at a time. Start fills a waiting list, either with
 * the first battle's hints or with the later ones that preferences don't yet mark as shown;
 * without a level order the list stays empty. Each tick then takes the first due hint off the list
 * and hands it to BattleHintWindow.
 */
namespace UI.Battles;

/// <summary>
/// A few words about a battle, shown from when they are `Due` until they were `Followed`; without `Followed`, for a few seconds.
/// </summary>
public sealed record BattleHint(string Icon, string Key, Func<bool> Due, Func<bool>? Followed = null)
{
    /// <summary>
    /// Built from Key, so "hint_fire" gives "hint_fire_title"; an object initializer can replace
    /// it, as the ability's hint does.
    /// </summary>
    public string TitleKey { get; init; } = Key + "_title";
    public string DescKey { get; init; } = Key + "_desc";
}

/// <summary>
/// Which hints there are, and when. The first battle has its own, each time it is played; the others come once on a machine.
/// </summary>
public sealed class BattleHints(
    BattleRunData run, TutorData tutor, Level level, Player hero, EnemiesContainer enemies, SpecialWeapons weapons,
    InputProvider input, PreferencesProvider preferences, UiWindowsManager windows) : IStart, ITick
{
    public const string Move = "hint_move";
    const float WalkingTime = 1.2f;
    const int CrowdSize = 4;

    readonly List<BattleHint> waiting = [];
    /// <summary>
    /// Grows each time the first hint's Followed is called with input pressed, so a second call in
    /// a frame would count that frame twice.
    /// </summary>
    float walked;

    bool IsFirstBattle => run.levelsOrderConfig == tutor.tutorLevels;
    bool IsWon => level.LevelScenario.IsFinished;
    /// <summary>
    /// Progress must be exactly 0: once it moves, the exit hint counts as followed.
    /// </summary>
    bool IsExitWaiting => IsWon && level.Find<ExitPoint>() is { IsOpen: true, Progress: 0 };
    bool HasBeatenOne => level.LevelScenario.ProgressData.Progress > 0;

    void IStart.Start()
    {
        if (run.levelsOrderConfig != null)
            waiting.AddRange(IsFirstBattle ? FirstHints() : LaterHints().Where(hint => preferences.Read(hint.Key, 0) == 0));
    }

    void ITick.Tick(float dt)
    {
        if (waiting.Count == 0 || windows.IsActive<BattleHintWindow>() || windows.IsActive<NotificationsWindow>()) return;
        foreach (var hint in waiting)
        {
            // A hint that isn't due is passed over and keeps its place, so list order decides only
            // between hints due in the same tick.
            if (!hint.Due()) continue;
            // Changing the list inside its own foreach works only because the method returns
            // before the next step of the loop.
            waiting.Remove(hint);
            if (!IsFirstBattle) preferences.Write(hint.Key, 1);
            preferences.Save();
            windows.Show<BattleHintWindow>(window => window.SetParameters(hint));
            return;
        }
    }

    BattleHint[] FirstHints() =>
    [
        new("running_shoe", Move, () => true, () => IsWon || (walked += input.IsInputPressed ? hero.Loop.Delta : 0) >= WalkingTime),
        new("riveter_icon", "hint_fire", () => !IsWon && hero.IsInAttackState, () => IsWon || HasBeatenOne),
        new("exp_gem", "hint_gems", () => !IsWon && HasBeatenOne),
        new("exit_sign", "hint_exit", () => IsExitWaiting, () => !IsExitWaiting),
    ];

    IEnumerable<BattleHint> LaterHints()
    {
        yield return new("stopwatch", "hint_hold_out",
            () => level.LevelScenario is EndlessBattleLevelScenario && run.levelsOrderConfig is { levels.Count: > 1 });
        yield return new("danger_sign", "hint_danger", () => CountFighters(EnemyTag.Ranged) > 0);
        yield return new("item_special", "hint_special", () => weapons.CanUse(WeaponType.Special) && CountFighters() >= CrowdSize);
        if (hero.PlayerData.AbilityData is not { } ability) yield break;
        // Only the texts come from the ability; preferences still remember this hint as
        // "hint_run".
        yield return new("running_shoe", "hint_run", () => hero.Mover.MoveBarValue > 0.4f)
        {
            TitleKey = ability.TitleLocalizationKey, DescKey = ability.DescLocalizationKey,
        };
    }

    /// <summary>
    /// Without a kind, each enemy is compared with its own tag and so matches. With three ranged
    /// and two other enemies able to attack, this gives 5, and 3 for Ranged.
    /// </summary>
    int CountFighters(EnemyTag? kind = null)
    {
        var all = enemies.GetAvailableEnemies;
        int count = 0;
        for (int i = 0; i < all.Count; i++)
            if (all[i].CanAttack && (kind ?? all[i].Tag) == all[i].Tag) count++;
        return count;
    }
}
