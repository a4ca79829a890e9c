/*
 * Fills in the result of the last fight: score, record, damage and difficulty. The elements are
 * built empty in the constructor, and the screen that holds the view calls Setup when it opens,
 * while the module still has the fight's statistic.
 */
namespace UI.BossRush;

/// <summary>How the fight went, on both end screens.</summary>
public sealed class BossScoreView : Element
{
    [Inject] readonly BossRushModule module = null!;
    [Inject] readonly BossIconsConfig icons = null!;

    readonly Picture portrait;
    readonly Text scoreText, bestScoreText, damageText, difficultyText;

    public BossScoreView() => this.Wide(Full).Column(gap: 20).With(
        Well().Wide(Full).Row(gap: 16).With(
            portrait = Icon("skull", 300),
            Column(gap: 4).Wide(Full).With(
                Label("boss_rush_score"),
                scoreText = new Text(Skin.Hero with { Size = 150 }),
                bestScoreText = Label().Colored(Skin.Highlight))),
        Row(gap: 20).Wide(Full).With(
            StatCard("swords", "boss_rush_damage", damageText = Heading()),
            StatCard("skull", "boss_rush_difficulty", difficultyText = Heading())));

    /// <summary>Saves the record, too.</summary>
    public void Setup()
    {
        // One call both saves the record and returns the figures, so everything below is drawn
        // from the same result.
        var result = module.GetScoreStatisticWithSaveRecord();
        // Without a current boss the skull from the constructor stays.
        if (module.CurrentBossConfig is { } boss) portrait.Art = icons.Of(boss);
        damageText.Value = $"{result.DamagePct}%";
        // Difficulty counts from 1 in steps of 100%, so 2 reads as 200%.
        difficultyText.Value = $"{result.Difficulty * 100}%";
        bestScoreText.Say("boss_rush_record", result.Record);
        scoreText.DOCounter(0, result.Score, 0.45f);
    }

    static Box StatCard(string icon, string key, Text value) =>
        Card().Wide(Full).Row(gap: 16).With(Icon(icon, 84), Column().Wide(Full).With(Small(key).Colored(Skin.Pale), value));
}
