/*
 * Defines the pumpkins that can grow, each with its weight, picture, rewards and growing time. The
 * config passes them to the farm base as crops, and its check reports a list that is empty or
 * repeats one.
 */
namespace Data.Farm;

public sealed class PumpkinFarmConfig : FarmConfigBase, IDefinitionSingle
{
    public required IReadOnlyList<Pumpkin> Pumpkins { get; init; }
    public override IReadOnlyList<ICrop> Crops => Pumpkins;

    protected override void Check(Action<string> fault)
    {
        // Without this call the base's own checks would be skipped.
        base.Check(fault);
        if (IsEmptyOrRepeats(Pumpkins)) fault("it needs pumpkins, each once");
    }
}

public sealed class Pumpkin : Definition, ICrop, IWithRewards
{
    public int Weight { get; init; } = 1;
    [Names(Asset.Picture)] public required string Icon { get; init; }
    public required IReadOnlyList<RewardSetting> Rewards { get; init; }
    public required SerializedTime GrowingTime { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [Rewards];
}
