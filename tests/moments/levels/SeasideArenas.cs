using Battle;

namespace Moments;

// The places and the bosses of episodes 4 to 8.

public sealed class PromenadeMoment() : ArenaMoment("Promenade_Scene");
public sealed class PromenadeBeachMoment() : ArenaMoment("PromenadeBeach_Scene");
public sealed class PromenadeChippyMoment() : ArenaMoment("PromenadeChippy_Scene");

public sealed class AdmiralGullMoment() : BossMoment("AdmiralGull")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is JumpState;
}
