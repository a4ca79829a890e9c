using Data.Episodes;
using Levels;

namespace Modes;

sealed class MissionMode() : BattleMode(EpisodeType.Mission)
{
    public override bool ShowsBulletTimer => true;
}
