namespace Meta.Might;

/// <summary>The states from which might is rated; null for the player's own. `Others`: those that features read through Other.</summary>
public readonly record struct MightSources(
    EquipmentModuleState? Equipment = null, SlotsUpgradeState? Slots = null, PlayerSkinsState? Heroes = null,
    AccountProgressionTreeModuleState? Talents = null, SkinsProgressionState? HeroProgress = null, IReadOnlyList<IState>? Others = null)
{
    /// <summary>Somebody else is rated: nothing may be stored, and nothing of the player's own counts.</summary>
    public bool IsForeign => Others != null;

    public T? Other<T>() where T : class, IState => Others?.OfType<T>().FirstOrDefault();
}

/// <summary>Each step multiplies all that came before it.</summary>
public enum MightStep { ExtraItemProperties, ExtraItemSets, Frames }

/// <summary>A service of the account that adds to the might.</summary>
public interface IMightSource
{
    /// <summary>Added beside the gear's, before any percent.</summary>
    double GetPower(MightSources states) => 0;

    /// <summary>0.1: a tenth more.</summary>
    double GetShare(MightStep step, MightSources states) => 0;
}
