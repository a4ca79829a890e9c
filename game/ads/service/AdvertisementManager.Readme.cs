/*
 * Describes the service as a header, properties and a table, and checks whether its settings
 * suffice. Which properties and table keys exist is up to the behaviour. GetProperties and
 * GetTable therefore reach it through Source and throw without one, while GetHeader copes with a
 * missing behaviour.
 */
namespace Services.ConcreteServices.Advertisements;

// What the service says about itself and its settings.
partial class AdvertisementManager : IServiceReadmeTable, IServiceReadmeProperties
{
    const string NoPlacements = "Settings: Placements not found";

    public (string Title, string Description) GetHeader() =>
        ("Advertisements Service", $"[{ReferenceId(BehaviourType)}]({Behaviour?.Link})");

    public IEnumerable<(string Name, object? Value)> GetProperties() => Source.GetProperties();

    /// <summary>
    /// A null placement asks the behaviour for its column titles. Placements for which it has no
    /// keys get no row.
    /// </summary>
    public IEnumerable<IEnumerable<object?>> GetTable()
    {
        if (!Source.TryGetTableKey(null, out var titles)) yield break;
        yield return ["[P] Id", "[P] Preload", "[P] Load After Start", .. titles];
        foreach (var placement in placements)
            if (Source.TryGetTableKey(placement, out var keys))
                yield return [$"**{placement.Id}**", placement.preloadOnStart, placement.loadAfterShow, .. keys];
    }

    /// <summary>
    /// Without a behaviour, null == true gives false, and the base check is not run.
    /// </summary>
    public override bool IsEnoughSettings(ServiceSettings settings, List<Exception>? exceptions = null) =>
        Behaviour?.IsEnoughSettings(settings, exceptions) == true && base.IsEnoughSettings(settings, exceptions);

    protected override bool IsEnoughSettingsHandler(ServiceSettings settings, List<Exception> exceptions)
    {
        // The first arm that fits wins, so settings that lack both placements and a service report
        // only NoPlacements.
        string? lack = settings switch
        {
            _ when settings.GetSetting<AdsSettings>()?.AdsPlacementCollection == null => NoPlacements,
            { Service: not AdvertisementManager } => "service == null",
            { Service: AdvertisementManager { Behaviour: null } } => "behaviour == null",
            _ => null,
        };
        if (lack != null) exceptions.Add(new InvalidDataException(lack));
        return lack == null;
    }
}
