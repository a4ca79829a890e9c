/*
 * Passes taps and purchases to the module and animates the messages that come back. A tap first
 * calls Skip, which brings each view level with the module, and then ClearSnowChain, whose
 * messages start the claim and the fall. When that sequence ends, it calls Skip again, and
 * ShowField redraws the field from the module's state.
 */
using static Meta.NewYearEvents.MatchTwoModule;

namespace UI.Festivals;

/// <summary>Snowball Pairs. The module has settled a tap before anything moves; the window only catches up.</summary>
public sealed partial class MatchTwoWindow : WinterGameWindow
{
    const float DelayForHint = 4, RowInitFallDelay = 0.4f, InitMoveDuration = 0.6f, FallSeconds = 0.42f;
    const int BigGroup = 4;

    [Inject] readonly MatchTwoModule game = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    SnowRewardViewBase[] snowRewardViews = [];
    /// <summary>
    /// The first is the animation of the last tap, the second the pouring of a new field, which
    /// blocks another purchase.
    /// </summary>
    Sequence? catchingUp, pouring;
    float hintTime;
    bool hintShowing;

    protected override void Awake()
    {
        base.Awake();
        CloseOnTapBeside();
        rewardRow.With(snowRewardViews = [.. game.Snows.Select(PanelFor)]);
        generateButton.Clicked = RegenerateField;
        skipButton.Clicked = Skip;
        foreach (var view in snowViews) view.Clicked = () => Tap(view);
        Listen<OnMatchTwoUpdatedWithFullRegen>(e => ShowField(e.WithFullRegen));
        Listen<OnSnowClaimed>(e => ShowClaim(e.Group));
        Listen<OnSnowFalling>(e => ShowFall(e.Moves));
    }

    protected override void OnShow() => ShowField(withFullRegen: false);

    protected override void Update(float dt)
    {
        if (hintShowing || (hintTime -= dt) >= 0) return;
        // Set even if no pair exists, so the search runs once per countdown; ShowField starts the
        // next one.
        hintShowing = true;
        // Without a pair, the biggest chain would be a single piece, which no tap can take.
        if (!game.HasPair) return;
        foreach (var cell in game.GetBiggestSnowChain()) ViewOf(cell).AnimateHighlight();
    }

    SnowRewardViewBase PanelFor(Snow snow) =>
        snow.RewardForBuy.resource is ChristmasBoosterResource ? new SnowRewardView(snow, SeaTab) : new ProgressSnowRewardView(snow);

    SnowView ViewOf(FieldCell cell) => snowViews[cell.Index(FIELD_SIDE)];

    /// <summary>Works while other pieces still move, because a piece that lies still is where the module has it, too.</summary>
    void Tap(SnowView view)
    {
        if (!view.IsSettled) return;
        // Stops the previous tap's sequence, whose closing redraw would otherwise cut off the new
        // animation.
        Skip();
        if (!game.ClearSnowChain(view.Cell)) view.Refuse();
    }

    /// <summary>
    /// The reward panels listen to the same message, so this also makes their counters catch up.
    /// </summary>
    void Skip() => game.NotifyMatchTwoUpdated();

    /// <summary>Does nothing while a new field still pours in, so that nobody pays for another before seeing it.</summary>
    void RegenerateField()
    {
        if (pouring is not { Running: true }) game.GenerateSnowField();
    }

    void ShowField(bool withFullRegen)
    {
        game.MarkPoiShown();
        catchingUp?.Stop();
        hintTime = DelayForHint;
        hintShowing = false;
        skipButton.Active = false;
        // Setup resets position and tweens, so it must come before InitAnimate.
        foreach (var view in snowViews) view.Setup(game.GetSnowData(view.Cell));
        ShowRefill();
        if (!withFullRegen) return;
        sounds.Play("SnowPour_Snd");
        foreach (var view in snowViews)
            view.InitAnimate((FIELD_SIDE - 1 - view.Cell.Y) / (FIELD_SIDE - 1f) * RowInitFallDelay, InitMoveDuration);
        pouring = this.Sequence().Wait(RowInitFallDelay + InitMoveDuration);
    }

    void ShowRefill()
    {
        var (price, owned) = game.GetGeneratePriceData();
        generateBtnView.Setup(price.Res, owned, (int)price.Count);
        generateButton.Interactable = game.CanGenerateSnowField;
        generateButton.Style = Skin.Button(game.HasPair ? Tone.Blue : Tone.Gold);
        // Must be read before Active is set below, so that the hint pops only when it newly
        // appears.
        if (!game.HasPair && !noPairsHint.Active) noPairsHint.Pop();
        noPairsHint.Active = !game.HasPair;
        noPairsText.Say(game.CanGenerateSnowField ? "pairs_how" : "pairs_no_snowballs");
    }

    void ShowClaim(IReadOnlySet<FieldCell> group)
    {
        // Any cell will do, since the module sends this message before it empties the group.
        var snow = game.GetSnowData(group.First());
        var panel = snowRewardViews.First(view => view.Snow == snow);
        skipButton.Active = true;
        sounds.Play(group.Count >= BigGroup ? "SnowBigPop_Snd" : "SnowPop_Snd");
        foreach (var (i, cell) in group.Index()) ViewOf(cell).AnimateClaim(panel.Piece, delay: i * 0.025f);
    }

    void ShowFall(IReadOnlyDictionary<FieldCell, FieldCell> moves)
    {
        // The piece moves inside the view of its old cell and waits until the claimed ones have
        // shrunk.
        foreach (var (from, to) in moves) ViewOf(from).AnimateFalling(to.Y - from.Y, SnowView.ClaimSeconds, FallSeconds);
        catchingUp = this.Sequence().Wait(SnowView.ClaimSeconds);
        // With a fall, the sequence lasts 0.22 + 0.42 = 0.64 s; without one, only 0.22 s.
        if (moves.Count > 0) catchingUp.Wait(FallSeconds * 0.4f).Call(() => sounds.Play("SnowLand_Snd")).Wait(FallSeconds * 0.6f);
        catchingUp.Then(Skip);
    }
}
