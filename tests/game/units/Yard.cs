/*
 * Gives the unit tests a running game with one hero, and short ways to strike, strengthen and
 * wait. xUnit creates the test class anew for each test and disposes it afterwards, so each test
 * has its own game. Changes are made inside `Game.Tester.Do`, and time passes only when a test
 * asks for it through `Wait`.
 */
using Moments;

namespace Tests.Game.Units;

/// <summary>Penny alone in the yard, with 1000 hit points and no armor.</summary>
public abstract class Yard : IDisposable
{
    protected readonly TestGame Game = new(new YardMoment());

    protected Player Hero => Game.Get<Player>();
    protected Health Health => Hero.Health!;

    public void Dispose() => Game.Dispose();

    /// <summary>
    /// The default is slightly more than a frame of 1/60 s.
    /// </summary>
    protected void Wait(float seconds = 0.02f) => Game.Tester.Wait(seconds);
    protected T Data<T>(string id) where T : class => Game.Get<DefinitionsProvider>().Get<T>(id);

    /// <summary>
    /// Returns whether the hero accepted the blow. The flags are off by default, so an ordinary hit
    /// can be refused by her protection, by evasion or because of another hit.
    /// </summary>
    protected bool Hit(
        double damage, DamageType type = DamageType.Weapon, bool despiteOtherHit = false, bool certain = false, bool pastCounter = false)
    {
        var blow = new Blow(damage, "test", null)
        {
            DamageType = type,
            CanStillGetDamageIfSomebodyElseHitThisFrame = despiteOtherHit,
            ShouldIgnoreDamageReceiveIgnore = pastCounter,
            DefinitelyTakeDamageIfAlive = certain,
        };
        bool accepted = false;
        Game.Tester.Do(() => accepted = Hero.GetDamage(blow));
        return accepted;
    }

    /// <summary>Adds to a statistic, and waits for the frame in which that shows.</summary>
    protected BoosterEffectData Boost(ParamType type, double value)
    {
        var booster = new ParamModificatorBoosterData { parameterType = type, modificationType = ModificatorType.Abs, value = value };
        Hero.AddEffect(booster);
        // Statistics keep their value until the frame is over, so without this wait the caller
        // would still read the old one.
        Wait();
        return booster;
    }
}
