/*
 * Runs the screen on which a challenge is drawn, revealed, adjusted and started. Refresh has two
 * looks: before the draw it offers the draw button and the prizes, afterwards the start button and
 * the hint. StartRandomizing fills the challenge first and then flips the cards in turn, holding
 * ordinary refreshes back until the last one has landed. Later changes arrive as
 * ChallengeChangedEvent and lead to another refresh.
 */
namespace UI.Modes;

/// <summary>
/// The challenge of the day's ladder: four cards, turned over one by one. Then the episode can be redrawn, and a property switched off.
/// </summary>
public sealed class EndlessChallengeWindow : ChallengeWindowBase
{
    const float FlipDelay = 0.25f;

    [Inject] readonly EndlessChallengeMode mode = null!;
    [Inject] readonly EndlessChallengeConfig config = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly RewardsApplier applier = null!;

    readonly ChallengeEpisodeView episodeView = new();
    readonly ChallengePropertyView[] propertyViews =
        [.. Enumerable.Range(0, EndlessChallengeConfig.PropertyCount).Select(index => new ChallengePropertyView(index))];
    readonly Text stageText, hint;
    readonly Element prizes;
    readonly Button randomize, start;
    /// <summary>
    /// While true, Refresh leaves the cards alone; otherwise it would open them all at once, as
    /// everything is drawn already.
    /// </summary>
    bool revealing;

    public EndlessChallengeWindow() => Page("dares_title").With(
        stageText = Label().Colored(Skin.Highlight),
        episodeView,
        Row(gap: 18).With(propertyViews),
        Stack().Size(Full, 100).With(hint = Body("dares_hint").Wide(Full), prizes = Row(gap: 10).With(Small("dares_prizes"))),
        Stack().Size(Full, 140).With(
            randomize = Button(Tone.Gold, "dares_draw", "reroll", Skin.Title).Size(560, 140),
            start = Button(Tone.Gold, "episode_start", letters: Skin.Title).Size(560, 140)));

    protected override void Awake()
    {
        base.Awake();
        randomize.Clicked = StartRandomizing;
        start.Clicked = () => mode.TryStart();
        start.Pays = true;
        foreach (var reward in config.RewardsList.SelectMany(list => list.rewards))
            prizes.Add(new ResourceItemView(100).Setup(applier.PickScaledReward(reward, RewardSource.EndlessChallenge)));
        Listen<ChallengeChangedEvent>(_ => RefreshSoon());
    }

    protected override void HandleEnterKey() => (start.Active ? start : randomize).Click();

    protected override void Refresh()
    {
        base.Refresh();
        if (revealing) return;
        // The stage counts from 0: stage 0 of 5 is shown as 1 and 5.
        stageText.Say("dares_stage", challenge.GetCurrentStage() + 1, config.Stages.Count);
        start.Active = hint.Active = challenge.WasChallengeFilled;
        randomize.Active = prizes.Active = !start.Active;
        episodeView.Setup();
        foreach (var view in propertyViews) view.Setup();
    }

    /// <summary>All is drawn and saved at once; the cards only take their time to show it.</summary>
    async void StartRandomizing()
    {
        if (!challenge.TryFillChallenge(raiseEvent: false)) return;
        // The block lasts until the method returns, and so covers the waits and the cleanup.
        using var blocked = windows.Block();
        revealing = true;
        randomize.Active = false;
        try
        {
            foreach (var card in propertyViews.Prepend<ChallengeCard>(episodeView))
            {
                sounds.Play("CardsOpen_Snd");
                card.Flip();
                // 0.25 is shorter than the flip's 0.36, so the next card starts before this one
                // has landed.
                await Wait(FlipDelay);
            }
            // The last card has had 0.25 already; with 0.36 more its flip is over before the
            // refresh.
            await Wait(ChallengeCard.FlipDuration);
        }
        finally
        {
            // Cleared even if a wait fails, or later refreshes would go on skipping the cards.
            revealing = false;
            if (Alive) RefreshSoon();
        }
    }
}
