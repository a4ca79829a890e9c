namespace Moments;

public static class Defeat
{
    /// <summary>Knocks a unit out as soon as it can be hurt.</summary>
    public static void KnockOut(this Tester tester, Unit unit) => tester.WaitUntil(() =>
    {
        tester.Do(() => unit.GetDamage(new(1e9, "test", null)));
        return !unit.IsAlive;
    });

    /// <summary>The hero is knocked out, and the player declines to revive.</summary>
    public static void Fall(this Tester tester)
    {
        tester.KnockOut(tester.Hero());
        new Pilot(tester).PlayRun();
        tester.Wait(1);
    }
}
