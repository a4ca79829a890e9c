/*
 * Runs an action for holders of an active card and opens the cards window for others. Refresh only
 * updates the padlock twice a second, while Tap asks for the card again, so a padlock that lags
 * behind decides nothing.
 */
namespace UI.Modes;

/// <summary>Something that only members of the club may do. Everybody else is shown the club.</summary>
public sealed class ClubButton : Button
{
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Picture padlock;

    public ClubButton(string key) : base(Skin.Button(Tone.Blue))
    {
        RefreshEvery = 0.5f;
        Clicked = Tap;
        this.High(124).Pad(new(16, 8, 20, 21)).Row(gap: 8).With(
            Stack().With(Icon("hub_club", 68), padlock = Icon("lock", 40).At(BottomRight, -8, -8)),
            new Text(Skin.Label.On(Tone.Blue), key).Wide(Full));
    }

    /// <summary>
    /// While this is null, a member's tap does nothing.
    /// </summary>
    public Action? ForMembers { get; set; }

    protected override void Refresh() => padlock.Active = !club.IsCardActive;

    void Tap()
    {
        if (club.IsCardActive) ForMembers?.Invoke();
        else windows.Show<MonthlyCardsWindow>();
    }
}
