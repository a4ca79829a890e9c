/*
 * Lists rewards that DeepLinksModule.TryActivate has already applied, so the button and Enter only
 * close the window and grant nothing.
 */
namespace UI.DeepLinks;

/// <summary>Shows the rewards of a link, which the player already has.</summary>
public sealed class DeepLinkRewardWindow : Window, IBlockingJoystickWindow
{
    [Inject] readonly AudioPlayer sounds = null!;

    readonly RibbonPanel panel;
    readonly RewardsGridView rewardsContainer;
    IReadOnlyList<ResourceRewardData> rewards = [];

    public DeepLinkRewardWindow() => this.With(
        Backdrop(),
        panel = new RibbonPanel("mail", "link_title").Holding(
            Body("link_text").Wide(Full),
            rewardsContainer = new RewardsGridView(columns: 4, mostRows: 2),
            Button(Tone.Green, "claim", letters: Skin.Title).Size(540, 136).Do(getButton => getButton.Clicked = Close)));

    /// <summary>
    /// Has to run before OnShow, which reads the list to fill the grid; otherwise the grid gets the
    /// empty default.
    /// </summary>
    public void SetParameters(IReadOnlyList<ResourceRewardData> rewards) => this.rewards = rewards;

    protected override void OnShow()
    {
        rewardsContainer.UpdateContents(rewards);
        sounds.Play("Reward_Snd");
    }

    protected override void Appear() => panel.Arrive();
    protected override void HandleEnterKey() => Close();
}
