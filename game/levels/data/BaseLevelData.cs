namespace Data.LevelData;

/// <summary>What a stage plays. Its class decides which scenario runs it.</summary>
public abstract class BaseLevelData : Definition
{
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";

    /// <summary>Given to every enemy of the stage.</summary>
    public virtual IReadOnlyList<BoosterEffectData> EnemyStageBoosters => [];

    /// <summary>Given to an enemy once for each level that the hero has gained in the run.</summary>
    public virtual IReadOnlyList<BoosterEffectData> ByStackLvlDependentEnemiesBoosters => [];

    /// <summary>Given to the hero with each level gained.</summary>
    public virtual IReadOnlyList<BoosterEffectData> PlayerOnPowerUpBoosters => [];

    /// <summary>Checks that a scene where it is played has all that it names.</summary>
    internal virtual void CheckAgainst(SceneCheck scene) { }
}

/// <summary>A place without a fight or a goal.</summary>
public sealed class MetaLevelData : BaseLevelData;

/// <summary>Level data that may offer other cards than the battle's usual ones.</summary>
public interface IQuickBuffsSetOverride
{
    QuickBuffsSet? OverrideQuickBuffsSet { get; }
}

/// <summary>Level data that may have the HUD count something else than coins.</summary>
public interface IMainResourcesOverrider
{
    GameResourceBase? OverrideMainResource { get; }
}
