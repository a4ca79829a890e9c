/*
 * Lets the player choose a difficulty, see what it asks and brings, and start the run. OnShow
 * selects the difficulty after the last one passed. The buttons change the modules or open other
 * windows, and Refresh redraws everything from the modules: after a change of difficulty, on the
 * two events and once a second. The drops are counted on a preview hero that carries the boosters
 * of the moment.
 */
namespace UI.Modes;

/// <summary>The giga grind's difficulties, with exactly the drops that a run started now would bring.</summary>
public sealed partial class GigaGrindWindow : BroomWindow
{
    [Inject] readonly GigaGrindModule grind = null!;
    [Inject] readonly GigaGrindMode mode = null!;
    [Inject] readonly GigaGrindConfig config = null!;
    [Inject] readonly GigaGrindTemporaryBoostersModule boosters = null!;
    [Inject] readonly RestorableResourcesModule refills = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public IReadOnlyList<GigaGrindRegularReward> Drops => drops.Cells;

    protected override void Awake()
    {
        base.Awake();
        RefreshEvery = 1;       // a booster may run out
        start.Clicked = () => mode.TryStart();
        start.Pays = true;
        buyEnergy.Clicked = () => windows.Show<BuyEnergyForGigaGrindWindow>();
        buyPass.Clicked = () => windows.Show<GigaGrindRewardsPassWindow>();
        // The combined delegate runs in order: the module changes first, then the redraw is asked
        // for.
        difficulty.Less.Clicked = (Action)grind.DecrementDifficulty + RefreshSoon;
        difficulty.More.Clicked = (Action)grind.IncrementDifficulty + RefreshSoon;
        passTime.TimeLeft = () => grind.TryGetRewardsPassTime(out var left) ? left : default;
        Listen<GigaGrindUpdatedEvent>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    /// <summary>
    /// With 4 passed the window opens at 5; a choice made while it was open before is not kept.
    /// </summary>
    protected override void OnShow() => grind.SetDifficulty(grind.PassedCount + 1);

    /// <summary>
    /// Goes through the button, so that the key and a tap share one handler.
    /// </summary>
    protected override void HandleEnterKey() => start.Click();

    protected override void Refresh()
    {
        int chosen = grind.GetDifficulty();
        difficulty.Show(chosen, config.Leveling.Count, canRaise: chosen < config.Leveling.Count);
        ShowChore(grind.Leveling);
        ShowRewards(grind.Leveling, grind.IsPassed(chosen));
        ShowEnergy();
        passTime.Active = grind.IsRewardsPassActive;
        buyPass.Active = !passTime.Active;
        start.Active = grind.IsDifficultyOpen;
        lockedText.Active = !start.Active;
        // Names the next difficulty to pass, not the chosen one: with 4 passed and 7 chosen it
        // says 5.
        lockedText.Say("grind_locked", grind.PassedCount + 1);
    }

    void ShowChore(GigaGrindLevelingData leveling)
    {
        int own = might.GetCurrentMight().defaultMight;
        // Written before the early return below, so it is right for a level without a chore too.
        power.Text.Colored(own >= leveling.Might ? Skin.Gain : Skin.Lack).Value = $"{own}/{leveling.Might}";
        if (leveling.SpecialProperty?.ChallengeProperty is not { } chore) return;
        choreIcon.Art = chore.Icon;
        choreTitle.Say(chore.TitleLocalizationKey);
        choreText.Say(chore.DescLocalizationKey);
    }

    void ShowRewards(GigaGrindLevelingData leveling, bool passed)
    {
        // Only the first reward has a place here; an empty list gives the default.
        firstTime.UpdateContent(leveling.FirstTimeReward.ElementAtOrDefault(0));
        firstTime.IsClaimed = passed;

        // The hero lives only for this method. It needs its effects before CountFor is asked, and
        // the energy boosters join only if the energy suffices. The list below works out its
        // counts at once, and a DropRange keeps just the numbers, so nothing shown depends on the
        // hero afterwards.
        using var hero = new HeroPreview(Scope);
        foreach (var (booster, stacks) in boosters.GetBoosters().Concat(grind.HasEnergyToStartGrind ? grind.GetEnergyBoosters() : []))
            hero.AddEffect(booster, stackCount: stacks);
        drops.Show(
        [
            .. leveling.Rewards.Select(drop => new DropRange(drop.Grade, drop.CountFor(hero), IsPassReward: false)),
            .. leveling.PassRewards.Select(drop => new DropRange(drop.Grade, drop.CountFor(hero), IsPassReward: true)),
        ]);
    }

    void ShowEnergy()
    {
        bool enough = grind.HasEnergyToStartGrind;
        energy.Text.Value = $"{resources.Count(config.Energy)}/{refills.GetMaxCount(config.Energy)}";
        energyText.Colored(enough ? Skin.Gain : Skin.Pale)
            .Say(enough ? "grind_with_energy" : "grind_without_energy", config.StartGrindPrice.Count);
        // Offered only when energy is short and at least one way to refill it is left.
        buyEnergy.Active = !enough && (refills.HasAdRecoveryPoints(config.Energy) || refills.HasBuyRecoveryPoints(config.Energy));
        // Without enough energy no price is shown, but the start button stays, since it depends on
        // the difficulty being open and not on energy.
        cost.Show(enough ? config.StartGrindPrice : null);
    }
}
