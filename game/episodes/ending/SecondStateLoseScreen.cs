using Battle;
using Data.Episodes;
using Levels;
using UI.Guide;

namespace UI.Battles;

/// <summary>The summary of a lost run: how far it came and what it brought, all of which the player keeps.</summary>
public sealed class SecondStateLoseScreen : Element
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly Player player = null!;
    [Inject] readonly SceneLoader scenes = null!;
    [Inject] readonly ITexts texts = null!;

    readonly RibbonPanel panel;
    readonly Text stageNameText;
    readonly LevelProgressBar progressBar;
    readonly RewardsContainer rewardsContainer;
    readonly AdviceView advice;
    bool leaving;

    public SecondStateLoseScreen() => this.Fill().With(
        panel = new RibbonPanel("cracked_bell", "lose_title", light: 0x7C9BFF, sparkles: false).Holding(
            stageNameText = Label().Wide(Full).Colored(Skin.Highlight),
            progressBar = new LevelProgressBar(760),
            rewardsContainer = new RewardsContainer(columns: 3, mostRows: 2),
            Body("lose_keep").Wide(Full),
            advice = new AdviceView(),
            Button(Tone.Gold, "lose_home", letters: Skin.Title).Size(600, 136).Do(b => b.Clicked = OnTryAgainBtnPressed)));

    public void Show(LoseState loseState)
    {
        Active = true;
        player.DeathNotRevive();
        Publish(new DefeatEvent(loseState));
        var (index, count) = run.CurrLevelData;
        progressBar.Setup(index, count, level.LevelScenario.ProgressData.Progress);
        rewardsContainer.SetupCollected();
        advice.Setup();
        panel.Arrive();
    }

    protected override void Refresh()
    {
        if (run.episodeType == EpisodeType.TrainEnter) stageNameText.Say("trainLevelData_Title", run.trainIndex ?? 0);
        else stageNameText.Value = $"{run.CurrLevelData.Index + 1}. {texts[level.Data.TitleLocalizationKey]}";
    }

    /// <summary>The next try begins in the hub.</summary>
    public void OnTryAgainBtnPressed()
    {
        if (leaving) return;
        leaving = true;
        scenes.LoadMeta();
    }
}
