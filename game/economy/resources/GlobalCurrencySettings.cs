/*
 * Ties each currency role to a resource definition. Check reports a fault unless the energy one is
 * a RestorableGameResource; the other two may be any GameResourceBase.
 */
namespace Data.GameResources;

/// <summary>The three resources that the rules know by their role.</summary>
public sealed class GlobalCurrencySettings : Definition, IDefinitionSingle
{
    public required GameResourceBase softCurrency { get; init; }
    public required GameResourceBase hardCurrency { get; init; }
    public required GameResourceBase energyCurrency { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (energyCurrency is not RestorableGameResource) fault($"Energy resource in {Id} is not of type RestorableGameResource");
    }
}
