/*
 * Builds the page from the state at the moment of Register: fixed actions first, then the answers
 * still awaited, then a note for each service. Describe puts a note together from the service's
 * state, its own properties and what its settings lack. The notes are plain text, so later changes
 * show only when Register runs again.
 */
namespace Cheats;

/// <summary>The console's page for the platform: how each service is doing, and what a phone would set off.</summary>
sealed class ServiceCheats(
    ServicesManager services, DummyDelays delays, LocalAppLinks links, IPlatformAchievements achievements, RateUsController rateUs,
    Current<UiWindowsManager> windows) : ICheats
{
    readonly CheatVariable<string> link = new("Link", "ironwake://gift/ahoy");

    public void Register(CheatSheet sheet)
    {
        sheet.Section("Services")
            .Action("Achievements", achievements.ShowUI)
            .Action("Ask for Notifications", () => windows.Value.Show<NotificationsOnWindow>())
            .Action("Rate Us", () => rateUs.Show(null))
            .Action("Rate Us with Gift", () => rateUs.ShowWithOffer(null))
            .Action("Slow Stand-ins", delays.Enable)
            .Action("Quick Stand-ins", delays.Disable)
            .Variable(link).Action("Follow Link", () => links.Follow(link.Value));
        // Requests already answered are left out, so they get no buttons. The id in each label
        // tells apart the buttons of several requests.
        foreach (var waiting in delays.Pending.Where(answer => !answer.Task.IsCompleted))
            sheet.Note($"{waiting.Name}, since {waiting.StartTime:0} s")
                .Action($"Accept {waiting.Id}", waiting.Accept)
                .Action($"Decline {waiting.Id}", waiting.Decline)
                .Action($"Fail {waiting.Id}", waiting.Exception);
        foreach (var service in services.Services) sheet.Note(string.Join('\n', Describe(service)));
    }

    IEnumerable<string> Describe(IService service)
    {
        // A service without a readme goes by the name of its class.
        yield return $"{(service as IServiceReadme)?.GetHeader().Title ?? service.GetType().Name}: {service.State}";
        foreach (var (name, value) in (service as IServiceReadmeProperties)?.GetProperties() ?? []) yield return $"- {name}: {value}";
        List<Exception> lacks = [];
        // Called for the reasons it puts into the list; the verdict itself is not used. A service
        // without a settings record is not checked, so no lacks are listed for it.
        if (services.SettingsCollection.GetServiceSettings(service.GetType()) is { } record) service.IsEnoughSettings(record, lacks);
        foreach (var lack in lacks) yield return $"- {lack.Message}";
    }
}
