/*
 * Shows the arena's tickets and chosen difficulty, and starts either a battle or a sweep. Awake
 * wires the buttons and listens for events that could change what is shown; Refresh then reads
 * everything anew from ArenaRushModule and ArenaRushMode, so the window holds no copy of the
 * state. Both ways of playing cost a ticket, and a failed attempt at either leads to the ticket
 * offers.
 */
namespace UI.Modes;

/// <summary>The arena's tickets, its difficulty and what that is worth.</summary>
public sealed partial class ArenaRushWindow : PanelWindow
{
    [Inject] readonly ArenaRushModule arena = null!;
    [Inject] readonly ArenaRushMode mode = null!;
    [Inject] readonly ArenaRushConfig config = null!;
    [Inject] readonly QuickFarmModule quickFarm = null!;
    [Inject] readonly MightModule might = null!;
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    bool CanSweep => arena.CanSweepDifficulty && quickFarm.QuickFarmAvailable(config.EpisodeConfig);

    protected override void Awake()
    {
        timer.TimeLeft = arena.GetLeftTime;
        buyTickets.Clicked = OfferTickets;
        start.Clicked = StartBattle;
        start.Pays = true;
        sweep.ForMembers = ShowQuickFarm;
        // The combined delegate runs in order: the difficulty changes first, then the refresh is
        // requested.
        difficulty.Less.Clicked = (Action)arena.DecrementDifficulty + RefreshSoon;
        difficulty.More.Clicked = (Action)arena.IncrementDifficulty + RefreshSoon;
        Listen<DayResetEvent>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void OnShow() => might.TrySaveLaggingMight(EpisodeType.ArenaRush);

    protected override void HandleEnterKey() => start.Click();

    protected override void Refresh()
    {
        var levelings = config.EpisodeConfig.leveling;
        tickets.Text.Value = $"{arena.GetAvailableTriesCount()}/{arena.GetMaxTriesCount()}";
        // Hidden while any ticket is left, so at 1/3 no countdown shows although a top-up is due.
        timer.Active = !arena.CanSpendTries;
        badge.Mark = arena.CanSpendTries ? "!" : null;
        start.IsFaint = !arena.CanSpendTries;
        // The first difficulty has no leveling, hence the + 1: three levelings make four
        // difficulties.
        difficulty.Show(arena.GetDifficulty(), levelings.Count + 1, arena.CanRaiseDifficulty);
        gold.Setup(mode.Gold);
        // Grey only for members; for others the button keeps its colour whether or not a sweep is
        // possible.
        sweep.Grey = club.IsCardActive && !CanSweep;

        // Index difficulty - 1 is the next difficulty: at 2 it is levelings[1], the third. At the
        // last one it is out of range and gives null, which hides the row.
        var nextLock = arena.CanRaiseDifficulty ? null : levelings.ElementAtOrDefault(arena.GetDifficulty() - 1)?.condition;
        nextOpens.Active = nextLock != null;
        if (nextLock != null) nextOpensText.Say(nextLock.DescLocalizationKey);
    }

    void OfferTickets() => windows.Show<BuyArenaResourceWindow>();

    void StartBattle()
    {
        if (!mode.TryStart()) OfferTickets();
    }

    void ShowQuickFarm()
    {
        if (!CanSweep)
        {
            // No next difficulty can open the sweeps of the last one: LastDiffculityLock does.
            bool isLast = arena.GetDifficulty() > config.EpisodeConfig.leveling.Count;
            windows.ShowHint(isLast && !arena.CanSweepDifficulty ? config.LastDiffculityLock!.DescLocalizationKey : "arena_no_sweep");
            return;
        }
        // The ticket stands in for the episode's own cost: HasEntry looks for one, and EnterSweep
        // takes it.
        var order = new QuickFarmOrder(config.EpisodeConfig)
        {
            Leveling = arena.Leveling, IgnoreEnterCost = true, HasEntry = () => arena.CanSpendTries, Modifiers = mode.GetSweepModifier,
        };
        windows.Show<QuickFarmPanel>(w => w.SetParameters(order, EnterSweep, RefreshSoon));
    }

    bool EnterSweep()
    {
        if (mode.TryEnterSweep()) return true;
        OfferTickets();
        return false;
    }
}
