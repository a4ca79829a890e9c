/*
 * Tallies loot in two forms: counts by resource id, and a list with one entry per piece for
 * unstackable items and chests. AddResource chooses the form. The two definition getters turn the
 * stored ids back into resources.
 */
namespace Levels;

// What the hero has collected in this run.
partial class BattleRunData
{
    public readonly Dictionary<string, int> collectedResources = [];
    public readonly List<(string Id, Grade Grade, Guid Guid)> collectedItems = [];

    public void AddResource(GameResourceBase resource, int count, Grade grade = default, Guid guid = default)
    {
        // Counted loot drops its grade and guid: 3 held plus 5 gives 8. Otherwise a count of 2
        // adds two entries with the same guid.
        if (resource is not (IUnStackableItem or Chest)) collectedResources[resource.Id] = GetCollectedResourceCount(resource) + count;
        else collectedItems.AddRange(Enumerable.Repeat((resource.Id, grade, guid), count));
    }

    public int GetCollectedResourceCount(GameResourceBase resource) => collectedResources.GetValueOrDefault(resource.Id);

    public List<(GameResourceBase Resource, int Count)> GetCollectedResourcesDefinitions(DefinitionsProvider definitions) =>
        [.. collectedResources.Select(pair => (definitions.Get<GameResourceBase>(pair.Key), pair.Value))];

    public List<(GameResourceBase Resource, Grade Grade, Guid Guid)> GetCollectedItemsDefinitions(DefinitionsProvider definitions) =>
        [.. collectedItems.Select(item => (definitions.Get<GameResourceBase>(item.Id), item.Grade, item.Guid))];
}
