/*
 * Builds the crafting screen and the animation that follows a craft. The constructor creates the
 * buttons, texts and pictures, while the other part of the class binds the clicks in Awake and
 * fills in the values in Refresh. Reveal only builds and returns a sequence, to which Craft adds
 * the announcement as its last step.
 */
namespace UI.Inventory;

partial class ExtraItemCraftWindow
{
    /// <summary>A lucky thing of which only the grade is known.</summary>
    public const string RandomIcon = "lucky_unknown";

    /// <summary>
    /// Reveal adds its jump to this point, so the icon lands where the constructor put it.
    /// </summary>
    static readonly Vector2 restPosition = new(0, 110);

    readonly GradeExtraItemSelectView[] selectViews = [.. GradeUtils.MainGrades.Select(grade => new GradeExtraItemSelectView(grade))];
    /// <summary>
    /// Shows the price of the chosen grade and count. Common is just a starting value, as Refresh
    /// passes in the selected grade.
    /// </summary>
    readonly GradeExtraItemSelectView selectedView = new(Grade.Common) { Touchable = false };
    readonly Button craftBtn, decreaseBtn, increaseBtn, skipBtn;
    readonly Cell resultRewardIcon;
    readonly Picture glow, drawer;
    readonly Sparkles particles;
    readonly Text craftCountText, selectedEmpty;
    readonly Element priceContainer;

    public ExtraItemCraftWindow()
    {
        Frame("craft_title",
            top: Stack().High(860).With(
                Icon("rays", 1300).Faded(0.2f).At(Center, 0, 90),
                drawer = Icon("junk_drawer", 420).At(Center, 0, -20),
                glow = Icon("glow", 900).Faded(0).At(Center, 0, 110),
                resultRewardIcon = new Cell(250) { Touchable = false }.At(Center, restPosition.X, restPosition.Y),
                particles = new Sparkles(24, 460).At(Center, 0, 110),
                new GameResourceView("Fluff_Res", 210).At(TopLeft, 44, 24),
                selectedEmpty = Label("craft_pick").Wide(960).At(Bottom, 0, 90),
                priceContainer = Row(gap: 24).At(Bottom, 0, 20).With(
                    selectedView,
                    Row(gap: 10).With(
                        decreaseBtn = IconButton(Tone.Blue, "minus", 120),
                        new Box(Skin.Well).Size(190, 110).With(craftCountText = Title().Wide(170)),
                        increaseBtn = IconButton(Tone.Blue, "plus", 120)))),
            tabs: null,
            grid: Column(align: Center).With(Stack().Grid(2, 16).With(selectViews)),
            buttons: Column(gap: 16).Wide(Full)
                .With(craftBtn = Button(Tone.Gold, "craft_do", letters: Skin.Heading).Size(480, 124), ScreenTabs()));
        // Craft shows this button and Announce hides it, so a tap during the reveal ends the show.
        this.With(skipBtn = new Button(default).FillScreen().Hidden());
    }

    /// <summary>The drawer rattles; the thing jumps, turns over twice, shrinks, and comes back in a flash of its grade.</summary>
    Sequence Reveal()
    {
        glow.Tint = Skin.GradeColor((int)selectedGrade);
        return this.Sequence()
            .Append(resultRewardIcon.Animate(0.9f, t =>
            {
                // A parabola that is 0 at both ends and peaks at 120 for t = 0.5: the offset goes
                // from 110 to 230 and back.
                resultRewardIcon.Position = restPosition + new Vector2(0, 480 * t * (1 - t));
                // The width is 1 at t = 0, 0.5 and 1, and 0 at t = 0.25 and 0.75, which reads as
                // two turns. Without Abs it would go negative and mirror the icon.
                resultRewardIcon.Scale = new(MathF.Abs(MathF.Cos(t * MathF.Tau)), 1);
            }))
            .Join(drawer.Shake(6, 0.9f, swings: 6))
            .Append(resultRewardIcon.ScaleTo(0, 0.3f, Ease.InCubic))
            .Call(() => particles.Burst())
            .Append(resultRewardIcon.ScaleTo(1, 0.5f, Ease.OutBack))
            .Join(glow.Animate(0.6f, t =>
            {
                // Fades slowly at first: at t = 0.5 alpha is still 0.75, while the scale has grown
                // from 0.4 to 0.9.
                glow.Alpha = 1 - t * t;
                glow.Scale = new(0.4f + t);
            }));
    }
}
