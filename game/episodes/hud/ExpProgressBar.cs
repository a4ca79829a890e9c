namespace UI.Battles;

/// <summary>The run's experience with its level. It fills smoothly and flashes with each gain, also while the battle is paused.</summary>
public sealed class ExpProgressBar : Element
{
    const float FillSpeed = 0.1f, Swell = 1.6f;

    readonly Bar bar, flashCover;
    readonly Text levelText;
    Tween? filling, flash, loop;
    float progressCheck;
    int shownLevel = -1;

    public ExpProgressBar(float width = 860) => this.Size(width, 108).With(
        bar = Progress(Tone.Blue).Size(width - 70, 46).At(Right),
        flashCover = new Bar(default, new(Skin.White, Skin.White, 0, 0, 18)) { Alpha = 0 }.Size(width - 80, 36).At(Right, 5),
        Icon("level_badge", 108).At(Left).With(
            levelText = Heading().Wide(70).At(Center, 0, 3)));

    /// <summary>May be called in every frame. `level` counts from 0; a player counts from 1.</summary>
    public void SetProgress(float progress, int level)
    {
        if (level != shownLevel) levelText.Value = $"{(shownLevel = level) + 1}";
        if (progress == progressCheck) return;
        progressCheck = progress;
        filling?.Stop();
        filling = bar.DOFillAmount(progress, FillSpeed);
        FlashProgressBar();
    }

    public void FlashProgressBar()
    {
        flash?.Stop();
        flashCover.Value = 0;
        flashCover.Alpha = 0.7f;
        flash = this.Sequence()
            .Append(flashCover.DOFillAmount(progressCheck, 0.15f)).Join(levelText.ScaleTo(Swell, 0.15f, Ease.OutCirc))
            .Append(flashCover.FadeTo(0, 0.1f)).Join(levelText.ScaleTo(1, 0.2f, Ease.InOutCirc));
    }

    /// <summary>Pulses on and on.</summary>
    public void ProgressBarColorLoop()
    {
        loop?.Stop();
        loop = this.Sequence().Wait(0.25f)
            .Append(flashCover.FadeTo(1, 0.4f)).Join(levelText.ScaleTo(Swell, 0.4f, Ease.OutCirc))
            .Append(flashCover.FadeTo(0, 0.4f)).Join(levelText.ScaleTo(1, 0.4f, Ease.InCirc))
            .Loop();
    }
}
