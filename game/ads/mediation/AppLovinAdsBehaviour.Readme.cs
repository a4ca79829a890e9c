/*
 * Reports on the adapter's settings: whether there are any, which values they hold, and which ad
 * unit belongs to a placement. The current settings are looked up from the collection at each
 * question.
 */
namespace Services.Advertisements.Mediation;

// What the adapter says about itself and its settings.
partial class AppLovinAdsBehaviour
{
    public string Link => "";

    public bool IsEnoughSettings(ServiceSettings serviceSettings, List<Exception>? exceptions = null)
    {
        // Emptied first, so that afterwards the list holds only what this call found.
        exceptions?.Clear();
        if (settingsCollection == null) exceptions?.Add(new InvalidDataException("Applovin : Settings Collection is empty"));
        return settingsCollection != null;
    }

    public IEnumerable<(string Name, object? Value)> GetProperties() =>
        environment.GetCurrentSettings(settingsCollection) is { } current
            ? [("App Identifier", current.appIdentifier), ("Target", current.target)] : [];

    public bool TryGetTableKey(AdPlacement? placement, out IEnumerable<object?> keys)
    {
        keys = [];
        if (environment.GetCurrentSettings(settingsCollection, disableLogs: true) is not { } current) return false;
        // No placement asks for the column headings; their number and order must match the three
        // values below.
        if (placement == null) keys = ["[A] Id", "[A] Type", "[A] Params"];
        else if (current.relations.TryGetValue(placement, out var unit)) keys = [$"**{unit.Id}**", unit.Type, unit.bannerSettings];
        // False for a placement without a unit, because the keys are then still empty.
        return keys.Any();
    }
}
