/*
 * Stores the player's picks under the offer's id, each as an item id with its reward.
 * SetOverrideRewards replaces an offer's whole set, GetOverrideRewards turns it into usable
 * rewards, and BundleOffersModule.RemoveBundle clears it when the offer ends.
 */
namespace Meta.BundleOffersSystem;

public sealed class VariableBundleOffersState : StateBase
{
    public Dictionary<string, VariableBundleOfferOverrideData> overrideItemsData { get; set; } = [];
}

public sealed class VariableBundleOfferOverrideData
{
    /// <summary>The rewards that the player has chosen, already scaled.</summary>
    public List<VariableChoice> Rewards { get; set; } = [];
}

public sealed record VariableChoice(string ItemId, ResourceRewardDataForSave Reward);

/// <summary>Keeps what the player has picked for the offers that he puts together himself.</summary>
public sealed class VariableBundleOffersModule(VariableBundleOffersState state, DefinitionsProvider definitions)
    : MetaModuleBase<VariableBundleOffersState>(state)
{
    /// <summary>
    /// With nothing stored, the new object is not kept in the state: changes to it last only if it
    /// is passed to SetOverrideRewards.
    /// </summary>
    public VariableBundleOfferOverrideData GetOverrideData(BundleOfferBase offer) =>
        State.overrideItemsData.GetValueOrDefault(offer.Id) ?? new();

    /// <summary>
    /// OfType drops a choice whose saved reward resolves to null, so the list can be shorter than
    /// the picks.
    /// </summary>
    public List<ResourceRewardData> GetOverrideRewards(string offerId) => State.overrideItemsData.TryGetValue(offerId, out var data)
        ? [.. data.Rewards.Select(choice => choice.Reward.GetRewardFromSave(definitions)).OfType<ResourceRewardData>()]
        : [];

    public void SetOverrideRewards(BundleOfferBase offer, VariableBundleOfferOverrideData data)
    {
        State.overrideItemsData[offer.Id] = data;
        State.SetChanged();
    }

    public void RemoveOverrideData(string offerId)
    {
        if (State.overrideItemsData.Remove(offerId)) State.SetChanged();
    }

    public void RemoveOverrideData(string offerId, VariableChoice choice)
    {
        // A missing offer gives null and a missing choice gives false, and neither marks the state
        // as changed.
        if (State.overrideItemsData.GetValueOrDefault(offerId)?.Rewards.Remove(choice) == true) State.SetChanged();
    }
}
