/*
 * Scripted scenes around the battle hero, with a figure at the end that prints frame times and
 * bytes. The moments build on YardMoment and so open in a BattleScene; those played with Otto
 * recruit him on the account in Prepare. Each Play runs as a fixed sequence through the Tester:
 * change the game, wait for a time or a condition, take pictures. A direction put into Input.Move
 * is held over the following frames, so the scripts set it back to default when the run is over.
 */
namespace Moments;

/// <summary>The hero is hit behind a shield, walks through loot, falls and gets up.</summary>
public class HeroInTheYardMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        var hero = tester.Get<Battle.Player>();
        var all = tester.Get<DefinitionsProvider>();
        tester.Do(() =>
        {
            // The shield has to be up before the two hits: 130 goes against it and 220 passes it
            // by, and the one picture after them shows both results.
            hero.Health!.AddShields(0.4f, unDeletable: false);
            hero.SetActiveGreenArrow(
                true, tester.Game.Scenes.Root.Add(new Engine.World.Body { Position = hero.Position + new Vector3(-4, 0, -5) }));
            foreach (var drop in new[] { "Boss_Drop", "Strength8_Drop" })
                hero.Publish(new ResourceDropEvent(all.Get<DropData>(drop), hero.Position + new Vector3(1, 0, -5)));
        });
        tester.Wait(1.2f);
        Hit(130, ignoreShield: false);
        Hit(220, ignoreShield: true);
        tester.Wait(0.2f);
        tester.Snap("hit");
        tester.Game.Input.Move = new(1, -0.6f);
        tester.Wait(0.4f);
        tester.Game.Input.Move = default;
        tester.Snap("running");
        // The fall is the animation alone, played directly and not brought about by damage. It
        // gets a second before the picture, and Revive comes after that.
        hero.Character.Animator.PlayDeathAnimation();
        tester.Wait(1);
        tester.Snap("fallen");
        tester.Do(() => hero.Revive(2, 1));
        tester.Wait(0.25f);

        // Both hits differ only in their amount and in whether the shield counts. They go through
        // Do, as the other changes to the game do.
        void Hit(int damage, bool ignoreShield) => tester.Do(() =>
            hero.GetDamage(new(damage, "moment", null) { IgnoreShield = ignoreShield, DefinitelyTakeDamageIfAlive = true }));
    }
}

/// <summary>The same with Otto.</summary>
public sealed class OttoInTheYardMoment : HeroInTheYardMoment
{
    public override void Prepare(Scope account) => account.Recruit("Otto_Hero");
}

/// <summary>Penny keeps her aim while she runs sideways and then backwards.</summary>
public sealed class HeroStrafingMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Spawn("Sulk", 0, 0);
        tester.Do(() => tester.Hero()
            .Publish(new ResourceDropEvent(tester.Get<DefinitionsProvider>().Get<DropData>("Boss_Drop"), new(-3, 0, 1))));
        // Without a target there is no aim to keep, so the films must not begin before the weapon
        // has found Sulk.
        tester.WaitUntil(() => tester.Hero().MainWeapon!.Target != null);
        tester.Game.Input.Move = Vector2.UnitX;
        tester.Film("sideways", 4, 0.1f);
        tester.Game.Input.Move = -Vector2.UnitY;
        tester.Film("backwards", 3, 0.1f);
        tester.Game.Input.Move = default;
    }
}

/// <summary>Penny runs through a crowd with a full bar, under her umbrella: she, and all that is around her, can be told apart.</summary>
public sealed class ExpressMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.TakeCards("10_Umbrella");
        tester.SpawnCrowd(24);
        var hero = tester.Hero();
        hero.SetInvulnerability(3);
        // The bar starts just short of full, and the run itself adds the last 0.02. The wait below
        // then sees it fill as it does in play, without a long run first.
        tester.Do(() => hero.Mover.MoveBarValue = 0.98f);
        // This direction has length 1, as 0.64 + 0.36 = 1.
        tester.Game.Input.Move = new(0.8f, 0.6f);
        tester.WaitUntil(() => hero.Mover.MoveBarMaxReached);
        tester.Film("express", 2, 0.3f);
        tester.Game.Input.Move = default;
    }
}

/// <summary>Otto runs circles in a crowd, until his flour bowls it over.</summary>
public sealed class OttoInACrowdMoment : YardMoment
{
    public override void Prepare(Scope account) => account.Recruit("Otto_Hero");

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.SpawnCrowd(50);
        var hero = tester.Hero();
        hero.SetInvulnerability(3);
        // The condition steers as well as asks: each check turns the direction a little further.
        // The bar gets no head start here, so the wait may last up to 30 seconds.
        tester.WaitUntil(() =>
        {
            // At 7 radians a second a circle takes 2π / 7, about 0.9 s. Sine and cosine keep the
            // direction's length at 1, so he turns without slowing down.
            var (sin, cos) = Math.SinCos(7 * tester.Game.Loop.RealTime);
            tester.Game.Input.Move = new((float)cos, (float)sin);
            return hero.Mover.MoveBarMaxReached;
        }, seconds: 30);
        tester.Film("flour", 3, 0.09f);
        tester.Game.Input.Move = default;
        tester.Wait(0.5f);
    }
}

/// <summary>The hero with a hundred things lying about.</summary>
public sealed class HeroFigure : Figure
{
    public override void Measure(string content) => new YardMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.Wait();
        var hero = tester.Hero();
        tester.Do(() =>
        {
            // The label below speaks of 100 pick-ups, which takes five from each of these 20
            // events. Change the count or the drop's definition, and the label has to follow.
            for (int i = 0; i < 20; i++)
                hero.Publish(new ResourceDropEvent(tester.Get<DefinitionsProvider>().Get<DropData>("Luggage_Drop"), new(0, 0, -5)));
        });
        tester.Wait(2);
        var (seconds, bytes) = FrameCost(game, () =>
        {
            // Whole-number division flips the direction every 20 frames: frames 0 to 19 give -1,
            // 20 to 39 give 1, 40 to 59 give -1 again. So he keeps running but stays near the same
            // place.
            game.Input.Move = new(game.Loop.FrameNumber / 20 % 2 * 2 - 1, 0);
            game.Frame(1 / 60f);
        });
        Print("a frame of a running hero and 100 pick-ups", $"{seconds * 1000:0.000} ms, {bytes:0.#} bytes");

        var model = tester.Get<DefinitionsProvider>().Get<GameResourceObjectData>("Gem1_Pick");
        var gem = new GameResourceObjectData { shape = model.shape, pickUpSoundName = "Gem_Snd" };
        // One set with one variant of one item, so that an event stands for a single gem.
        var drop = new DropData
        {
            BallisticsSettings = new(),
            DropSettings = [new() { DropSet = new() { Variants = [new() { Items = [new() { Item = gem }] }] } }],
        };
        game.Input.Move = default;
        (_, bytes) = FrameCost(game, () =>
        {
            // Every sixth frame at 60 frames a second makes the ten gems a second of the label.
            // They drop where he stands, so he collects them without moving.
            if (game.Loop.FrameNumber % 6 == 0) hero.Publish(new ResourceDropEvent(drop, hero.Position));
            game.Frame(1 / 60f);
        });
        Print("dropping and collecting ten gems a second", $"{bytes:0.#} bytes a frame");
    });
}
