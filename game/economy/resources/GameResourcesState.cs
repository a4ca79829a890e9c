using System.Runtime.Serialization;

namespace Meta.GameResources;

/// <summary>All that the player owns. Items are changed in place by those who hold them, so it is written with every save.</summary>
public sealed class GameResourcesState : IState, IWithVersionState
{
    [Within(0)] public Dictionary<string, int> ResourcesData { get; set; } = [];
    public List<UnStackableGameResourceItem> UnStackableResourcesData { get; set; } = [];
    public int Version => 1;

    /// <summary>Drops items without data, or else a single one would make the whole ledger count as damaged.</summary>
    [OnDeserialized]
    void DropEmptyItems(StreamingContext _) => UnStackableResourcesData?.RemoveAll(item => item?.ItemData == null);
}

sealed class GameResourcesStateBuilder(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, DefaultInventoryData defaults)
    : StateProvider<GameResourcesState>(migrator, serializer, saves)
{
    protected override GameResourcesState MakeDefaultState()
    {
        var state = new GameResourcesState();
        foreach (var entry in defaults.defaultInventoryResources)
        {
            if (entry.res is IUnStackableItem kind)
                for (int i = 0; i < entry.count; i++)
                    state.UnStackableResourcesData.Add(UnStackableGameResourceItem.New(kind, entry.grade));
            else state.ResourcesData[entry.res.Id] = state.ResourcesData.GetValueOrDefault(entry.res.Id) + entry.count;
        }
        return state;
    }
}

/// <summary>
/// Nothing marks the ledger as changed, so a purchase that touches no other state would wait for a save until the scene ends.
/// </summary>
sealed class LedgerSaver(Scope account, SavesManager saves) : IStart
{
    public void Start() => account.Listen<GameResourceCountChanged>(_ => saves.SaveSoon());
}
