using System.Numerics;
using Battle;
using Levels;

namespace Moments;

/// <summary>A stage in its first fight; on the way, its corners and its open exit are photographed.</summary>
public abstract class ArenaMoment(string scene) : Moment
{
    public override Scene First => new BattleScene(scene);

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        var hero = tester.Get<Player>();
        hero.SetInvulnerability(float.MaxValue);
        Visit(new(-3, 0, 8), "corner");
        Visit(new(2, 0, 3), "fight", 3.5f);
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        Visit(new(0, 0, -5), null, 3);

        void Visit(Vector3 place, string? picture, float seconds = 0.8f)
        {
            hero.Position = place;
            tester.Wait(seconds);
            if (picture != null) tester.Snap(picture);
        }
    }
}

public sealed class WardMoment() : ArenaMoment("Ward_Scene");

public sealed class WardGardenMoment() : ArenaMoment("WardGarden_Scene");

public sealed class WardRoofMoment() : ArenaMoment("WardRoof_Scene");

public sealed class QuayMoment() : ArenaMoment("Quay_Scene");

public sealed class QuayCratesMoment() : ArenaMoment("QuayCrates_Scene");

public sealed class QuayLowTideMoment() : ArenaMoment("QuayLowTide_Scene");

public sealed class DesksMoment() : ArenaMoment("Desks_Scene");

public sealed class DesksDarkMoment() : ArenaMoment("DesksDark_Scene");

public sealed class DesksHallMoment() : ArenaMoment("DesksHall_Scene");
