namespace Meta.Drones;

/// <summary>The drones' count of kills once had no limit.</summary>
sealed class AttackDroneKillCountLimitMigration(StatesSerializer serializer, GlobalDroneConfig config) : FirstMigration<DroneState>
{
    public override string Execute(string text)
    {
        var state = serializer.Deserialize<DroneState>(text);
        state.killCount = Math.Min(state.killCount, config.DroneKillCountLimit ?? int.MaxValue);
        return serializer.Serialize(state);
    }
}
