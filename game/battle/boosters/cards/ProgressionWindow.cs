namespace UI.Battles;

/// <summary>When the window offers all three cards in place of new ones.</summary>
public sealed class ProgressionWindowConfig : Definition, IDefinitionSingle
{
    public Lock? takeAllLock { get; init; }
}

/// <summary>
/// The choice of one card in three. Further choices wait while it is open, so the battle stays paused through all of them and through a
/// re-roll. A choice without any cards left is skipped. When the hero falls, the window closes like all others; it keeps the choices that
/// are owed, and goes on with them when it is shown again.
/// </summary>
public sealed partial class ProgressionWindow : InGameAutoPauseWindow
{
    /// <summary>`Buffs` draws the offers, anew for a re-roll.</summary>
    public readonly record struct Data(
        Func<IReadOnlyList<(QuickBuff Buff, int Level)>> Buffs, bool IsReRoll = false, bool IsArena = false, bool ShowTakeAll = false)
    {
        /// <summary>The heading of a choice that does not come from a new level.</summary>
        public string? TitleKey { get; init; }
    }

    [Inject] readonly QuickBuffsController buffs = null!;
    [Inject] readonly ExperienceController experience = null!;
    [Inject] readonly BoosterEffectsApplier applier = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;

    /// <summary>The choices that are still owed. While cards are shown, the first entry is theirs.</summary>
    readonly List<Data> pendingChoices = [];
    Tween? takenAnimation;
    bool isDealt, hasChosen;

    /// <summary>The cards lie still and can be taken.</summary>
    public bool IsReady { get => cardRow.Touchable; private set => cardRow.Touchable = extras.Touchable = value; }
    public IReadOnlyList<ProgressionElement> Cards => cards;

    protected override bool StaysWhenClosed => pendingChoices.Count > 0;

    public void SetParameters(Data data) => pendingChoices.Add(data);

    protected override void Awake()
    {
        foreach (var card in cards) card.Clicked = () => Take(card);
        WireExtras();
    }

    protected override void OnShow() { if (!isDealt) Next(); }

    protected override void OnClose()
    {
        takenAnimation?.Stop();
        isDealt = false;
    }

    /// <summary>A card must be taken.</summary>
    protected override void HandleBackButton() { }
    protected override void HandleEnterKey() { }

    protected override void Update(float dt)
    {
        string typed = Canvas!.Input.Typed;         // also has the letter of a movement key that is still held
        int at = typed.AsSpan().IndexOfAnyInRange('1', '3');
        if (at >= 0 && Scope.Get<UiWindowsManager>() is { IsBlocked: false } windows && windows.IsLastActiveSibling<ProgressionWindow>())
            Take(cards[typed[at] - '1']);
    }

    void Next()
    {
        for (; pendingChoices.Count > 0; pendingChoices.RemoveAt(0))
            if (Deal(pendingChoices[0]))
            {
                sounds.Play("LevelUp_Snd");
                Celebrate();
                return;
            }
        Close();
        if (hasChosen) afterPause.StartWaitInput();
    }

    bool Deal(Data data)
    {
        if (DrawOffers(data) is not { Count: >= 3 } offers) return false;
        isDealt = Touchable = true;
        for (int i = 0; i < cards.Length; i++) cards[i].SetData(offers[i].Buff, offers[i].Level);
        header.Say(data.TitleKey ?? (data.IsArena ? "cards_arena_title" : "cards_title"));
        expBar.Active = data.TitleKey == null;
        expBar.SetProgress(1, experience.CurrentLevel);

        OfferExtras(data);

        sounds.Play("CardsOpen_Snd");
        IsReady = false;
        FanOut().Then(() => IsReady = true);
        return true;
    }

    /// <summary>
    /// A re-roll draws several times and keeps the draw with the fewest refused cards, because the pit stop has only a handful of cards.
    /// </summary>
    IReadOnlyList<(QuickBuff Buff, int Level)> DrawOffers(Data data)
    {
        return data.IsReRoll ? Enumerable.Range(0, 9).Select(_ => data.Buffs()).MinBy(CountRefused)! : data.Buffs();

        int CountRefused(IReadOnlyList<(QuickBuff Buff, int Level)> drawn) =>
            drawn.Count(offer => cards.Any(card => card.Buff == offer.Buff));
    }

    void Take(ProgressionElement card)
    {
        if (!IsReady) return;
        buffs.Choose(card.Buff, player, applier);
        Finish([card], card.Buff.id);
    }

    void Finish(ProgressionElement[] taken, string selected)
    {
        IsReady = false;
        hasChosen = true;
        bool isArena = pendingChoices[0].IsArena;
        pendingChoices.RemoveAt(0);
        takenAnimation = AnimateTaken(taken).Then(Next);
        // The player can steer again while the last card is still flying.
        Touchable = pendingChoices.Count > 0;
        if (!Touchable) afterPause.StartWaitInput();
        analytics.TrackEvent("QuickBuff", ("buff1", cards[0].Buff.id),
            ("buff2", cards[1].Buff.id), ("buff3", cards[2].Buff.id), ("selected", selected),
            ("battleNumber", level.BattleNumber), ("mode", isArena ? "arena" : "main"));
        sounds.Play(taken.Any(card => card.Buff.isGold) ? "GoldCard_Snd" : "CardTake_Snd");
        PowerUp();
    }

    /// <summary>Game time stands still, so all of it begins when the battle goes on.</summary>
    void PowerUp()
    {
        var settings = globals.afterLevelUpSettings;
        player.SetInvulnerability(settings.invulnerabilityTime);
        if (settings.vfx != null) view.Effects.Play(settings.vfx, player.WorldPosition + Vector3.UnitY * 0.1f);
        if (level.Data is global::Data.LevelData.BattleLevelData battle)
            foreach (var booster in battle.PlayerOnPowerUpBoosters) applier.Process(player, booster);
    }
}
