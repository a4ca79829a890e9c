/*
 * Groups modifier boosters into three lists, for health, health regeneration and damage; a list
 * that the definition leaves out is empty and not null.
 */
namespace Data.Progression;

[GooglePageRef("TrainBoostersData")]
public sealed record TrainBoostersData(float Health, float HealthRegen, float Dmg);

/// <summary>The boosters of the Night Train, by what they raise.</summary>
public sealed class TrainBoostersConfig : Definition
{
    public IReadOnlyList<ParamModificatorBoosterData> healthBoosters { get; init; } = [];
    public IReadOnlyList<ParamModificatorBoosterData> healthRegenBoosters { get; init; } = [];
    public IReadOnlyList<ParamModificatorBoosterData> dmgBoosters { get; init; } = [];
}
