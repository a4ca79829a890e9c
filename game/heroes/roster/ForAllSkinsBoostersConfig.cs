using Battle;
using Data.Locks;

namespace Data.Skins;

/// <summary>Boosters that every hero starts a run with.</summary>
public sealed class ForAllSkinsBoostersConfig : Definition, IDefinitionSingle
{
    public sealed class BoosterConfig
    {
        public Lock? Lock;
        public required BoosterEffectData Booster;
        public int Count = 1;
    }

    public IReadOnlyList<BoosterConfig> Boosters = [];
}
