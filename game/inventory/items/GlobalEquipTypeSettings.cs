namespace Data.Inventory;

/// <summary>The pictures that stand for the slots.</summary>
public sealed class GlobalEquipTypeSettings : Definition, IDefinitionSingle
{
    /// <summary>The small mark on an item, and the large sign in an empty slot.</summary>
    public sealed class PerEquipTypeData
    {
        public required EquipType equipType { get; init; }
        [Names(Asset.Picture)] public string? equipTypeIcon { get; init; }
        [Names(Asset.Picture)] public required string equipTypeBgIcon { get; init; }
    }

    public required IReadOnlyList<PerEquipTypeData> perEquipTypeData { get; init; }

    /// <summary>The mark of special items.</summary>
    [Names(Asset.Picture)] public required string sIcon { get; init; }

    public PerEquipTypeData GetSettingsForEquipType(EquipType type)
    {
        for (int i = 0; i < perEquipTypeData.Count; i++) if (perEquipTypeData[i].equipType == type) return perEquipTypeData[i];
        throw new KeyNotFoundException($"Not found settings for equipType {type}");
    }

    protected override void Check(Action<string> fault)
    {
        foreach (var slot in EquipTypeExtensions.Slots)
            if (perEquipTypeData.All(data => data.equipType != slot)) fault($"{slot} is missing");
    }
}
