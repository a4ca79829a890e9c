namespace Moments;

/// <summary>A door in a stage that asks for its price.</summary>
public sealed class TuckShopMoment : Moment
{
    public override Scene FirstScene => new BattleScene("Classroom_Scene");

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Truce();
        tester.Do(() => tester.Get<GameResourcesModule>().Add("Coins_Res", 100));
        tester.Hero().Position = new(-2, 0, 4.9f);
        tester.Wait(0.5f);
    }
}

/// <summary>The dodgems are won, and the cage with the prize stands open.</summary>
public sealed class HooplaPrizeMoment() : RunMoment(10, stage: 2)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        tester.Wait(4);
        tester.Tap(tester.Find<ChestPopPanel>());
        tester.Wait(2);
        tester.Tap("CLAIM");
        tester.Wait(1);
        var prize = ((Engine.World.Body)tester.Get<Level>().RecursiveFindChild("Prize")!).WorldPosition;
        tester.Hero().Position = prize + new System.Numerics.Vector3(-2, 0, 2);
        tester.Wait(0.5f);
        tester.Snap("open");
        tester.Hero().Position = prize;
        tester.Wait(0.6f);
    }
}

/// <summary>The safe in the bottling plant's cellar is bought, and its coins roll out.</summary>
public sealed class CellarSafeMoment() : RunMoment(7, stage: 3)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        tester.Truce();
        var purse = tester.Get<GameResourcesModule>();
        var safe = tester.Get<Level>().Find<OpenSafePoint>()!;
        tester.Do(() => purse.Add("Crystals_Res", 10));
        tester.Hero().Position = safe.Position + new System.Numerics.Vector3(-1.4f, 0, 0.9f);
        tester.Wait(1.2f);
        tester.Snap("prompt");
        tester.Tap(tester.Find<IconPrompt>());
        tester.Wait();
        tester.Snap("offer");
        tester.Tap(tester.Find<AdOrPrice>().BuyButton);
        tester.WaitUntil(() => !safe.Enabled);
        tester.Wait(0.2f);
    }
}

/// <summary>The signal blinks, the track turns pink, and the train comes through.</summary>
public sealed class NightYardJunctionMoment : Moment
{
    public override Scene FirstScene => new BattleScene("NightYardJunction_Scene");

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Truce();
        tester.WaitUntil(() => tester.Game.Scenes.Root.Find<DamageArea>() != null);
        tester.Wait(1);
        tester.Snap("signal");
        tester.Wait(0.75f);
    }
}

/// <summary>What a place does once its fight is won.</summary>
public abstract class WonPlaceMoment(string scene) : Moment
{
    public override Scene FirstScene => new BattleScene(scene);

    public override void Play(Tester tester)
    {
        tester.Wait(0.2f);
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        tester.Hero().Position = new(0, 0, 1.4f);
        tester.Wait(1.5f);
        tester.Snap("won");
        tester.Tap(tester.Find<ChestPopPanel>());
        tester.Wait(2);
        tester.Tap("CLAIM");
        tester.Wait(1.5f);
    }
}

/// <summary>The gulls have taken the catch, and only leftovers lie there.</summary>
public sealed class SoldOutMoment() : WonPlaceMoment("QuayCatch_Scene");

/// <summary>The power fails, and the room is dark.</summary>
public sealed class PowerCutMoment() : WonPlaceMoment("DesksCables_Scene");

/// <summary>A ball leaves the windmill, and shows the way out.</summary>
public sealed class HoleInOneMoment() : WonPlaceMoment("PromenadeGolf_Scene");
