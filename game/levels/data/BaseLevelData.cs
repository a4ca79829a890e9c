using Data.GameResources;

namespace Data.LevelData;

/// <summary>What a stage plays. Its class decides which scenario runs it.</summary>
public abstract class BaseLevelData : Definition
{
    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";



}

/// <summary>A place without a fight or a goal.</summary>
public sealed class MetaLevelData : BaseLevelData;

/// <summary>Level data that may offer other cards than the battle's usual ones.</summary>
public interface IQuickBuffsSetOverride
{
}

/// <summary>Level data that may have the HUD count something else than coins.</summary>
public interface IMainResourcesOverrider
{
    GameResourceBase? OverrideMainResource { get; }
}
