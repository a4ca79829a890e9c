using Moments;
using Lock = Data.Locks.Lock;

namespace Tests.Game.Boosters;

/// <summary>The yard with a hero who holds her fire, a dummy of 1000 hit points, and the means to see what boosters do to them.</summary>
public abstract class BoosterBench : IDisposable
{
    static readonly TurretData gateKey = new() { Icon = "" };

    /// <summary>Counts how many stacks of it a unit was handed: see Marks.</summary>
    protected static readonly ParamModificatorBoosterData Mark = new()
    {
        parameterType = ParamType.DnaModifier, value = 1, maxStackCount = 0,
    };
    protected static readonly BoostersForTargets[] MarkCarrier = To(BoosterTarget.AttackTarget, Mark),
        MarkHero = To(BoosterTarget.Player, Mark);

    /// <summary>Shut until SetGate opens it.</summary>
    protected static readonly Lock Gate = new ExtraItemTurretChosenLock { TurretData = gateKey };
    protected static readonly BaseWeaponCharacteristics Spoon = new MeleeWeaponCharacteristic { WeaponTags = ["Spoon"] };

    protected BoosterBench()
    {
        Tester.HoldFire();
        Dummy = SpawnDummy(0, 3);
    }

    protected TestGame Game { get; } = new(new YardMoment());
    protected Tester Tester => Game.Tester;
    protected Player Hero => Game.Get<Player>();
    protected Enemy Dummy { get; }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static BoostersForTargets[] To(BoosterTarget target, BoosterEffectData booster, float variable = 0) =>
        [new() { target = target, targetVariable = variable, boosters = [booster] }];

    protected static double Marks(Unit unit) => unit.EffectsHolder.Modified(ParamType.DnaModifier, 0);
    protected static bool Holds(Unit unit, BoosterEffectData data) => unit.EffectsHolder.Effects.Any(effect => effect.Data == data);

    protected T Defined<T>(string id) where T : class => Game.Get<DefinitionsProvider>().Get<T>(id);
    protected void SetGate(bool open) => Game.Get<ExtraItemTurretController>().ChosenTurretData = open ? gateKey : null;
    protected void Wait(float seconds = 0.02f) => Tester.Wait(seconds);

    protected Enemy SpawnDummy(float right, float ahead, long health = 1000)
    {
        Enemy dummy = null!;
        Tester.Do(() => dummy = new FiringRange(Game.Get<Scope>()).SpawnDummy(right, ahead, FiringRange.DummyOf(health)));
        Tester.WaitUntil(() => dummy.IsActive && dummy.IsAlive);
        return dummy;
    }

    /// <summary>A booster that counts metres or seconds begins with the next frame, so call `Wait()` before a step.</summary>
    protected void Give(Unit unit, BoosterEffectData data, int stacks = 1) =>
        Tester.Do(() => unit.BoosterEffectsApplier.Process(unit, data, stacks, "Player"));

    protected void Hit(Unit unit, double damage, Unit? from = null, BaseWeaponCharacteristics? with = null, string? tag = null) =>
        Tester.Do(() =>
        unit.GetDamage(new(damage, "test", tag ?? from?.UnitDamageTag) { From = from, Weapon = with, DefinitelyTakeDamageIfAlive = true }));

    /// <summary>A new run in a fresh yard, after something has changed in the account. The dummy stays behind.</summary>
    protected void NewRun(Action<Scope> change)
    {
        Tester.Do(() =>
        {
            change(Game.Get<Scope>());
            Game.Get<SceneLoader>().LoadSceneAfterBattle(new Levels.BattleScene());
        });
        Tester.WaitForScene();
        Tester.HoldFire();
        Wait(0.1f);
    }

    /// <summary>The same run goes on in a fresh yard.</summary>
    protected void NextStage()
    {
        Tester.Do(() => Game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        Tester.WaitForScene();
        Wait(0.1f);
    }
}

/// <summary>Cases by name, for those whose data a test runner cannot print.</summary>
public sealed class Cases<T> : Dictionary<string, T>
{
    public TheoryData<string> Names => [.. Keys];
}
