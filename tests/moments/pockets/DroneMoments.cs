namespace Moments;

/// <summary>Two drones follow the hero over the dock, then a third by subscription, and all stand on the shop's shelf.</summary>
public sealed class DronesAtDockMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Give("Whisk_Drone");
        account.Give("Kettle_Drone");
    }

    public override void Play(Tester tester)
    {
        tester.Wait(2);
        tester.Snap("dock");
        tester.ShowBundle("Teapot_Offer");
        tester.BuyInStore(tester.Find<BundleOfferShopElement>());
        tester.CloseAllPopUps();
        tester.Open<MetaShopWindow>();
        var shelf = tester.Find<DroneShopView>();
        var scroll = shelf.FindUp<Scroll>()!;
        scroll.Offset += scroll.CanvasPosition.Y - shelf.CanvasPosition.Y;
        tester.Wait();
    }
}

/// <summary>A turret is chosen, and it fights with three drones while the hero holds her fire.</summary>
public class HelpersFightMoment : YardMoment
{
    protected virtual string Turret => "Gnome";

    public override void Prepare(Scope account)
    {
        account.ForceOpen("Won_E09_Lock");
        foreach (string drone in new[] { "Whisk_Drone", "Kettle_Drone", "Teapot_Drone" }) account.Give(drone);
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Snap("choice");
        tester.Tap(Turret);
        tester.Hero().Health!.CanIgnoreDamage = true;
        tester.HoldFire(true);
        HashSet<string?> hitters = [];
        using var kills = tester.Game.Loop.Events.Listen<EnemyKilledEvent>(kill => hitters.Add(kill.UnitDamageTag));
        tester.WaitUntil(() => tester.KeepCrowd(6) && hitters.IsSupersetOf(["Drone", "Turret"]), 40);
        tester.Wait(0.2f);
        tester.Find<DroneKillCounter>(counter => counter.Alpha == 1);
    }
}

public sealed class LetterboxFightMoment : HelpersFightMoment
{
    protected override string Turret => "Letterbox";
}
