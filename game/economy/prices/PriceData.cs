using System.Diagnostics.CodeAnalysis;

namespace Data.GameResources;

/// <summary>How something is paid for.</summary>
public enum PriceType { Ad = 0, Resources = 1, Free = 2 }

public interface IPriceElement
{
    GameResourceBase Res { get; }
    uint Count { get; }
}

/// <summary>Amounts that are all paid together.</summary>
public interface IPriceData
{
    IReadOnlyList<IPriceElement> Price { get; }
}

public static class Prices
{
    extension(IPriceData price)
    {
        /// <summary>It can be paid: it asks for something, and for no items.</summary>
        public bool IsValid => price.Price.Any(element => element.Count != 0)
            && !price.Price.Any(element => element.Res is IUnStackableItem);

        /// <summary>All that it asks of one resource, which it may name more than once.</summary>
        public long Total(GameResourceBase resource)
        {
            long total = 0;
            for (int i = 0; i < price.Price.Count; i++)
                if (price.Price[i].Res == resource) total += price.Price[i].Count;
            return total;
        }
    }
}

/// <summary>The price of a definition is shared: Copy it before changing it.</summary>
[method: SetsRequiredMembers]
public sealed class PriceData() : IPriceData
{
    [SetsRequiredMembers]
    public PriceData(GameResourceBase res, uint count) : this() => price.Add(new(res, count));

    [SetsRequiredMembers]
    public PriceData(IEnumerable<PriceElement> elements) : this() => price.AddRange(elements);

    public required List<PriceElement> price { get; init; } = [];
    public IReadOnlyList<IPriceElement> Price => price;

    public PriceData Copy() => new(price.Select(element => element * 1));

    public sealed class PriceElement() : IPriceElement
    {
        [SetsRequiredMembers]
        public PriceElement(GameResourceBase res, uint count) : this() => (this.res, this.count) = (res, count);

        public required GameResourceBase res { get; init; }
        public required uint count { get; set; }

        public GameResourceBase Res => res;
        public uint Count => count;

        public static PriceElement operator *(PriceElement element, int factor) =>
            new(element.res, uint.CreateSaturating(element.count * factor));
    }
}
