namespace UI.Episodes;

/// <summary>The episodes side by side, with what each costs and unlocks. One that has just opened is shown off once.</summary>
public sealed partial class EpisodeSelectWindow : CustomRenderWindow
{
    const float ScrollDuration = 0.4f, StartFadeDuration = 0.15f;

    [Inject] readonly CheatsVariables cheats = null!;
    [Inject] readonly EpisodeEntry entry = null!;
    [Inject] readonly EpisodePassStatisticModule passes = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    EpisodesSet set = null!;

    IReadOnlyList<EpisodeConfig> All => set.levelsOrderConfigs;
    EpisodeConfig Current => All[carousel.Current];
    EpisodeConfig? Next => All.ElementAtOrDefault(carousel.Current + 1);

    /// <summary>The player has got what the present episode unlocks.</summary>
    bool HasReceivedUnlocks => Next == null ? passes.Passed(Current.id) : entry.IsUnlocked(Next);

    public Element StartButton => startButton;

    public void SetParameters(EpisodesSet episodes) => set = episodes;

    protected override void Awake()
    {
        startButton.Clicked = StartBattle;
        cost.PayButton = startButton;
        exitButton.Clicked = Close;
        nextButton.Clicked = () => carousel.Next();
        prevButton.Clicked = () => carousel.Previous();
        carousel.Placed = (cell, distance) => cell.Place(distance);
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override void OnShow()
    {
        int newest = entry.LastUnlocked(All);
        bool fresh = !passes.WasUnlockAnimationShown(All[newest]) || cheats.AlwaysShowEpisodeLockAnimation.Value;
        passes.MarkUnlockAnimationShown(All[newest]);
        carousel.Changed = null;
        carousel.Show(All);
        carousel.GoTo(fresh && newest > 0 ? newest - 1 : newest);
        carousel.Changed = _ => OnActiveChanged();
        OnActiveChanged();
        startButton.Alpha = 1;
        if (fresh) PresentNewest(newest);
    }

    protected override void HandleEnterKey() => startButton.Click();

    void OnActiveChanged()
    {
        unlocks.Setup(Current, Next, HasReceivedUnlocks);
        RefreshSoon();
    }

    protected override void Refresh()
    {
        nextButton.Active = entry.IsUnlocked(Next);
        prevButton.Active = carousel.Current > 0;
        startButton.Interactable = entry.IsUnlocked(Current);
        cost.Show(Current.enterCost);
        quickFarmButton.Setup(Current);
    }

    /// <summary>The locks fall off what the last episode gave, the map moves on, and the next prizes are held up and locked away.</summary>
    async void PresentNewest(int newest)
    {
        using var blocked = windows.Block();
        startButton.Alpha = 0;          // it could not be pressed, and would invite a tap that lands on the prizes
        if (newest > 0)
        {
            unlocks.Setup(Current, Next, open: false);
            await Wait(0.2f);
            sounds.Play("Unlock_Snd");
            var fall = unlocks.AnimateLockFalling();
            using (Loop.Events.Listen<Tapped>(_ => fall.Complete())) await fall;
            carousel.Changed = _ =>
            {
                OnActiveChanged();
                if (!HasReceivedUnlocks) unlocks.FadeIconsAndLocks();      // the new prizes are first seen when they are held up
            };
            carousel.GoTo(newest, ScrollDuration);
            await Wait(ScrollDuration);
            carousel.Changed = _ => OnActiveChanged();
        }
        if (HasReceivedUnlocks || unlocks.Prizes.Count == 0)
        {
            _ = startButton.FadeTo(1, StartFadeDuration);
            return;
        }
        unlocks.FadeIconsAndLocks();
        windows.Show<UnlockPreview>(w => w.SetParameters(unlocks, AnimateUnfadeLocks));
    }

    async void AnimateUnfadeLocks()
    {
        using var blocked = windows.Block();
        _ = unlocks.Punch(0.06f);
        await unlocks.AnimateIconsAndLocksAppear();
        _ = startButton.FadeTo(1, StartFadeDuration);
    }

    void StartBattle()
    {
        if (!entry.TryStart(Current, set.episodeType) && Current.enterCost?.Res is RestorableGameResource restorable)
            windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(restorable));
    }
}
