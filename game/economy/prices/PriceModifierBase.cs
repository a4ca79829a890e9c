namespace Data.GameResources;

/// <summary>Discounts and surcharges that hold while their locks are open. Of those for one resource the last open one counts.</summary>
public abstract class PriceModifierBase : Definition
{
    public IReadOnlyList<Data> Modifiers { get; init; } = [];

    public void Process(LocksResolver locks, GameResourceBase resource, ref int count) => count = (int)Scaled(locks, resource, count);
    public void Process(LocksResolver locks, GameResourceBase resource, ref uint count) => count = (uint)Scaled(locks, resource, count);

    /// <summary>A copy of `price` with every amount modified.</summary>
    public PriceData Process(LocksResolver locks, IPriceData price) =>
        new(price.Price.Select(element => new PriceData.PriceElement(element.Res, (uint)Scaled(locks, element.Res, element.Count))));

    long Scaled(LocksResolver locks, GameResourceBase resource, long count) =>
        Modifiers.LastOrDefault(entry => entry.Res == resource && locks.IsUnlocked(entry.Lock)) is { } last
            ? (long)MathF.Ceiling(last.Modifier * count) : count;

    public sealed class Data
    {
        public Lock? Lock { get; init; }
        public required GameResourceBase Res { get; init; }
        public required float Modifier { get; init; }
    }
}

public sealed class EquipmentUpgradePriceModifierData : PriceModifierBase, IDefinitionSingle;

public sealed class SkinsUpgradePriceModifierData : PriceModifierBase, IDefinitionSingle;
