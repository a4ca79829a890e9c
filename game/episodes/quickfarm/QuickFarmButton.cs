namespace UI.QuickFarm;

/// <summary>Opens the errands of an episode, beside its start button. It is hidden where there are none.</summary>
public sealed class QuickFarmButton : Element
{
    [Inject] readonly QuickFarmModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    EpisodeConfig episode = null!;

    public QuickFarmButton() => this.Hidden().With(
        new Button(Skin.Button(Tone.Blue)) { Clicked = Open }.Size(190, 176).With(
            Icon("errand", 104).At(Top, 0, 10),
            new Text(Skin.Small.On(Tone.Blue), "errands_title").Wide(166).At(Bottom, 0, 26)));

    public void Setup(EpisodeConfig shown)
    {
        episode = shown;
        Active = shown.quickFarmRewards.Count > 0 && module.QuickFarmAvailable(shown);
    }

    void Open() => windows.Show<QuickFarmPanel>(w => w.SetParameters(new(episode)));
}
