/*
 * Offers the player a window about reminders that leads to the platform's permission request. The
 * starter decides whether it may show, from the center's permission, a stored flag and the build
 * mode; the window's green button asks the center, and the blue one just closes it.
 */
namespace Core.Notifications;

public sealed class PushNotificationAvailability(INotificationCenter center)
{
    public const string IsRequestSentPreferencesKey = "IsRequestSentPreferencesKey";

    public bool ArePushNotificationsAvailable => center.IsAllowed;
}

/// <summary>Asks once, on a platform where reminders need the player's permission. The local one needs none.</summary>
sealed class EnablePushNotificationsStarter(
    PushNotificationAvailability availability, PreferencesProvider preferences, BuildMode build, UiWindowsManager windows) : IStartWindow
{
    const string Key = PushNotificationAvailability.IsRequestSentPreferencesKey;

    public WindowType Type => WindowType.EnablePushNotificationsWindow;
    public PopUpRank Rank => PopUpRank.News;
    public bool HasFollowUps => false;
    public bool CanShow => !build.IsDevelopment && !availability.ArePushNotificationsAvailable && !preferences.Read(Key, false);

    public Task Show()
    {
        // Written before the window opens, so one showing uses up the question, whatever the
        // player answers.
        preferences.Write(Key, true);
        return windows.Show<NotificationsOnWindow>().DisplayTask;
    }
}

public sealed class NotificationsOnWindow : PanelWindow
{
    [Inject] readonly INotificationCenter center = null!;

    public NotificationsOnWindow() => Frame("push_title", width: 880).With(
        Stack().Size(Full, 280).With(Icon("glow", 640).Tinted(Skin.Highlight).Faded(0.45f), Icon("iron_bell", 280).Turned(-8)),
        Well().Wide(Full).Pad(32).With(Body("push_text").Wide(Full)),
        Row(gap: 24).With(
            Button(Tone.Blue, "push_no").Size(340, 128).Do(button => button.Clicked = Close),
            Button(Tone.Green, "push_yes", letters: Skin.Heading).Size(420, 128).Do(ok => ok.Clicked = Request)));

    async void Request()
    {
        // The log is fetched while the window is still open, and Close comes before the platform
        // is asked. The line is written only after the player's answer.
        var log = Loop.Log;
        Close();
        log.Info($"Notification permission: {(await center.RequestPermission() ? "Allowed" : "Denied")}");
    }
}
