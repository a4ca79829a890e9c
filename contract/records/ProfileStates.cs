namespace IronwakeServerShared.Services;

/// <summary>The states that a player's profile shows to others. The server shows them nothing else of a save.</summary>
public static class ProfileStates
{
    public static readonly IReadOnlyList<string> Names =
    [
        "Meta.EquipmentSystem.EquipmentModuleState", "Meta.GameResources.GameResourcesState", "Meta.SlotsUpgradeSystem.SlotsUpgradeState",
        "Meta.Skins.PlayerSkinsState", "Meta.PlayerInfo.PlayerInfoState", "Meta.SkinsProgression.SkinsProgressionState",
        "Meta.AccountProgression.AccountProgressionTreeModuleState", "Meta.Drones.DroneState",
    ];
}
