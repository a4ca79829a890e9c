namespace Core;

/// <summary>The loading screen. It lies over everything, outlives the scenes, and so can fade in over one and out over the next.</summary>
public sealed class SceneLoaderScreen : Element
{
    const float FadeInTime = 0.16f, FadeOutTime = 0.25f;

    readonly Bar progress;
    readonly Text status;

    public SceneLoaderScreen(Canvas canvas) => canvas[Sheet.Loading].Add(this.Fill().Hidden().Faded(0).With(
        new TitlePicture { Solid = true },
        Column(gap: 18).At(Bottom, 0, 190).With(
            status = Heading("loading"),
            progress = Progress(Tone.Gold).Wide(720))));

    public async ValueTask Cover()
    {
        Active = true;
        Touchable = true;
        progress.Value = 0;
        this.StopTweens();
        _ = this.FadeTo(1, FadeInTime);
        await Until(() => Alpha >= 1);
    }

    /// <summary>`text`: in place of the usual word.</summary>
    public void SetProgress(float share, string? text = null)
    {
        progress.Value = share;
        if (string.IsNullOrEmpty(text)) status.Say("loading");
        else status.Value = text;
    }

    public void Uncover()
    {
        Touchable = false;
        progress.Value = 1;
        this.FadeTo(0, FadeOutTime).Then(() => Active = false);
    }
}
