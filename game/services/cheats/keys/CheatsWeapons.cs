namespace Cheats;

/// <summary>Which key gives a tester which weapon or booster.</summary>
public sealed class CheatsWeapons : Definition, IDefinitionSingle
{
    /// <summary>Also stands for the item itself, which is in no inventory and has the level of its slot.</summary>
    public sealed class CheatWeaponData : IInventoryData, IWithLevelData
    {
        public required WeaponDataConfigBase WeaponData { get; init; }
        public Grade grade { get; init; }
        public Hotkey Key { get; init; }

        string IInventoryData.DefId { get => WeaponData.Id; set { } }
        Grade IInventoryData.Grade { get => grade; set { } }
    }

    public sealed class CheatBooster
    {
        public required BoosterEffectData Booster { get; init; }
        public required Hotkey Key { get; init; }
        public int count { get; init; } = 1;
    }

    public IReadOnlyList<CheatWeaponData> CheatWeapons { get; init; } = [];
    public IReadOnlyList<CheatBooster> CheatBoosters { get; init; } = [];
}
