/*
 * Builds the controls of the giga grind window, from the energy row at the top to the start button
 * at the bottom. The constructor stores each control in its field while it puts the tree together,
 * and leaves most of them without content or handlers. Awake in the other part of the class
 * connects the buttons, and Refresh there fills in the values and shows or hides controls.
 */
namespace UI.Modes;

partial class GigaGrindWindow
{
    readonly AmountChip energy, power;
    readonly DifficultyPicker difficulty;
    readonly Picture choreIcon;
    readonly Text choreTitle, choreText, energyText, lockedText;
    readonly Rows<DropRange, GigaGrindRegularReward> drops;
    readonly RewardResourceItemViewWithClaimedIcon firstTime;
    readonly CountdownView passTime;
    readonly EnterCostView cost;
    /// <summary>
    /// start shares one Stack with lockedText, so they take the same place; Refresh keeps exactly
    /// one of them active.
    /// </summary>
    readonly Button buyEnergy, buyPass, start;

    public GigaGrindWindow() => Page("grind_title").With(
        Row(gap: 16).Size(Full, 92).With(
            energy = new AmountChip("grease"),
            buyEnergy = IconButton(Tone.Green, "plus", 84),
            Space(),
            buyPass = Button(Tone.Blue, "grind_pass", "lucky_box_icon", Skin.Number).High(92),
            passTime = new CountdownView("grind_pass_left")),
        new ModePoster("mode_cleaning", "grind_text", 0x128A8A, 0x7FD8A0, height: 350),
        difficulty = new DifficultyPicker(),
        Card().Size(Full, 180).Row(gap: 20).With(
            choreIcon = Icon("feather_duster", 124),
            Column(gap: 4).Wide(Full).With(choreTitle = Label().Wide(Full), choreText = Body().Wide(Full)),
            power = new AmountChip("might")),
        Well().Wide(Full).Pad(20).Column(gap: 14).With(
            Row(gap: 48).With(
                drops = new Rows<DropRange, GigaGrindRegularReward>().Row(gap: 48),
                Column(gap: 8).With(Small("grind_first_time"), firstTime = new(190))),
            energyText = Small().Wide(Full)),
        Stack().Size(Full, 150).With(
            lockedText = Heading().Wide(Full).Colored(Skin.Highlight),
            start = Button(Tone.Gold, "episode_start", letters: Skin.Title).Size(560, 144).With(cost = new(Skin.Heading))));
}
